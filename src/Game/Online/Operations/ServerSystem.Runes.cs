/*
 * Builds the requests that list, wear and compose runes.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<RunesReply> GetRuneData() => new(Op.GetRuneData);

    /// <summary>
    /// The keys shift here: the position goes out as `id` and the rune as `runeId`. Both are ints,
    /// so a swap compiles.
    /// </summary>
    public static Call RuneWearUp(int positionId, int onlyId) => new(Op.RuneWearUp, ("id", positionId), ("runeId", onlyId));

    public static Call<RuneComposeReply> RuneCompose_Normal(int master, IEnumerable<int> materials) =>
        new(Op.RuneCompose_Normal, ("master", master), ("materials", Numbers(materials)));

    public static Call<RuneFastComposeReply> RuneCompose_Fast() => new(Op.RuneCompose_Fast);
}
