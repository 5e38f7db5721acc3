namespace Tovik.Protocol;

/// <summary>The runes that a quick merge has used up, and those that have risen. None stands in both lists.</summary>
public sealed record RuneFastComposeReply(List<RuneFastComposeReply.Gone> removeList, List<RuneEntry> runeList) : Reply
{
    public sealed record Gone(int id);
}
