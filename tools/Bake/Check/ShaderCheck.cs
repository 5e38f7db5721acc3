/*
 * Checks the shader sources as plain text, without compiling them. Find pairs each .frag file with
 * its .vert file, Whole looks at each of the two, and only if both are whole does Look compare
 * what one hands over with what the other takes in. Run throws all findings as one exception.
 */
using System.Text.RegularExpressions;

namespace Tovik.Bake.Check;

/// <summary>What can be said of the shaders without a graphics card: they are whole, and fit each other.</summary>
public static partial class ShaderCheck
{
    public static void Run(Workshop workshop)
    {
        if (Find(workshop.Content) is { Count: > 0 } findings)
            throw new SheetException(string.Join('\n', findings));
    }

    /// <summary>One line for each mistake in a content folder.</summary>
    public static List<string> Find(string content)
    {
        var folder = Path.Combine(content, "shaders");
        // Sorting keeps the findings in the same order on each run. Many .frag files can share
        // picture.vert, and Distinct keeps its mistakes from being repeated for each of them.
        return [.. Directory.GetFiles(folder, "*.frag").Order().SelectMany(pixels => Look(CornersOf(pixels), pixels)).Distinct()];
    }

    /// <summary>Pictures share their corners, whatever their pixels are worked out by.</summary>
    private static string CornersOf(string pixels)
    {
        var own = Path.ChangeExtension(pixels, ".vert");
        return File.Exists(own) ? own : Path.Combine(Path.GetDirectoryName(pixels)!, "picture.vert");
    }

    private static IEnumerable<string> Look(string corners, string pixels)
    {
        var broken = Whole(corners).Concat(Whole(pixels)).ToList();
        // A missing file must stop here, since Passed would throw on opening it.
        if (broken.Count > 0)
            return broken;
        var given = Passed(corners, "out").Select(value => value.What).ToHashSet();
        // Type and name must both agree: "vec2 uv" does not serve "vec3 uv". An output that no
        // input takes is no finding.
        return Passed(pixels, "in").Where(value => !given.Contains(value.What))
            .Select(value => $"{pixels}({value.Line}): {Path.GetFileName(corners)} gives no {value.What}");
    }

    private static IEnumerable<string> Whole(string file)
    {
        if (!File.Exists(file))
        {
            yield return $"{file}: is missing";
            yield break;
        }
        // Brackets or a main inside comments must not count. A comment line above #version still
        // leaves its line break, so such a file is reported.
        var code = Comment().Replace(File.ReadAllText(file), "");
        if (!code.StartsWith("#version ", StringComparison.Ordinal))
            yield return $"{file}(1): begins without a #version";
        if (!code.Contains("void main("))
            yield return $"{file}: has no main";
        if (code.AsSpan().Count('{') != code.AsSpan().Count('}') || code.AsSpan().Count('(') != code.AsSpan().Count(')'))
            yield return $"{file}: its brackets do not close";
    }

    /// <summary>
    /// A line that is no declaration has an empty "way" and drops out.
    /// </summary>
    private static IEnumerable<(string What, int Line)> Passed(string file, string way) => File.ReadLines(file)
        .Select((text, i) => (Declaration().Match(text).Groups, Line: i + 1))
        .Where(found => found.Groups["way"].Value == way)
        .Select(found => ($"{found.Groups["type"]} {found.Groups["name"]}", found.Line));

    [GeneratedRegex(@"//.*|/\*[\s\S]*?\*/")]
    private static partial Regex Comment();

    [GeneratedRegex(@"^\s*(flat\s+)?(?<way>in|out)\s+(?<type>\w+)\s+(?<name>\w+)\s*;")]
    private static partial Regex Declaration();
}
