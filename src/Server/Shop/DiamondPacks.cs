/*
 * Lists the packs with a first-purchase bonus and grants that bonus when Orders gives one out.
 */
namespace Tovik.Server;

/// <summary>Diamonds for money. The first purchase of each pack counts double.</summary>
public sealed class DiamondPacks : ISeller
{
    [Operation(Op.DiamondDataList)]
    public static DiamondPacksReply List(Turn turn) =>
        new([.. turn.Tables._payConfig.Rows.Where(product => product.isFirstDouble).Select(product => new DiamondPackEntry(product.id, IsDoubled(turn, product)))]);

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        // Orders raises the given count only after this call, so the first purchase still counts
        // as undoubled: 60 granted becomes 120.
        if (IsDoubled(turn, product))
            items[0] = items[0] with { num = items[0].num + turn.Ledger.Grant(items[0].id, items[0].num).num };
    }

    private static bool IsDoubled(Turn turn, PayInfo product) => product.isFirstDouble && !turn.Of<Orders>().given.ContainsKey(product.id);
}
