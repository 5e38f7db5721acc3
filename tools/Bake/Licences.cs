/*
 * Collects the licence of each package under "dependencies" in package.json and writes them into
 * one file. Run groups the packages by the text that TextOf finds or, for a set of drawings under
 * MIT, builds with Mit. A package whose licence text can be neither read nor built stops the run.
 */
using System.Text.Json.Nodes;

namespace Tovik.Bake;

/// <summary>Drawings and letters ask that their licences travel with what is made from them: all of them in one file.</summary>
public static class Licences
{
    public const string FileName = "licences.txt";

    private static readonly string Rule = $"\n\n{new string('-', 80)}\n\n";

    public static void Run(Workshop workshop)
    {
        var packages = JsonNode.Parse(File.ReadAllText(Path.Combine(workshop.Root, "package.json")))!["dependencies"]!.AsObject().Select(package => package.Key);
        // Packages with the very same text share one entry: their names, joined by commas, stand
        // above a single copy. The texts therefore have to be compared whole, author line
        // included.
        var all = string.Join(Rule, packages.GroupBy(package => TextOf(Path.Combine(workshop.Modules, package)), (text, same) => $"{string.Join(", ", same)}\n\n{text}")) + "\n";
        // The finished text is also the recipe, so a package added or a licence changed rewrites
        // the file.
        workshop.Make(nameof(Licences), [new(FileName, all, path => File.WriteAllText(path, all))]);
    }

    /// <summary>A set of drawings names its author and licence, but has no text of it.</summary>
    private static string TextOf(string package)
    {
        // The pattern always matches and just names the path; File.Exists decides. Trimming keeps
        // blank lines at the end from splitting a group.
        if (Path.Combine(package, "LICENSE") is var file && File.Exists(file))
            return File.ReadAllText(file).Trim();
        var info = JsonNode.Parse(File.ReadAllText(Path.Combine(package, "info.json")))!;
        // Only MIT can be built from an author's name. A package marked "ISC" without a LICENSE
        // file throws here.
        return $"{info["license"]!["spdx"]}" == "MIT" ? Mit($"{info["author"]!["name"]}") : throw new InvalidDataException($"{package} has a licence whose text is missing.");
    }

    private static string Mit(string author) => $"""
        MIT License

        Copyright (c) {author}

        Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the "Software"), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

        The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

        THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.
        """;
}
