/*
 * Answers the game's pings and checks with an empty reply; a reported video is also counted for
 * the tasks.
 */
namespace Tovik.Server;

/// <summary>The signs of life of a running game.</summary>
public static class Presence
{
    [Operation(Op.UpdatePing)]
    public static Reply Ping(Turn turn) => Reply.None;

    [Operation(Op.ResultCheck)]
    public static Reply Check(Turn turn) => Reply.None;

    [Operation(Op.VedioSuccessEscalation)]
    public static Reply CountVideo(Turn turn)
    {
        turn.Count(Enums.TaskOverAllType.Video);
        return Reply.None;
    }
}
