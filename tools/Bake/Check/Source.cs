using System.Text.RegularExpressions;
using Tovik.Protocol;
using Tovik.Runtime.Content;

namespace Tovik.Bake.Check;

/// <summary>What the code of game and server names, so that a rule can tell what nobody asks for.</summary>
public sealed partial class Source
{
    /// <summary>Each name with the first file that has it.</summary>
    private readonly Dictionary<string, string> led;
    private readonly Dictionary<string, string> sent;
    private readonly Dictionary<string, string> answered;

    public Source(params IReadOnlyCollection<(string File, string Code)> files)
    {
        led = Find(WayIn(), files);
        sent = Find(Sending(), files);
        answered = Find(Answering(), files);
    }

    public static Source Of(string root) => new([.. new[] { "Core", "Game", "Server" }
        .SelectMany(room => Directory.EnumerateDirectories(Path.Combine(root, "src", room)))
        .Where(folder => Path.GetFileName(folder) is not ("bin" or "obj"))
        .SelectMany(folder => Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories))
        .Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(file => (file, File.ReadAllText(file)))]);

    /// <summary>A file of the code, for findings.</summary>
    public static string PathOf(string file) => Path.GetFullPath(Path.Combine(Library.Folder, "..", "src", file));

    /// <summary>Some code opens that screen.</summary>
    public bool LeadsTo(Enum screen) => led.ContainsKey(NameOf(screen));

    /// <summary>The same as a finding there.</summary>
    public Finding WayTo(Enum screen, string what) => Finding.By(NameOf(screen), led[NameOf(screen)], what);

    /// <summary>Some code of the game sends that operation.</summary>
    public bool Sends(Op operation) => sent.ContainsKey($"{operation}");

    /// <summary>The server has a rule for that operation.</summary>
    public bool Answers(Op operation) => answered.ContainsKey($"{operation}");

    private static string NameOf(Enum screen) => $"{screen.GetType().Name}.{screen}";

    private static Dictionary<string, string> Find(Regex pattern, IReadOnlyCollection<(string File, string Code)> files)
    {
        var found = new Dictionary<string, string>();
        foreach (var (file, code) in files)
            foreach (Match match in pattern.Matches(code))
                found.TryAdd(match.Groups["name"].Value, file);
        return found;
    }

    /// <summary>Whoever marks a screen, fetches for it, asks for it or closes it does not lead to it.</summary>
    [GeneratedRegex(@"(?<!(nameof|Has|Hide\w+|IsShow\w+|Load\.Of|Built\.\w+)\(|(Marker|Op)\.\w+, )\b(?<name>(UIDlgId|UITipId|MenuPanel)\.\w+)")]
    private static partial Regex WayIn();

    [GeneratedRegex(@"\bServerSystem\.(?<name>\w+)")]
    private static partial Regex Sending();

    [GeneratedRegex(@"\[Operation\(Op\.(?<name>\w+)")]
    private static partial Regex Answering();
}
