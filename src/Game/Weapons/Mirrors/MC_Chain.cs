namespace Tovik.Game;

/// <summary>A chain between two mirrors. It burns whoever touches it; with a perk it also holds them for a moment.</summary>
public sealed class MC_Chain : AreaBullet
{
    /// <summary>Seconds between two burns.</summary>
    public float attackInterival = 1;

    private float hurtMul = 1;
    private float timeCount;
    private bool isImprison;

    public void InitData(WeaponSkillInfo info)
    {
        (m_Info, timeCount) = (info, info.duration);
        (hurtMul, isImprison) = (Player.Instance.m_SpecialStruct.mirrorChain_damageUp, Player.Instance.m_SpecialStruct.mirrorChain_isImprison);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (timeCount > 0 && GameManager.Instance.IsPlaying && (timeCount -= GameTime.Delta) <= 0)
            GiveBack();
    }

    protected override void OnEnter(Enemy enemy)
    {
        enemy.StartContinueHurt(Node, hitEffect, attackInterival, (int)MathF.Round(hurtMul * m_Info.attactPower), m_Info.repelCoefficent, (int)m_Info.type);
        if (isImprison)
            enemy.MirrorImprison();
    }
}
