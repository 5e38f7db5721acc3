/*
 * Paints a recipe into a bitmap by walking its XML elements. Paint puts the origin in the centre,
 * DrawAll scales to hundredths and treats the picture as the outermost layer, and DrawLayers sends
 * each child through the Layers table. Dressed surrounds every layer with its transforms and
 * effects and restores the canvas afterwards, so a layer's method may leave the matrix or clip
 * changed. Groups lead back to DrawLayers and copies to DrawAll on the same canvas, which is how
 * layers nest.
 */
using SkiaSharp;

namespace Tovik.Bake.Pictures;

/// <summary>
/// Draws the layers of one recipe. Layers measure in hundredths of the picture's shorter side, from its
/// centre, with y up.
/// </summary>
internal sealed class Painter(SKCanvas canvas, Recipe recipe, IconSet icons, RecipeBook book, int depth = 0)
{
    /// <summary>
    /// Copies may nest eight deep and the ninth is refused. This limit is what ends a picture that
    /// copies itself, directly or through others.
    /// </summary>
    private const int DeepestCopy = 8;

    /// <summary>
    /// Keyed by element name, case included. The painter is passed in, so one table serves all
    /// painters, also those of nested copies.
    /// </summary>
    private static readonly Dictionary<string, Action<Painter, Attributes>> Layers = new()
    {
        ["Icon"] = (painter, layer) => painter.DrawIcon(layer, layer.Required("name")),
        ["Copy"] = (painter, layer) => painter.DrawCopy(layer),
        ["Group"] = (painter, layer) => painter.DrawGroup(layer),
        ["Disc"] = Shapes.Disc,
        ["Star"] = Shapes.Star,
        ["Rays"] = Shapes.Rays,
        ["Shape"] = Shapes.Shape,
        ["Box"] = Skin.Box,
        ["Patches"] = GroundCover.Patches,
        ["Scatter"] = GroundCover.Scatter,
    };

    public SKCanvas Canvas => canvas;

    public Recipe Recipe => recipe;

    /// <summary>Pixels of one hundredth.</summary>
    public float Unit { get; } = Math.Min(recipe.Width, recipe.Height) / 100f;

    /// <summary>
    /// The caller owns the bitmap and must dispose it. PageWriter calls this from several threads:
    /// bitmap and canvas belong to one call, while icons and book are shared.
    /// </summary>
    public static SKBitmap Paint(Recipe recipe, IconSet icons, RecipeBook book)
    {
        var bitmap = new SKBitmap(new SKImageInfo(recipe.Width, recipe.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(recipe.Width / 2f, recipe.Height / 2f);
        new Painter(canvas, recipe, icons, book).DrawAll();
        canvas.Flush();
        return bitmap;
    }

    /// <summary>The picture itself counts as a layer: it may name an icon and take every effect.</summary>
    private void DrawAll()
    {
        var picture = new Attributes(recipe.File, recipe.Element);
        // RecipeBook has dealt with these already; they are set aside so that RefuseOthers in
        // Dressed does not object to them.
        picture.Ignore("name", "shelf", "size", "width", "height", "border", "density", "tile");
        canvas.Save();
        canvas.Scale(Unit);
        Dressed(picture, () =>
        {
            // The icon comes first, so the child layers lie on top of it.
            if (picture.Text("icon") is { } icon)
                DrawIcon(picture, icon);
            DrawLayers(picture);
        });
        canvas.Restore();
    }

    private void DrawLayers(Attributes parent)
    {
        foreach (var element in parent.Element.Elements())
            DrawLayer(new Attributes(parent.File, element));
    }

    private void DrawLayer(Attributes layer)
    {
        if (!Layers.TryGetValue(layer.Element.Name.LocalName, out var draw))
            throw layer.Error($"There is no layer <{layer.Element.Name}>");
        Dressed(layer, () => draw(this, layer));
    }

    /// <summary>Draws with the place, turn and effects that every layer can have.</summary>
    private void Dressed(Attributes layer, Action draw)
    {
        var count = canvas.Save();
        // Recipes have y up and the canvas has it down, hence the minus. A point is scaled first,
        // then turned, then moved, so x and y count in the parent's units whatever the layer's own
        // scale is.
        canvas.Translate(layer.Number("x", 0), -layer.Number("y", 0));
        canvas.RotateDegrees(layer.Number("turn", 0));
        var scale = layer.Number("scale", 1);
        canvas.Scale(layer.Flag("flip") ? -scale : scale, scale);
        using var effects = Effects.Read(layer);
        // The layer is collected on its own and the effects apply to it as a whole when it is
        // restored, not to each stroke.
        if (effects != null)
            canvas.SaveLayer(effects);
        draw();
        layer.RefuseOthers();
        // Undoes the Save, the SaveLayer if there was one, and whatever draw left open.
        canvas.RestoreToCount(count);
    }

    private void DrawIcon(Attributes layer, string name)
    {
        var icon = icons.Find(name) ?? throw layer.Error($"The icon package has no drawing named {name}");
        var feet = layer.Flag("feet");
        canvas.Save();
        // A margin of two units on each side leaves room for outlines and smooth edges.
        canvas.Scale(100 / (IconSet.Size + 4));
        // Feet reach down to 34.2 on the icon's square of 32, so the icon moves up by the two
        // units of margin: it then ends at 14 and the feet at 16.2, inside the 18 that are
        // visible.
        canvas.Translate(-IconSet.Size / 2, feet ? -IconSet.Size / 2 - 2 : -IconSet.Size / 2);
        if (feet)
            DrawFeet(layer.Color("feetColor", new SKColor(34, 28, 52)));
        canvas.DrawPicture(icon);
        canvas.Restore();
    }

    /// <summary>Busts get feet, so that they can hop.</summary>
    private void DrawFeet(SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRoundRect(9.5f, 29, 5.4f, 5.2f, 2.4f, 2.4f, paint);
        canvas.DrawRoundRect(17.5f, 29, 5.4f, 5.2f, 2.4f, 2.4f, paint);
    }

    private void DrawCopy(Attributes layer)
    {
        var name = layer.Required("of");
        var other = book.Find(name) ?? throw layer.Error($"There is no picture named {name}");
        if (depth == DeepestCopy)
            throw layer.Error($"{name} copies itself");
        canvas.Save();
        var copy = new Painter(canvas, other, icons, book, depth + 1);
        // DrawAll scales by the copy's own Unit, which this cancels. A copy's shorter side thus
        // spans 100 of the current units, whether its recipe says 64 pixels or 512.
        canvas.Scale(1 / copy.Unit);
        copy.DrawAll();
        canvas.Restore();
    }

    private void DrawGroup(Attributes layer)
    {
        // Without a clip, or with 0, nothing is cut off. The circle lies around the group's own
        // centre and holds until Dressed restores the canvas.
        var radius = layer.Number("clip", 0);
        if (radius > 0)
        {
            using var disc = new SKRoundRect(new SKRect(-radius, -radius, radius, radius), radius);
            canvas.ClipRoundRect(disc, antialias: true);
        }
        DrawLayers(layer);
    }
}
