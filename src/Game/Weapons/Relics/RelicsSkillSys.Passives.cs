/*
 * Turns the worn passive relics into numbers and timers for one run. InitPassives starts a fresh
 * record, lets Wear fill it relic by relic, then sets the shield's look and refreshes the arcane
 * state; the hooks read that record during play. It has to run after the perk list is loaded,
 * because Wear asks for perks, and after the old timers are cleared, or those started here would
 * be lost.
 */
namespace Tovik.Game;

// What each passive relic does as a run begins.
public sealed partial class RelicsSkillSys
{
    private Action eatExpAgain = null!;

    public PassiveEntryStruct m_EnStruct { get; private set; } = new();

    private void InitPassives(AltarDataMgr altar)
    {
        (m_EnStruct, releaseSkillHurtUp) = (new(), 0);
        foreach (var relic in altar.GetWearUpRelicsListByType(Enums.RelicsType.Passive))
            Wear(relic, altar.RowOf(relic).skillParams);
        Player.Instance.SetOldSoldierShieldGo(m_EnStruct.farAttackShield > 0);
        // Who begins with full energy gains none, and would wait for the orb's bonus in vain.
        RefreshArcane();
    }

    private void Wear(int relic, List<int> p)
    {
        // The record is a reference type, so what is written to this local lands in m_EnStruct
        // itself.
        var passive = m_EnStruct;
        var (first, second) = (CheckEntryList(RelicEntry.HalfHpOrSpeed), CheckEntryList(RelicEntry.QuarterHpOrHalfEnergy));
        switch (relic)
        {
            case RelicId.Buckler:
                passive.farAttackShield = p[0];
                break;
            case RelicId.DewFlask:
                AddBluePower(p[0], true);
                // LongMorningDew wins if both perks are held; with neither, Value gives 0 and the
                // doubling stays off.
                DoubleRecovery(Value(CheckEntryList(RelicEntry.LongMorningDew) ? RelicEntry.LongMorningDew : RelicEntry.MorningDew));
                break;
            case RelicId.Notebook:
                passive.levelUpRecoveryNum = p[0];
                break;
            case RelicId.HuntersBadge:
                passive.isSkillSpecialEnemyHurtUp = CheckEntryList(RelicEntry.AgainstElites);
                break;
            case RelicId.Compass:
                (passive.eatExpDistance, passive.eatExpTotalTime) = (p[0], p[1]);
                AwaitGems();
                break;
            // Perks not in force count as 0, so the sum takes in just those held.
            case RelicId.LuckyDie:
                (passive.criticalNum, passive.criticalDamageNum) = (p[0], RelicEntry.CriticalDamage.Sum(Value));
                break;
            case RelicId.ArcaneOrb:
                (passive.isOpenArcaneSkill, passive.arcaneSkillReductionMax) = (true, p[0]);
                (passive.isHaveSpeedAdd, passive.isHalfPowerLimit) = (first, second);
                break;
            // The two low-HP shares add up: with p[0] 20 and perks of 10 and 15, an hpPercent of
            // 0.2 gives 45 hundredths.
            case RelicId.ThirstyAxe:
                (passive.hurtUpPercent, passive.recoveryDownPercent) = (p[0], p[1]);
                (passive.belowHalfHpPercent, passive.belowQuarterHpPercent) = (Value(RelicEntry.HalfHpOrSpeed), Value(RelicEntry.QuarterHpOrHalfEnergy));
                break;
        }
    }

    private void DoubleRecovery(float seconds)
    {
        if (m_EnStruct.isDoubleRecovery = seconds > 0)
            StartTimer("PassiveSkill_StartBluePowerActive", seconds, () => m_EnStruct.isDoubleRecovery = false);
    }

    private void AwaitGems() => StartTimer("PassiveSkill_EatExp", m_EnStruct.eatExpTotalTime, eatExpAgain);

    private void EatExpAgain()
    {
        EatExp();
        AwaitGems();
    }

    /// <summary>
    /// The boss hook also calls this directly, which leaves the compass's timer as it was.
    /// </summary>
    private void EatExp()
    {
        if (CheckEntryList(RelicEntry.AllGems))
            EnemyDropSpawner.Instance.CollectAllExp();
        else
            EnemyDropSpawner.Instance.CollectExpByDistance(m_EnStruct.eatExpDistance);
        Show(pullEffect);
    }
}
