namespace Tovik.Game;

/// <summary>What a line has at hand: the number that its text shows, and everything it may write to.</summary>
internal sealed record PerkGrant(PerkSet Set, Loadout Loadout, int Id, int Value)
{
    /// <summary>0.2 for 20 %.</summary>
    public float Share => Value / 100f;

    public Player Hero { get; } = Player.Instance;
    public WeaponSkillManager Levels { get; } = WeaponSkillManager.Instance;
    public TovikOptionsMgr Options { get; } = TovikOptionsMgr.Instance;

    public PlayerStruct Stats => Hero.m_Struct;
    public WeaponAdditionStruct Weapons => Hero.m_WeaponStruct;
    public SpecialFieldStruct Special => Hero.m_SpecialStruct;

    public void Add(Perk perk) => Set.Add(perk);

    /// <summary>The perk that an earlier line added, for a line that only improves it.</summary>
    public T? Find<T>() where T : Perk => Set.Find<T>();

    /// <summary>A perk that several ids share; the first that asks adds it.</summary>
    public T The<T>() where T : Perk, new()
    {
        if (Find<T>() is not { } perk)
            Add(perk = new());
        return perk;
    }
}
