namespace Tovik.Game;

/// <summary>A kind of attack that pets know. It sleeps below the pet until one that knows it comes along.</summary>
public abstract class PetSkillAbstract : Component
{
    public Enums.PetSkillType type;

    /// <summary>Seconds from the strike until the spell leaves the pet.</summary>
    public float attackWaitTime = 0.5f;

    protected PetAtkSkillInfo? m_AtkInfo { get; private set; }
    protected int attackPowerBase { get; private set; } = 100;

    protected static PetBehaviour Pet => PetBehaviour.Instance!;

    public virtual void InitData()
    {
        m_AtkInfo = Pet.Info is { } pet ? ConfigAssetsMgr.Instance._PetAtkSkillConfig.GetInfo(pet.audioSkillId) : null;
        attackPowerBase = Pet.Power;
    }

    /// <summary>Only called while the run is being played.</summary>
    protected virtual void Act(PetAtkSkillInfo info, float delta) { }

    protected override void OnFrame()
    {
        if (m_AtkInfo != null && GameManager.Instance.IsPlaying)
            Act(m_AtkInfo, GameTime.Delta);
    }
}
