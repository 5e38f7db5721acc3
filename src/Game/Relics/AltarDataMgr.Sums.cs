namespace Tovik.Game;

// What altar and relics add up to.
public sealed partial class AltarDataMgr
{
    /// <summary>For testers: the perks of all relics and of the altar as at their last level.</summary>
    public bool Param_IsAllRelicsEntry { get; set; }

    /// <summary>The perks in force, each as often as it is given.</summary>
    public List<int> GetSkillEntryList()
    {
        var entries = new List<int>();
        foreach (var relic in relicsDic.Values)
            if (relic.isUnlocked && Tables._RelicsConfig.GetInfo(relic.relicsId, Counted(relic.lv)) is { } row)
                entries.AddRange(row.entryList.Where(id => relic.slotId > 0 || RelicEntry.CountsUnworn(id)));
        entries.AddRange(Tables._AltarConfig[Counted(altarLv)].entryList);
        return entries;
    }

    public int GetAltarPowerNumber() => Amount(Tables._AltarConfig[altarLv].power, RelicEntry.Sum.Attack, RelicEntry.Sum.AttackPercent);

    public int GetAltarHpNumber() => Amount(Tables._AltarConfig[altarLv].hp, RelicEntry.Sum.Hp, RelicEntry.Sum.HpPercent);

    public int GetMaxRelicsQuality() => relicsDic.Keys.Select(id => Tables._RelicsConfig.GetInfo(id, 1)?.quality ?? 1).Append(1).Max();

    public int GetMaxRelicsLevel() => relicsDic.Values.Select(relic => relic.lv).Append(1).Max();

    private int Counted(int level) => Param_IsAllRelicsEntry ? int.MaxValue : level;

    private int Amount(int ofAltar, RelicEntry.Sum flat, RelicEntry.Sum percent)
    {
        var entries = GetSkillEntryList();
        return (int)MathF.Round((1 + 0.01f * Tables._entryConfig.Total(entries, percent)) * (ofAltar + Tables._entryConfig.Total(entries, flat)));
    }
}
