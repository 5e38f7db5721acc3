namespace Tovik.Protocol;

/// <summary>Whether the game is open, and what the player is told when it is not.</summary>
/// <param name="open_status">"0" when the game is open, else the opening time in Unix seconds.</param>
/// <param name="status">"0" unless the server is under maintenance.</param>
/// <param name="whitelist">The app version that passes through a maintenance.</param>
public sealed record Notices(string open_status, Dictionary<string, string> open_info, string status, string whitelist, Dictionary<string, string> info)
{
    /// <summary>The keys of a notice, in the order of the languages' ids, which begin at 1.</summary>
    public static IReadOnlyList<string> Languages { get; } = ["zh_CN", "zh_us", "zh_TW", "zh_ko", "zh_vi", "ja"];
}
