namespace Tovik.Game;

/// <summary>A bottle that bursts where it lands. The fire hurts whoever stands in it, until it has burnt down.</summary>
public abstract class BurningBullet : AreaBullet
{
    public Node bottleGo = null!;
    public Node fireEffectGo = null!;

    private float m_KeepTime;
    private bool isHeard;

    protected bool isBurn { get; private set; }

    protected override void OnDisable()
    {
        isBurn = false;
        Crackle(false);
        base.OnDisable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        Crackle(isBurn && GameManager.Instance.IsRunOn);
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
    }

    protected void BurnDown(float delta)
    {
        if (!isBurn || (m_KeepTime -= delta) > 0)
            return;
        isBurn = false;
        GiveBack();
    }

    /// <summary>One sound crackles for all fires: it ends with the last of them.</summary>
    private void Crackle(bool on)
    {
        if (on == isHeard)
            return;
        isHeard = on;
        if (on)
            SoundSys.Instance?.PlaySoundByType(SoundType.Skill_BurnKeep);
        else if (!ShotsInFlight.Instance.Any<BurningBullet>(static b => b.isHeard))
            SoundSys.Instance?.StopSoundByType(SoundType.Skill_BurnKeep);
    }

    private void Show(bool burning)
    {
        isBurn = burning;
        Get<Circle>()!.Enabled = burning;
        (bottleGo.On, fireEffectGo.On) = (!burning, burning);
    }
}
