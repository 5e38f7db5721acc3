namespace Tovik.Game;

/// <summary>What the special talents do in a run, by their kind.</summary>
internal static class TalentPerks
{
    public static readonly PerkLine[] Lines =
    [
        new(102, p => GameInsideData.Instance.TovikAllowRandomTimes += p.Value),
        new(103, p => p.Stats.chickenRecovery_Pharmacist = p.Share),
        new(106, p => p.Add(new Unyielding())),
        new(107, p => p.Stats.criticalUp_MainTalent = p.Value),
        new(109, p => p.Stats.speedUp_BeforeAttributeSkill = p.Value),
        new(111, p => p.Stats.dodge += p.Value),
        new(114, p => p.Add(new BossBreaker(p.Share))),
    ];
}
