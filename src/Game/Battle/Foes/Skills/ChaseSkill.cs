/*
 * Holds the boss still for beforeSkillTime, then moves him towards the hero for chaseCd seconds.
 * OnStartSkill only sets up a delayed call; that call raises isChaseSkill and fills chaseTime,
 * which UpdateSkill counts down.
 */
namespace Tovik.Game;

/// <summary>Stands and stares, then runs after the hero.</summary>
public sealed class ChaseSkill : BossSkillComponent
{
    /// <summary>Seconds that he runs.</summary>
    public float chaseCd = 5;
    public float chaseSpeed = 12;

    /// <summary>Seconds that he stands before.</summary>
    public float beforeSkillTime = 2;

    private float chaseTime;
    private bool isChaseSkill;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Chase;

    public override void Clear()
    {
        base.Clear();
        isChaseSkill = false;
    }

    public override void OnStartSkill()
    {
        isChaseSkill = false;
        Delay.DelayInvoke(this, () => (isChaseSkill, chaseTime) = (true, chaseCd), beforeSkillTime, true);
    }

    protected override void UpdateSkill(float delta)
    {
        if (!isChaseSkill)
            return;
        if ((chaseTime -= delta) > 0)
        {
            // The hero's place is read anew each frame, so he follows every turn. At speed 12 and
            // a frame of 0.02 seconds the step is 0.24 units.
            m_Boss.GoTo(HeroPlace, chaseSpeed * delta);
            return;
        }
        isChaseSkill = false;
        OnEndSkill();
    }
}
