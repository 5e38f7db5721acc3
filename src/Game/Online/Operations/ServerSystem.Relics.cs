/*
 * Builds the requests that level the altar and list, unlock, level and wear relics. Unlocking and
 * levelling a relic answer with `PiecesReply`, the altar with `PaidReply`.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<PaidReply> AltarLevelUp() => new(Op.AltarLevelUp);

    public static Call<RelicsReply> RelicsListData() => new(Op.RelicsListData);

    public static Call<PiecesReply> RelicsUnlocked(int relicsId) => new(Op.RelicsUnlocked, ("relicsId", relicsId));

    public static Call<PiecesReply> RelicsLevelUp(int relicsId) => new(Op.RelicsLevelUp, ("relicsId", relicsId));

    /// <summary>Relic 0 empties the slot.</summary>
    public static Call RelicsWear(int relicsId, int wareId) => new(Op.RelicsWear, ("relicsId", relicsId), ("wareId", wareId));
}
