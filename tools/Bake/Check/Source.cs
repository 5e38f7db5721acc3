using System.Text.RegularExpressions;

namespace Tovik.Bake.Check;

/// <summary>What the code of game and server names, so that a rule can tell what nobody asks for.</summary>
public sealed partial class Source
{
    private readonly HashSet<string> led;
    private readonly HashSet<string> sent;
    private readonly HashSet<string> answered;

    public Source(string code)
    {
        led = Find(WayIn(), code);
        sent = Find(Sending(), code);
        answered = Find(Answering(), code);
    }

    public static Source Of(string root) => new(string.Concat(new[] { "Core", "Game", "Server" }
        .SelectMany(room => Directory.EnumerateDirectories(Path.Combine(root, "src", room)))
        .Where(folder => Path.GetFileName(folder) is not ("bin" or "obj"))
        .SelectMany(folder => Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories))
        .AsParallel().Select(File.ReadAllText)));

    /// <summary>Some code opens that screen.</summary>
    public bool LeadsTo(Enum screen) => led.Contains($"{screen.GetType().Name}.{screen}");

    /// <summary>Some code of the game sends that operation.</summary>
    public bool Sends(string operation) => sent.Contains(operation);

    /// <summary>The server has a rule for that operation.</summary>
    public bool Answers(string operation) => answered.Contains(operation);

    private static HashSet<string> Find(Regex pattern, string code) => [.. pattern.Matches(code).Select(match => match.Groups["name"].Value)];

    /// <summary>Whoever marks a screen, fetches for it, asks for it or closes it does not lead to it.</summary>
    [GeneratedRegex(@"(?<!(nameof|Has|Hide\w+|IsShow\w+|Load\.Of|Built\.\w+)\(|(Marker|Op)\.\w+, )\b(?<name>(UIDlgId|UITipId|MenuPanel)\.\w+)")]
    private static partial Regex WayIn();

    [GeneratedRegex(@"\bServerSystem\.(?<name>\w+)")]
    private static partial Regex Sending();

    [GeneratedRegex(@"\[Operation\(Op\.(?<name>\w+)")]
    private static partial Regex Answering();
}
