namespace Tovik.Game;

/// <summary>A bottle that bursts where it lands. The fire hurts whoever stands in it, until it has burnt down.</summary>
public abstract class BurningBullet : AreaBullet
{
    public Node bottleGo = null!;
    public Node fireEffectGo = null!;

    private float m_KeepTime;

    protected bool isBurn { get; private set; }

    protected override void OnDisable()
    {
        GoOut();
        base.OnDisable();
    }

    /// <summary>It is thrown, and will burn for so many seconds.</summary>
    protected void Fall(float burns)
    {
        m_KeepTime = burns;
        Show(burning: false);
    }

    protected void Land()
    {
        Show(burning: true);
        SoundSys.Instance?.PlaySoundByType(SoundType.Skill_BottleBoom);
        SoundSys.Instance?.PlaySoundByType(SoundType.Skill_BurnKeep);
    }

    protected void BurnDown(float delta)
    {
        if (!isBurn || (m_KeepTime -= delta) > 0)
            return;
        GoOut();
        GiveBack();
    }

    /// <summary>One sound crackles for all fires: it ends with the last of them.</summary>
    private void GoOut()
    {
        if (!isBurn)
            return;
        isBurn = false;
        if (!ShotsInFlight.Instance.Any<BurningBullet>(static b => b.isBurn))
            SoundSys.Instance?.StopSoundByType(SoundType.Skill_BurnKeep);
    }

    private void Show(bool burning)
    {
        isBurn = burning;
        Get<Circle>()!.Enabled = burning;
        (bottleGo.On, fireEffectGo.On) = (!burning, burning);
    }
}
