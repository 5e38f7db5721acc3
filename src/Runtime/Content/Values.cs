/*
 * Turns attribute text into typed field values, by two routes. TryRead handles what text alone can
 * give: numbers, enums, vectors, and pictures, sounds, templates or styles looked up by name.
 * Resolve handles fields that point at nodes or components, which IsReference recognises, and
 * needs a find function from the caller. Both split lists into entries and build them with Append,
 * and numbers are read with the invariant culture, so the machine's language makes no difference.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Motion;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Sounds;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Content;

/// <summary>Reads the value of a field from text. Numbers of a vector are joined by ",", entries of a list by "/".</summary>
internal static class Values
{
    public static Type? ListOf(Type type) =>
        type.IsArray ? type.GetElementType() :
        type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    public static bool IsReference(Type type)
    {
        type = ListOf(type) ?? type;
        return type == typeof(Node) || type.IsAssignableTo(typeof(Component)) || type.IsInterface;
    }

    /// <summary>
    /// Null means that a name was not found or its node has no fitting component; one such entry
    /// gives up the whole list. Entries are neither trimmed nor skipped when empty, so "a//b" also
    /// asks find for "".
    /// </summary>
    public static object? Resolve(Type type, string text, Func<string, Node?> find)
    {
        if (ListOf(type) is not { } element)
            return find(text) is { } node ? Pick(type, node) : null;
        object? list = null;
        foreach (var name in text.Split('/'))
        {
            if ((find(name) is { } node ? Pick(element, node) : null) is not { } value)
                return null;
            list = Append(type, list, value);
        }
        return list;
    }

    /// <summary>What a field of that type takes of an object: the object itself or one of its components.</summary>
    public static object? Pick(Type type, Node node) =>
        type == typeof(Node) ? node : node.Components.FirstOrDefault(type.IsInstanceOfType);

    /// <summary>
    /// An array can't grow, so a longer one is made and returned, while a list is changed in place.
    /// Callers must therefore go on with the result and not with what they passed in.
    /// </summary>
    public static object Append(Type type, object? list, object value)
    {
        if (type.IsArray)
        {
            var old = (Array?)list ?? Array.CreateInstance(type.GetElementType()!, 0);
            var longer = Array.CreateInstance(type.GetElementType()!, old.Length + 1);
            old.CopyTo(longer, 0);
            longer.SetValue(value, old.Length);
            return longer;
        }
        var grown = (IList?)list ?? (IList)Activator.CreateInstance(type)!;
        grown.Add(value);
        return grown;
    }

    /// <summary>
    /// On false, why holds the reason for an error message; on true it means nothing. Empty text
    /// gives an empty list for a list type, because empty entries are dropped.
    /// </summary>
    public static bool TryRead(Type type, string text, out object? value, out string why)
    {
        why = $"not a {type.Name}";
        value = null;
        if (ListOf(type) is { } element)
        {
            object? list = type.IsArray ? Array.CreateInstance(element, 0) : Activator.CreateInstance(type);
            // A picture's name has a "/" itself.
            foreach (var piece in text.Split(element == typeof(Picture) ? ',' : '/', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            {
                // The entry's own reason replaces the one for the list, and a single bad entry
                // fails the whole text.
                if (!TryRead(element, piece, out var one, out why))
                    return false;
                list = Append(type, list, one!);
            }
            value = list;
            return true;
        }
        // An int? is read as an int. Further down, an enum without Flags refuses a comma, since
        // Enum.TryParse would otherwise combine the named members of any enum into one value.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            value = text.Replace("\\n", "\n");
        else if (type == typeof(bool))
            value = bool.TryParse(text, out var flag) ? flag : null;
        else if (type == typeof(int))
            value = int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var whole) ? whole : null;
        else if (type == typeof(float))
            value = float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;
        else if (type.IsEnum)
            value = (!text.Contains(',') || type.IsDefined(typeof(FlagsAttribute), false)) && Enum.TryParse(type, text, out var member) ? member : null;
        else if (type == typeof(Color))
            value = Color.TryParse(text, out var color) ? color : null;
        else if (type == typeof(Picture))
        {
            why = "no such picture";
            value = Pictures.Find(text);
        }
        else if (type == typeof(Clip))
        {
            why = "no such sound";
            value = Clips.Find(text);
        }
        else if (type == typeof(Template))
        {
            why = "no such template";
            value = Library.Find(text);
        }
        else if (type == typeof(TextStyle))
        {
            why = "no such style";
            value = Theme.Style(text);
        }
        else if (type == typeof(Curve))
            value = Curve.TryParse(text);
        else if (Numbers(text) is { } n)
            value = type == typeof(Vector2) && n.Length == 2 ? new Vector2(n[0], n[1])
                : type == typeof(Vector3) && n.Length == 3 ? new Vector3(n[0], n[1], n[2])
                : type == typeof(Vector4) && n.Length == 4 ? new Vector4(n[0], n[1], n[2], n[3])
                : null;
        // Null is the one sign of failure for all the single types above: a parse that failed, a
        // name not found or a vector with the wrong count, such as "1,2" for a Vector3.
        return value != null;
    }

    /// <summary>
    /// One unreadable piece makes the whole result null, and so does empty text, which splits into
    /// one empty piece. Spaces around a number are allowed by the number style, so "1, 2" gives two
    /// numbers.
    /// </summary>
    private static float[]? Numbers(string text)
    {
        var pieces = text.Split(',');
        var numbers = new float[pieces.Length];
        for (var i = 0; i < pieces.Length; i++)
            if (!float.TryParse(pieces[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        return numbers;
    }
}
