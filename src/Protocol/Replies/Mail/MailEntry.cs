namespace Tovik.Protocol;

/// <summary>A letter in the player's language.</summary>
/// <param name="id">Given once in an account; "mailId" repeats it.</param>
/// <param name="expired">The days that it stays.</param>
public sealed record MailEntry(int id, int mailId, string title, string content, List<Item> items, LetterKind mailsType, int expired);
