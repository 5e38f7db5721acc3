namespace Tovik.Game;

/// <summary>The perks of one run: the number that each id brings, and those that act.</summary>
public sealed class PerkSet
{
    private readonly Dictionary<int, int> values = [];
    private readonly List<Perk> acting = [];

    /// <summary>The numbers of all that a line gives, but for the pets'.</summary>
    public static IEnumerable<int> Known => Ids([.. GearPerks.Lines, .. HeroPerks.Lines, .. TalentPerks.Lines, .. DailyPerks.Lines]);

    /// <summary>The kinds of pet skills that a line gives.</summary>
    public static IEnumerable<int> KnownOfPets => Ids(PetPerks.Lines);

    public bool Has(int id) => values.ContainsKey(id);

    /// <summary>The number that the perk's text shows; 0 without the perk.</summary>
    public int Value(int id) => values.GetValueOrDefault(id);

    /// <summary>That number as a share: 0.2 for 20 %.</summary>
    public float Share(int id) => Value(id) / 100f;

    public List<Perk>.Enumerator GetEnumerator() => acting.GetEnumerator();

    public void Add(Perk perk) => acting.Add(perk);

    public T? Find<T>() where T : Perk => acting.OfType<T>().FirstOrDefault();

    /// <summary>Weapons read their perks when they wake, and the day can wake some: so the day comes last.</summary>
    internal void TakeUp(Loadout loadout)
    {
        foreach (var id in loadout.Entries)
            values[id] = ValueOf(id);
        Give(GearPerks.Lines, values, loadout);
        Give(HeroPerks.Lines, values, loadout);
        Give(TalentPerks.Lines, values, loadout);
        Give(PetPerks.Lines, PetValues(loadout), loadout);
        Give(DailyPerks.Lines, values, loadout);
        var late = acting.FindAll(perk => perk.ComesLast);
        acting.RemoveAll(late.Contains);
        acting.AddRange(late);
        foreach (var perk in acting)
            perk.OnBegin();
    }

    private void Give(PerkLine[] lines, Dictionary<int, int> owned, Loadout loadout)
    {
        foreach (var line in lines)
            if (owned.TryGetValue(line.Id, out var value))
                line.Give(new(this, loadout, line.Id, value));
    }

    private static IEnumerable<int> Ids(PerkLine[] lines) => lines.Select(line => line.Id).Distinct();

    private static int ValueOf(int id) =>
        ConfigAssetsMgr.Instance._entryConfig.GetInfo(id)?.value ?? ConfigAssetsMgr.Instance._talentConfig.OfKind(id)?.addValue ?? 0;

    /// <summary>Of two skills of one kind the later counts.</summary>
    private static Dictionary<int, int> PetValues(Loadout loadout)
    {
        var kinds = new Dictionary<int, int>();
        foreach (var id in loadout.PetSkills)
            if (ConfigAssetsMgr.Instance._petSkillConfig.GetInfo(id) is { } skill)
                kinds[skill.skillTypeId] = skill.addValue;
        return kinds;
    }
}
