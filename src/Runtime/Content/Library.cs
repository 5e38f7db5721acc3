using System.Collections.Concurrent;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Content;

/// <summary>
/// The content folder: which templates, scenes and kinds of components there are. It never changes while the program
/// runs, so all worlds share it.
/// </summary>
public static class Library
{
    /// <summary>Elements remember where they were written.</summary>
    private const LoadOptions WithPlaces = LoadOptions.SetLineInfo | LoadOptions.SetBaseUri;

    private static readonly Dictionary<string, Type> Kinds = [];
    private static readonly HashSet<Assembly> Known = [];
    private static readonly ConcurrentDictionary<string, Template> Templates = new();
    private static readonly Lock Gate = new();

    /// <summary>The folder with everything that designers edit.</summary>
    public static string Folder { get; private set; } = "";

    /// <summary>The folder with what the baker made of it.</summary>
    public static string Baked { get; private set; } = "";

    /// <summary>Opens the content folder found at or above the program, once for the process.</summary>
    public static void Open(params Assembly[] rooms)
    {
        lock (Gate)
        {
            foreach (var room in rooms.Append(typeof(Library).Assembly))
                Learn(room);
            if (Folder != "")
                return;
            var root = Root();
            Folder = Path.Combine(root, "content");
            Baked = Path.Combine(root, "artifacts", "content");
            Drawing.Pictures.Load(Baked);
            Sounds.Clips.Load(Baked);
            Drawing.Fonts.Load(Path.Combine(Baked, "fonts"));
            Touch.Layers.Load(Path.Combine(Folder, "layers.csv"));
            Motion.Animations.Load(Path.Combine(Folder, "clips"));
            foreach (var file in Files())
                Index(file);
        }
    }

    /// <summary>The template of that exact name, or null.</summary>
    public static Template? Find(string name) => Templates.GetValueOrDefault(name);

    public static Template Template(string name) =>
        Find(name) ?? throw new KeyNotFoundException($"There is no template \"{name}\"");

    /// <summary>All templates of a folder below objects/, such as "enemies", or all "screens".</summary>
    public static IEnumerable<Template> Group(string group) => Templates.Values.Where(t => t.Group == group);

    public static IEnumerable<Template> All => Templates.Values;

    internal static Type? Kind(string name) => Kinds.GetValueOrDefault(name);

    /// <summary>The outermost element of a file; a mistake in it is told under the given name.</summary>
    public static XElement Read(string file, string? name = null)
    {
        try
        {
            return XDocument.Load(file, WithPlaces).Root!;
        }
        catch (XmlException error)
        {
            throw new ContentError(name ?? file, error.LineNumber, error.Message);
        }
    }

    /// <summary>A copy that still knows its file and line, for whoever has to mend it.</summary>
    public static XElement Copy(XElement element)
    {
        using var reader = element.CreateReader();
        return XElement.Load(reader, WithPlaces);
    }

    private static void Learn(Assembly room)
    {
        if (!Known.Add(room))
            return;
        foreach (var type in room.GetTypes())
            if (type is { IsAbstract: false } && type.IsSubclassOf(typeof(Component)))
                Kinds.Add(type.Name, type);
        // A room brings the rooms that it stands on.
        foreach (var below in room.GetReferencedAssemblies())
            if (below.Name!.StartsWith("Tovik.", StringComparison.Ordinal))
                Learn(Assembly.Load(below));
    }

    private static string Root()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "content", "tables")))
                return at.FullName;
        throw new DirectoryNotFoundException($"No content folder at or above {AppContext.BaseDirectory}");
    }

    private static IEnumerable<string> Files()
    {
        foreach (var part in (string[])["objects", "screens", "scenes"])
        {
            var folder = Path.Combine(Folder, part);
            if (Directory.Exists(folder))
                foreach (var file in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
                    yield return file;
        }
        var theme = Path.Combine(Folder, "theme.xml");
        if (File.Exists(theme))
            yield return theme;
    }

    private static void Index(string file)
    {
        if (Path.GetFileName(file) == "theme.xml")
        {
            var theme = Read(file);
            Theme.Load(file, theme);
            foreach (var piece in Theme.Templates(file, theme))
                Take(new Template((string)piece.Attribute("name")!, "theme", file, piece));
            return;
        }
        Take(new Template(Path.GetFileNameWithoutExtension(file), GroupOf(file), file, null));
    }

    /// <summary>Screens lie in the folders of their features and are screens all the same.</summary>
    private static string GroupOf(string file) =>
        Path.GetRelativePath(Folder, file).Split(Path.DirectorySeparatorChar) is ["screens", ..] ? "screens" : Path.GetFileName(Path.GetDirectoryName(file)!);

    private static void Take(Template template)
    {
        if (!Templates.TryAdd(template.Name, template))
            throw new ContentError(template.File, 1, $"the name \"{template.Name}\" is taken by {Templates[template.Name].File}");
    }
}
