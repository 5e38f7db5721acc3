/*
 * Applies the XML attributes that describe the node itself, such as its name, layer, position and
 * turn. An attribute counts only if its name is in the set and the component type has no public
 * field of that name; others pass without an error. The outer Set goes through them in document
 * order, and the private one picks the target and lets Values read the text. When that returns
 * false, a builder error names the attribute.
 */
using System.Numerics;
using System.Xml.Linq;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Touch;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Content;

/// <summary>The attributes that belong to the object of an element and not to its component.</summary>
internal static class Places
{
    private static readonly HashSet<string> Names =
    [
        "id", "name", "tag", "layer", "on", "x", "y", "z", "turn", "scale", "w", "h", "anchor", "pivot", "inset",
    ];

    /// <summary>What a component has a field for is the component's own, such as the pivot of a sprite.</summary>
    public static bool Has(string name, Type? kind = null) => Names.Contains(name) && kind?.GetField(name) == null;

    /// <summary>Whether these attributes only make sense for a rectangle.</summary>
    public static bool NeedArea(XElement element, Type? kind) =>
        element.Attributes().Any(a => a.Name.LocalName is "w" or "h" or "anchor" or "pivot" or "inset" && Has(a.Name.LocalName, kind));

    public static void Set(Builder builder, Node node, XElement element, Type? kind)
    {
        foreach (var attribute in element.Attributes())
            if (Has(attribute.Name.LocalName, kind) && !Set(node, attribute.Name.LocalName, attribute.Value))
                throw builder.Error(attribute, $"{attribute.Name.LocalName}=\"{attribute.Value}\" can't be read");
    }

    private static bool Set(Node node, string name, string text)
    {
        switch (name)
        {
            // Counts as read although nothing on the node changes, so an id raises no error.
            case "id":
                return true;
            case "name":
                node.Name = text;
                return true;
            case "tag":
                node.Tag = text;
                return true;
            case "layer":
                return Read<int>(text, v => node.Layer = v) || Layers.TryFind(text, v => node.Layer = v);
            case "on":
                return Read<bool>(text, v => node.On = v);
            // The guard is tested when the attribute is reached: a node that has an Area by then
            // gets its Offset moved, and one without falls through to LocalPosition below.
            case "x" when node.Area is { } area:
                return Read<float>(text, v => area.Offset = area.Offset with { X = v });
            case "y" when node.Area is { } area:
                return Read<float>(text, v => area.Offset = area.Offset with { Y = v });
            case "x":
                return Read<float>(text, v => node.LocalPosition = node.LocalPosition with { X = v });
            case "y":
                return Read<float>(text, v => node.LocalPosition = node.LocalPosition with { Y = v });
            case "z":
                return Read<float>(text, v => node.LocalPosition = node.LocalPosition with { Z = v });
            case "turn":
                // A lone number fails as a Vector3, so the second read takes it: "90" means
                // "0,90,0" on a node without an Area and "0,0,90" on one with it.
                return Read<Vector3>(text, v => node.LocalRotation = Turn(v)) ||
                    Read<float>(text, v => node.LocalRotation = Turn(node.Area == null ? new(0, v, 0) : new(0, 0, v)));
            case "scale":
                return Read<Vector3>(text, v => node.Scale = v) || Read<float>(text, v => node.Scale = new(v));
            default:
                return Area.Of(node).Set(name, text);
        }
    }

    private static Quaternion Turn(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * MathF.PI / 180, degrees.X * MathF.PI / 180, degrees.Z * MathF.PI / 180);

    /// <summary>
    /// The setter runs only after a good read, so a failed try changes nothing and callers can
    /// chain another type with ||.
    /// </summary>
    private static bool Read<T>(string text, Action<T> set)
    {
        if (!Values.TryRead(typeof(T), text, out var value, out _))
            return false;
        set((T)value!);
        return true;
    }
}
