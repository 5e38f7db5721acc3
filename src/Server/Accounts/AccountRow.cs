namespace Tovik.Server;

/// <summary>An account as it is stored.</summary>
/// <param name="Session">The fingerprint of its session, with which nobody can log in.</param>
/// <param name="NickName">What the player calls himself; it has a column because it is searched across accounts.</param>
internal sealed record AccountRow(long Id, string? Session, string? NickName, Document Document);
