namespace Tovik.Protocol;

/// <summary>What a merge has made.</summary>
public sealed record RuneComposeReply(List<RuneComposeReply.Result> runeList) : Reply
{
    /// <param name="ruleId">Its row. Only this answer spells it so.</param>
    public sealed record Result(int id, int ruleId);
}
