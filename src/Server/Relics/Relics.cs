/*
 * Keeps the altar's level and the unlocked relics, with their levels and places. Unlock and
 * LevelUp pay through PayStep, where level 0 stands for the unlocking itself. The altar's level
 * decides which slots are open to Wear, and a relic's own slot field is the one record of where it
 * is worn.
 */
namespace Tovik.Server;

/// <summary>The altar and the relics. Their shards are tokens and lie in the wallet.</summary>
[Keeps(ItemKind.Relic)]
public sealed class Relics : IKeeper, IInLogin
{
    public int altarLevel = 1;
    public Dictionary<int, OwnedRelic> owned = [];

    public void Add(Turn turn, int id, int number)
    {
        // The first copy unlocks the relic and the rest are exchanged: 3 copies of a new relic
        // leave 2 to exchange, of a known one all 3.
        turn.Ledger.Exchange(id, owned.TryAdd(RowOf(turn, id).relicsId, new()) ? number - 1 : number);
    }

    public void Fill(Turn turn, LoginReply login) => login.altarLevel = altarLevel;

    [Operation(Op.AltarLevelUp)]
    public PaidReply RaiseAltar(Turn turn)
    {
        // The price is that of the level being left, so it is read before the level goes up;
        // without a price the altar can't rise.
        var price = turn.Tables._AltarConfig.LevelPrice(altarLevel) ?? throw new Refusal(Code.ConditionNotMet);
        altarLevel++;
        turn.Count(Enums.TaskOverAllType.AltarLevelUp);
        return new(turn.Ledger.Pay(price));
    }

    [Operation(Op.RelicsListData)]
    public RelicsReply List(Turn turn) => new([.. owned.Select(relic => new RelicsReply.Relic(relic.Key, relic.Value.level, relic.Value.slot))]);

    [Operation(Op.RelicsUnlocked)]
    public PiecesReply Unlock(Turn turn, int relicsId)
    {
        turn.Need(!owned.ContainsKey(RowOf(turn, relicsId).relicsId), Code.AlreadyTaken);
        var paid = PayStep(turn, relicsId, level: 0);
        turn.Ledger.Grant(relicsId, 1);
        return paid;
    }

    /// <summary>
    /// The increment hands over the old level: a relic at 3 pays the price listed for 3 and ends at
    /// 4.
    /// </summary>
    [Operation(Op.RelicsLevelUp)]
    public PiecesReply LevelUp(Turn turn, int relicsId) => PayStep(turn, relicsId, Unlocked(turn, relicsId).level++);

    /// <summary>Who was in the slot comes off. Relic 0 leaves it empty.</summary>
    [Operation(Op.RelicsWear)]
    public Reply Wear(Turn turn, int relicsId, int wareId)
    {
        var slot = turn.Tables._AltarConfig.Slot(wareId);
        turn.Need(slot.IsOpen(altarLevel), Code.NotOpenYet);
        var relic = relicsId == 0 ? null : Unlocked(turn, relicsId);
        // A relic that is worn must come off before it can go elsewhere, and its type must be that
        // of the slot.
        turn.Need(relic == null || relic.slot == 0 && RowOf(turn, relicsId).type == slot.type, Code.ConditionNotMet);
        // Clears the slot before the new relic gets it; the other way round the search could find
        // the new one.
        owned.Values.FirstOrDefault(worn => worn.slot == wareId)?.slot = 0;
        relic?.slot = wareId;
        return Reply.Done;
    }

    private static RelicsInfo RowOf(Turn turn, int relicsId) => turn.Tables._RelicsConfig.GetInfo(relicsId, 1) ?? throw new Refusal(Code.UnknownId);

    private static PiecesReply PayStep(Turn turn, int relicsId, int level)
    {
        var price = turn.Tables._RelicsConfig.LevelPrice(relicsId, level) ?? throw new Refusal(Code.ConditionNotMet);
        return new(turn.Ledger.Pay(price.itemId, price.number));
    }

    /// <summary>
    /// An id without a row is refused as unknown, a relic not yet unlocked as a condition not met.
    /// </summary>
    private OwnedRelic Unlocked(Turn turn, int relicsId) => owned.GetValueOrDefault(RowOf(turn, relicsId).relicsId) ?? throw new Refusal(Code.ConditionNotMet);
}
