/*
 * Flattens a theme's Template elements and fills a static table of text styles. In both, an
 * element can name an earlier one with "like" and give only its differences, so their order
 * matters. Load has to run before Values reads a TextStyle field, which looks its style up here by
 * name.
 */
using System.Xml.Linq;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Content;

/// <summary>The looks that the whole interface shares.</summary>
internal static class Theme
{
    private static readonly Dictionary<string, TextStyle> Styles = [];

    public static TextStyle? Style(string name) => Styles.GetValueOrDefault(name);

    /// <summary>All templates, those that are like an earlier one written out in full.</summary>
    public static IEnumerable<XElement> Templates(string file, XElement theme)
    {
        var known = new Dictionary<string, XElement>();
        foreach (var element in theme.Elements("Template"))
        {
            var name = (string?)element.Attribute("name") ?? throw Builder.Error(file, element, "a template needs a name");
            if (element.Attribute("like") is { } like)
            {
                var first = known.GetValueOrDefault(like.Value) ?? throw Builder.Error(file, like, $"there is no template \"{like.Value}\" above");
                like.Remove();
                var copy = Library.Copy(first);
                // What the element sets itself wins, and the base's children come after its own.
                // The array is filled before RemoveAll empties the copy, which leaves the pieces
                // free to be added. On a base with w="1" h="2", an element with h="3" ends up with
                // h="3" w="1".
                object[] missing = [.. copy.Attributes().Where(a => element.Attribute(a.Name) == null), .. copy.Elements()];
                copy.RemoveAll();
                element.Add(missing);
            }
            known[name] = element;
        }
        return known.Values;
    }

    /// <summary>Reads the text styles. One can be based on another and say only what differs.</summary>
    public static void Load(string file, XElement theme)
    {
        foreach (var element in theme.Elements("Style"))
        {
            // With "like", the base's public instance fields are copied first, its name included,
            // and the element's own attributes then overwrite them.
            var style = new TextStyle();
            if ((string?)element.Attribute("like") is { } like)
                foreach (var field in typeof(TextStyle).GetFields().Where(f => !f.IsStatic))
                    field.SetValue(style, field.GetValue(Style(like) ?? throw Builder.Error(file, element, $"there is no style \"{like}\" above")));
            foreach (var attribute in element.Attributes().Where(a => a.Name != "like"))
            {
                var field = typeof(TextStyle).GetField(attribute.Name.LocalName);
                if (field == null || !Values.TryRead(field.FieldType, attribute.Value, out var value, out _))
                    throw Builder.Error(file, attribute, $"a style has no {attribute.Name}=\"{attribute.Value}\"");
                field.SetValue(style, value);
            }
            Styles[style.name] = style;
        }
    }
}
