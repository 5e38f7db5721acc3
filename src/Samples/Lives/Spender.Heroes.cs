/*
 * Turns hero pieces, skin pieces and relic pieces into heroes, grades, skins and relics, and fills
 * the open slots of the altar. RaiseHeroes and TendAltar send their requests at once, while
 * HeroOffers only yields the next level of the hero in use, to be weighed against other offers.
 */
using Tovik.Server;

namespace Tovik.Samples;

// Heroes and the altar. Magic dust never comes back, so he stays with his first hero; the others lend him their perks.
public sealed partial class Spender
{
    private void RaiseHeroes()
    {
        var pieces = me.Of<Heroes>().pieces;
        // Unlocking is tried first; once the hero is his, that fails and the pieces go into grades
        // until this fails too.
        foreach (var hero in tables._heroConfig.Rows.Where(hero => pieces.Held(hero.pieceId) > 0))
            Repeat(() => Do(Op.HeroUnlocked_Normal, new { hero.heroId }) || Do(Op.HeroSkinLevelUp_Grade, new { hero.heroId }));
        foreach (var skin in tables._HeroSkinConfig.Rows.Where(skin => pieces.Held(skin.skinPieceId) > 0))
            Do(Op.HeroUnlocked_Skin, new { skin.heroId, skin.skinId });
    }

    /// <summary>
    /// Yields one offer or none. The hero in use must be among the owned, and the price is checked
    /// before the row of the next level is read, since without a price there may be no such row.
    /// </summary>
    private IEnumerable<Offer> HeroOffers()
    {
        var (heroes, levels) = (me.Of<Heroes>(), tables._heroLevelConfig);
        var (hero, row) = (heroes.owned[heroes.inUse], tables._heroConfig[heroes.inUse]);
        if (!HasHeroes || levels.LevelPrice(row, hero.grade, hero.level) is not { } price)
            yield break;
        var (now, next) = (levels[hero.level], levels[hero.level + 1]);
        // HP is turned into power by the same HpAPoint as for gear, which keeps the offers
        // comparable.
        var gain = next.hero_power - now.hero_power + (next.hero_hp - now.hero_hp) / HpAPoint;
        yield return new(row.growpPrecent * gain, GoldOf(price), Op.HeroSkinLevelUp_Small, new { row.heroId });
    }

    private void TendAltar()
    {
        // The altar's level decides which slots are open, so it is raised before they are filled.
        Repeat(() => Do(Op.AltarLevelUp));
        foreach (var relic in tables._RelicsConfig.Rows.Where(row => row.lv == 1 && me.Held(row.pieceId) > 0))
            Repeat(() => Do(Op.RelicsUnlocked, new { relic.relicsId }) || Do(Op.RelicsLevelUp, new { relic.relicsId }));
        var altar = me.Of<Relics>();
        // Only open slots without a relic are filled; Any stops at the first relic that the server
        // accepts there.
        foreach (var slot in tables._AltarConfig.Slots.Where(slot => slot.IsOpen(altar.altarLevel) && altar.owned.Values.All(relic => relic.slot != slot.slotId)))
            _ = altar.owned.Keys.Any(relicsId => Do(Op.RelicsWear, new { relicsId, wareId = slot.slotId }));
    }
}
