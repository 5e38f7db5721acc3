/*
 * Reads the content folder once, in the constructor, and then answers questions about picture and
 * template names from memory. Pictures come from the art folder, templates from the objects folder
 * and from theme.xml. Holds rests on Count, and Values and ElementWith rest on Attributes, which
 * searches all templates of a group. Later changes on disk are not seen.
 */
using System.Xml.Linq;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Check;

/// <summary>The pictures and templates that the content folder has, by name only.</summary>
public sealed class Names
{
    /// <summary>
    /// Keys are file name and picture name, as in "list/name"; the subfolder is not part of them.
    /// </summary>
    private readonly HashSet<string> pictures = [];
    /// <summary>
    /// The key is the file name without its extension, and the group is the folder that directly
    /// holds the file. Names are unique across all groups.
    /// </summary>
    private readonly Dictionary<string, (string Group, XElement Root)> templates = [];

    public Names(string content)
    {
        foreach (var (file, root) in Read(Path.Combine(content, "art")))
            foreach (var picture in root.Elements("Picture"))
                pictures.Add($"{file.Name}/{picture.Attribute("name")?.Value}");

        // The first file with a name wins and each later one goes to Twins. Read sorts the paths,
        // so the winner is the same on every machine with the same paths.
        foreach (var (file, root) in Read(Path.Combine(content, "objects")))
            if (!templates.TryAdd(file.Name, (file.Group, root)))
                Twins.Add(file.Name);

        // This comes last on purpose of TryAdd: a template file keeps its name against a piece of
        // the theme, and such a pair is not listed in Twins.
        if (Path.Combine(content, "theme.xml") is var theme && File.Exists(theme))
            foreach (var piece in Library.Read(theme).Elements("Template"))
                templates.TryAdd($"{piece.Attribute("name")?.Value}", ("theme", piece));
    }

    /// <summary>Template names that stand for two files.</summary>
    public List<string> Twins { get; } = [];

    public bool IsPicture(string list, string name) => pictures.Contains($"{list}/{name}");

    /// <summary>
    /// A template of another group gives false, though its name exists.
    /// </summary>
    public bool IsTemplate(string group, string name) => templates.TryGetValue(name, out var found) && found.Group == group;

    public IEnumerable<string> TemplatesOf(string group) => templates.Where(found => found.Value.Group == group).Select(found => found.Key);

    public bool Holds(string template, string component) => Count(template, component) > 0;

    /// <summary>
    /// The root element counts too, and an unknown template gives 0, so Holds is false for it.
    /// </summary>
    public int Count(string template, string element) => templates.TryGetValue(template, out var found) ? found.Root.DescendantsAndSelf(element).Count() : 0;

    /// <summary>What the templates of a group write into an attribute.</summary>
    public IEnumerable<string> Values(string group, string attribute) => Attributes(group, attribute).Select(a => a.Value);

    /// <summary>The name of the element in a group's templates that has this value in an attribute.</summary>
    public string? ElementWith(string group, string attribute, string value) => Attributes(group, attribute).FirstOrDefault(a => a.Value == value)?.Parent!.Name.LocalName;

    private IEnumerable<XAttribute> Attributes(string group, string attribute) =>
        templates.Values.Where(found => found.Group == group).SelectMany(found => found.Root.DescendantsAndSelf().Attributes(attribute));

    /// <summary>
    /// Searches subfolders as well. A folder that doesn't exist gives nothing, and so no pictures
    /// or templates, instead of an exception.
    /// </summary>
    private static IEnumerable<((string Group, string Name) File, XElement Root)> Read(string folder) =>
        Directory.Exists(folder)
            ? Directory.GetFiles(folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal).Select(path =>
                ((Path.GetFileName(Path.GetDirectoryName(path)!), Path.GetFileNameWithoutExtension(path)), Library.Read(path)))
            : [];
}
