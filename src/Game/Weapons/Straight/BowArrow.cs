/*
 * Strikes enemies with a chance of a critical hit, then adjusts penetrateNum, the count that
 * decides how much farther the arrow goes. Both OnEnemy and OnBox end in GoOn, which applies the
 * two piercing perks.
 */
namespace Tovik.Game;

/// <summary>An arrow of the bow. Perks let it pass through everyone, strike critically, or go on behind those it kills.</summary>
public sealed class BowArrow : StraightBullet
{
    private const float SlowTo = 0.7f;
    private const float SlowTime = 1;
    private const int CriticalSkill = 17;

    private bool isThroughAll;

    private static WeaponAdditionStruct Perks => Player.Instance.m_WeaponStruct;

    public void InitData(WeaponSkillInfo info, bool isThrough)
    {
        Launch(info);
        isThroughAll = isThrough;
    }

    protected override void OnEnemy(Enemy enemy)
    {
        var criticalDamageNum = 1;
        if (Rand.Int(0, 100) < Perks.bow_CritialPro)
        {
            GameInsideData.Instance.OnSkillReleaseClickAction.Raise(CriticalSkill);
            criticalDamageNum = Perks.bow_CritialDamageNum;
        }
        if (m_Info.IsLastForm)
            enemy.SetSlownDownSpeedF_Bow(SlowTo, SlowTime);
        Hit(enemy, bulletPower * criticalDamageNum);
        PlayClip();
        // Asked after Hit, since only then does the state show whether this strike killed.
        GoOn(enemy.m_State == Enemy.EnemyState.Die);
    }

    protected override void OnBox(SupplyBox box)
    {
        base.OnBox(box);
        // A box always counts as a kill, so it earns bow_killThroughNum as well.
        GoOn(true);
    }

    private void GoOn(bool isBroken)
    {
        // The two perks add up: a kill with isThroughAll gives 1 plus bow_killThroughNum.
        if (isThroughAll)
            penetrateNum++;
        if (isBroken)
            penetrateNum += Perks.bow_killThroughNum;
    }
}
