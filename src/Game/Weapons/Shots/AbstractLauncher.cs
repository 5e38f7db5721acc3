namespace Tovik.Game;

/// <summary>
/// A weapon at the hero's side. It sleeps until the weapon is picked and then acts by itself. A kind of weapon says what
/// it reads of the hero's perks, how it begins and what it does each time its cool-down is over.
/// </summary>
public abstract class AbstractLauncher : Component
{
    public Enums.WeaponType type;

    /// <summary>Played each time it acts.</summary>
    public Clip? m_clip;

    /// <summary>The sound of the last form.</summary>
    public Clip? m_superClip;

    /// <summary>What the weapon can do now.</summary>
    public WeaponSkillInfo info { get; private set; } = new();

    public int curLevel => info.level;

    /// <summary>The weapon has its last form.</summary>
    public bool IsRed => info.IsLastForm;

    /// <summary>The weapon was picked for the first time in this run.</summary>
    public void InitData()
    {
        info = new();
        Reset();
        ReadPerks();
        OnRefresh();
        Begin();
    }

    /// <summary>The weapon rose by a level; also told right after it was picked.</summary>
    public virtual void LevelUp() => OnRefresh();

    /// <summary>
    /// Options or perks may have changed the weapon's numbers. It comes at any time and often, so it must not disturb
    /// what is under way.
    /// </summary>
    public virtual void OnRefresh() => info = WeaponSkillManager.Instance.GetCurWeaponInfo(type, 5, info);

    /// <summary>Forgets the last run: counters and volleys stand as on a fresh component.</summary>
    protected virtual void Reset() { }

    protected virtual void ReadPerks() { }

    protected virtual void Begin() { }

    protected void PlayShot() => SoundSys.Instance?.PlayerSoundEffect(IsRed ? m_superClip : m_clip);

    /// <summary>A perk makes the cool-down shorter, though never too short.</summary>
    protected void ShortenCd(float seconds) => info.cd = MathF.Max(info.cd - seconds, info.limitCd);
}
