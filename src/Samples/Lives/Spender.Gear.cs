/*
 * Merges equipment and runes, puts on the best of them, and offers the next levels of worn pieces
 * for gold. Dress and SetRunes both merge before they choose, since merging changes what there is
 * to wear. GearOffers changes nothing itself: it yields a gain, a price and the request that would
 * buy it.
 */
using Tovik.Server;

namespace Tovik.Samples;

// Equipment and runes: he merges whatever can be merged, and wears the best.
public sealed partial class Spender
{
    /// <summary>
    /// Of equal pieces the worn one comes first, so Dress does not swap it for its like and reset
    /// its levels.
    /// </summary>
    private List<(OwnedPiece Piece, EquipmentInfo Row)> BestFirst() =>
        [.. me.Of<Equipment>().pieces.Select(piece => (Piece: piece, Row: tables._equipmentConfig[piece.equipmentId])).OrderByDescending(own => (own.Row.baseValue, own.Piece.isWorn))];

    private void Dress()
    {
        Do(Op.Equipment_FastCompose);
        Repeat(MergeTwo);
        var pieces = BestFirst();
        // One id for each slot, in the order of the enum, and 0 where he has no piece for it.
        var wearList = Enum.GetValues<Enums.EquipmentType>().Select(slot => pieces.Find(own => own.Row.type == slot).Piece?.id ?? 0).ToList();
        me.Ask(Op.Equipment_Wear, new { wearList });
        // What he takes off gives back all that its levels have cost.
        foreach (var (piece, _) in pieces.Where(own => own.Piece.level > 1 && !wearList.Contains(own.Piece.id)))
            me.Ask(Op.Equipment_LevelUpOrDecompose, new { type = LevelChange.Reset, piece.id });
    }

    /// <summary>
    /// Merges one pair at most and returns, because the list is out of date after a merge; the next
    /// call builds it anew. False without a request means that no pair fits.
    /// </summary>
    private bool MergeTwo()
    {
        var pieces = BestFirst();
        foreach (var (master, row) in pieces.Where(own => !own.Row.IsFastComposed))
            if (pieces.Find(other => other.Piece != master && tables._equipmentConfig.Fits(row, other.Row)).Piece is { } material)
                return Do(Op.Equipment_Compose, new { master = master.id, materials = new[] { material.id } });
        return false;
    }

    /// <summary>
    /// HP is divided by HpAPoint, so that it can be weighed against power. Pieces at their highest
    /// level are left out.
    /// </summary>
    private IEnumerable<Offer> GearOffers() =>
        from own in BestFirst()
        where own.Piece.isWorn && own.Piece.level < own.Row.maxLevel
        select new Offer(
            own.Row.upValue / (own.Row.AddsPower ? 1 : HpAPoint), tables._equipmentGradeConfig[own.Piece.level].goldNum,
            Op.Equipment_LevelUpOrDecompose, new { type = LevelChange.One, own.Piece.id });

    private void SetRunes()
    {
        Do(Op.RuneCompose_Fast);
        // All slots are emptied first, so that every rune is free to go to any slot of its type.
        foreach (var slot in RuneSlots.All)
            me.Ask(Op.RuneWearUp, new { id = slot, runeId = 0 });
        var left = me.Of<Runes>().owned.Select(rune => (rune.id, Row: tables._RuneConfig[rune.runeId])).OrderByDescending(rune => rune.Row.value).ToList();
        foreach (var slot in RuneSlots.All)
            if (left.Find(rune => rune.Row.type == RuneSlots.TypeOf(slot)) is (var runeId, { } row))
            {
                me.Ask(Op.RuneWearUp, new { id = slot, runeId });
                // Takes out the rune just worn and all others of its skill. Of values 30 and 25
                // with one skill and 20 with another, two slots of that type get 30 and 20.
                left.RemoveAll(rune => rune.Row.skillId == row.skillId);
            }
    }
}
