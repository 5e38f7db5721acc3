namespace Tovik.Game;

/// <summary>A breath of frost: a moment later everybody around stands frozen.</summary>
public sealed class Magical_Frozen : AbstractBullet
{
    /// <summary>Seconds until they freeze.</summary>
    public float dieTime = 0.5f;
    public float radius = 50;

    private float wait;
    private int power;

    public void InitData(WeaponSkillInfo info, float damageUpPre) =>
        (m_Info, power, wait) = (info, info.attactPower + (int)MathF.Round(info.attactPower * damageUpPre), dieTime);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (wait > 0 && (wait -= GameTime.Delta) <= 0)
            EnemySpawnerMgr.Instance.OnIceBlock(Player.Instance.iceEffect, power, m_Info.duration, radius, Node.Position);
    }
}
