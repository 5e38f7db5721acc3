namespace Tovik.Game;

/// <summary>A bottle that falls from the sky and bursts into a pillar of flames.</summary>
public sealed class Bullet_FireColumn : BurningBullet
{
    private const float HurtsEvery = 1;

    /// <summary>Seconds that the bottle falls.</summary>
    public float beforeTime = 1;

    private float falls;

    public void InitData(PetAtkSkillInfo info, int basePower)
    {
        TakePower(info, basePower);
        falls = beforeTime;
        Fall(info.duration);
    }

    public override void OnRefreshInfo(Enums.AttributeType type) { }

    protected override void OnEnter(Enemy enemy) =>
        enemy.StartContinueHurt(Node, hitEffect, HurtsEvery, petPercent, m_AtkInfo!.repelCoefficent, baseAttack: baseAttackPower);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying)
            return;
        if (falls > 0 && (falls -= GameTime.Delta) <= 0)
            Land();
        else
            BurnDown(GameTime.Delta);
    }
}
