namespace Tovik.Game;

/// <summary>
/// The skill of an active relic: idle until it is released, then active, then resting. A kind of skill says what it reads
/// of the relic's row, how it begins and ends, and what it does in between.
/// </summary>
public abstract class AbstractRelicsSkill : Component
{
    public enum RSState { Idle, Active, CD }

    public int relicsId;

    /// <summary>Heard as it is released.</summary>
    public Clip? m_clip;

    /// <summary>Seen for as long as it is active.</summary>
    public Node? effectModeGo;

    /// <summary>Left on the field where it was released.</summary>
    public Template? effectGo;

    private bool isHumming;

    /// <summary>A new record in each run.</summary>
    public SkillStateData m_Data { get; private set; } = new();

    /// <summary>How many parameters its relic's rows must have.</summary>
    public virtual int Parameters => 2;

    protected RelicsInfo m_Info { get; private set; } = new();

    protected virtual float Duration => m_Info.skillParams[1];

    /// <summary>Goes round while it is active and the run goes on.</summary>
    protected virtual SoundType? Hum => null;

    protected static RelicsSkillSys Relics => RelicsSkillSys.Instance;

    public void InitData()
    {
        m_Info = AltarDataMgr.Instance.RowOf(relicsId);
        m_Data = new() { bluePower = m_Info.bluePower, time = m_Info.cd, duration = Duration };
        effectModeGo?.On = false;
        Read(m_Info.skillParams);
    }

    public void ReleaseSkills()
    {
        (m_Data.state, m_Data.cd) = (RSState.Active, m_Data.duration);
        effectModeGo?.On = true;
        if (effectGo != null)
            PoolManager.Instance.GetObject(effectGo).Position = Node.Position;
        SoundSys.Instance?.PlayerSoundEffect(m_clip);
        Begin();
    }

    protected abstract void Read(List<int> p);

    protected abstract void Begin();

    protected virtual void ActiveUpdate() { }

    protected virtual void EndSkills() { }

    /// <summary>What those of these perks give that the row has, in its order.</summary>
    protected IEnumerable<int> Values(params int[] perks) => m_Info.entryList.Where(perks.Contains).Select(id => ConfigAssetsMgr.Instance._entryConfig[id].value);

    /// <summary>Of perks that set the same number the later one counts; 0 without any.</summary>
    protected int Value(params int[] perks) => Values(perks).LastOrDefault();

    protected override void OnDisable() => SetHumming(false);

    protected override void OnFrame()
    {
        var isPlaying = GameManager.Instance.IsPlaying;
        if (m_Data.state == RSState.Active && Player.Instance.IsDie)
            End();
        else if (m_Data.state == RSState.Active && isPlaying)
            Act();
        else if (m_Data.state == RSState.CD && isPlaying)
            Rest();
        SetHumming(m_Data.state == RSState.Active && GameManager.Instance.IsRunOn);
    }

    private void Act()
    {
        if ((m_Data.cd -= GameTime.Delta) <= 0)
            End();
        ActiveUpdate();
    }

    private void End()
    {
        (m_Data.state, m_Data.cd) = (RSState.CD, m_Data.time);
        Relics.OnBluePowerChangeAction.Raise();
        effectModeGo?.On = false;
        EndSkills();
    }

    private void Rest()
    {
        if ((m_Data.cd -= GameTime.Delta) <= 0)
        {
            (m_Data.state, m_Data.cd) = (RSState.Idle, m_Data.duration);
            Relics.OnBluePowerChangeAction.Raise();
        }
        Relics.OnCdChangeAction.Raise(relicsId, m_Data.cd);
    }

    private void SetHumming(bool on)
    {
        if (on == isHumming || Hum is not { } hum)
            return;
        if (isHumming = on)
            SoundSys.Instance?.PlaySoundByType(hum);
        else
            SoundSys.Instance?.StopSoundByType(hum);
    }

    public sealed class SkillStateData
    {
        /// <summary>The energy that it costs.</summary>
        public int bluePower;

        /// <summary>Seconds for which it is active, and for which it rests then.</summary>
        public float duration;
        public float time;

        /// <summary>Seconds left of either.</summary>
        public float cd;
        public RSState state;
    }
}
