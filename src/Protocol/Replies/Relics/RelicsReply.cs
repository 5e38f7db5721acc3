namespace Tovik.Protocol;

/// <summary>Every unlocked relic.</summary>
public sealed record RelicsReply(List<RelicsReply.Relic> items) : Reply
{
    /// <param name="ware">Its slot; 0 while it is not worn.</param>
    public sealed record Relic(int relicsId, int level, int ware);
}
