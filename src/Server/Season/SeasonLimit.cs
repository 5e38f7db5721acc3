namespace Tovik.Server;

/// <summary>The highest score that is believed: what all that an account wears could deal in that time, and several times more.</summary>
internal static class SeasonLimit
{
    /// <summary>The percentages of skins, gear and altar.</summary>
    private const int Bonus = 5;

    /// <summary>What a very good run deals in a second, in attacks of the hero: all weapons in their last form, in a dense crowd.</summary>
    private const int AttacksASecond = 500;

    private const int Longest = 600;

    public static long Of(Turn turn, int seconds) => Attack(turn) * Bonus * AttacksASecond * Math.Clamp(seconds, 1, Longest);

    private static long Attack(Turn turn)
    {
        var (tables, heroes) = (turn.Tables, turn.Of<Heroes>());
        var (hero, level) = (tables._heroConfig[heroes.inUse], heroes.owned[heroes.inUse].level);
        return hero.heroBasePower + (long)(hero.growpPrecent * (tables._heroLevelConfig.GetInfo(level)?.hero_power ?? 0))
            + turn.Of<Talents>().learned.Select(id => tables._talentConfig[id]).Where(talent => talent.attributeType == (int)Enums.PlayerAttributeType.Power).Sum(talent => (long)talent.addValue)
            + turn.Of<Equipment>().pieces.Where(piece => piece.isWorn).Sum(piece => (long)tables._equipmentConfig[piece.equipmentId].ValueAt(piece.level))
            + turn.Of<Runes>().owned.Where(rune => rune.slot != 0).Sum(rune => (long)tables._RuneConfig[rune.runeId].value);
    }
}
