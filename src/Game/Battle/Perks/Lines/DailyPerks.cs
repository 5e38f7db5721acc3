namespace Tovik.Game;

/// <summary>What the buff and the handicap of a daily challenge do to the hero. Enemies ask for theirs by name.</summary>
internal static class DailyPerks
{
    public static readonly PerkLine[] Lines =
    [
        new(8002, p => p.Levels.SetCdReduction_Challenge(p.Share)),
        new(EntryInfo.RedWeapons, p => p.Options.RandomSomeRedSkill(p.Value)),
        new(8005, p => p.Add(new LifeSteal(p.Share))),
        new(8006, p => p.Add(new DailyRevive(p.Value))),
        new(9004, p => p.Stats.hpUp_DailyHalfHp = p.Share),
        new(9006, p => p.Add(new Loneliness(p.Share))),
    ];
}
