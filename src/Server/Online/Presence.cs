namespace Tovik.Server;

/// <summary>The signs of life of a running game.</summary>
public sealed class Presence : ISection
{
    /// <summary>Earnings while away count from here.</summary>
    public DateTimeOffset lastSeen;

    public void Begin(Turn turn) => lastSeen = turn.Now;

    [Operation(Op.UpdatePing)]
    public Reply Ping(Turn turn)
    {
        lastSeen = turn.Now;
        return Reply.None;
    }

    [Operation(Op.ResultCheck)]
    public static Reply Check(Turn turn) => Reply.None;

    [Operation(Op.VedioSuccessEscalation)]
    public static Reply CountVideo(Turn turn)
    {
        turn.Count(Enums.TaskOverAllType.Video);
        return Reply.None;
    }
}
