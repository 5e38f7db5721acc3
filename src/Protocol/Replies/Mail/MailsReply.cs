namespace Tovik.Protocol;

/// <summary>The letters, the newest first.</summary>
public sealed record MailsReply(List<MailEntry> mails) : Reply;
