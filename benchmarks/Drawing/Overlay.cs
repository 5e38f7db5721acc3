/*
 * Lays a fixed set of pictures and texts over a scene, to add the cost of an interface to that of
 * the field. Put and Say make the widgets, and Hang gives each a node with its place on the
 * canvas. Nothing updates them afterwards, so the counters stand still.
 */
using System.Numerics;

namespace Tovik.Benchmarks;

/// <summary>The bars, counters and buttons that lie over a battle.</summary>
internal static class Overlay
{
    public static void Add(Scene scene)
    {
        var canvas = new Node("Overlay");
        canvas.Add(new Canvas());
        Put(canvas, "skins/trough", new(0.5f, 1), new(0, -54), new(1020, 60));
        // Same place as the trough but 16 smaller both ways, which leaves a rim of 8 on each side.
        Put(canvas, "skins/experienceFill", new(0.5f, 1), new(0, -54), new(1004, 44)).fill = 0.62f;
        Put(canvas, "skins/pill", new(0, 1), new(130, -160), new(190, 70));
        Put(canvas, "skins/pill", new(0, 1), new(130, -250), new(190, 70));
        Put(canvas, "skins/blueButton", new(1, 1), new(-90, -180), new(116, 116));
        Put(canvas, "skins/stickBase", new(0.5f, 0), new(300, 300), new(280, 280));
        Put(canvas, "skins/stickKnob", new(0.5f, 0), new(270, 340), new(140, 140));
        var ring = Put(canvas, "skins/orangeDisc", new(0, 0), new(110, 130), new(140, 140));
        (ring.filling, ring.fill) = (Filling.Clock, 0.7f);
        Put(canvas, "skins/blueDisc", new(0, 0), new(270, 130), new(140, 140)).grey = true;
        Say(canvas, "03:47", new(0.5f, 1), new(0, -170), 72);
        Say(canvas, "1,284", new(0, 1), new(150, -160), 36);
        Say(canvas, "<color=#ffd84a>512!</color> 升级 レベル", new(0.5f, 0.5f), new(120, 400), 60);
        scene.Add(canvas);
    }

    /// <summary>
    /// Returns the image so that the caller can still set its fill or grey.
    /// </summary>
    private static Image Put(Node canvas, string picture, Vector2 anchor, Vector2 at, Vector2 size)
    {
        var image = new Image { picture = Pictures.Find(picture) };
        Hang(canvas, image, anchor, at, size);
        return image;
    }

    private static void Say(Node canvas, string words, Vector2 anchor, Vector2 at, float size)
    {
        // The outline grows with the letters: size 72 gets 12, size 36 gets 6.
        var style = new TextStyle { size = size, outline = new(0.14f, 0.1f, 0.24f), outlineWidth = size / 6 };
        Hang(canvas, new Text { text = words, style = style, color = Color.White }, anchor, at, new(700, size * 1.4f));
    }

    private static void Hang(Node canvas, Component widget, Vector2 anchor, Vector2 at, Vector2 size)
    {
        var node = new Node("Widget");
        // Both corners of the anchor are the same point, so the size doesn't stretch with the
        // canvas. Offsets are negative from an anchor of 1 and positive from 0, which keeps
        // widgets inside the edges.
        var area = Area.Of(node);
        (area.Anchor, area.Offset, area.Size) = (new(anchor.X, anchor.Y, anchor.X, anchor.Y), at, size);
        node.Add(widget);
        canvas.Add(node);
    }
}
