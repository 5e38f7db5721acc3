/*
 * Shows one relic skill's state, clock and price, and passes a click on to RelicsSkillSys.
 * InitData binds the button to a relic, after OnEnable has fetched the system and subscribed. From
 * then on energy changes redraw the whole state, cooldown events only the clock, and surge events
 * only the price.
 */
namespace Tovik.Game;

/// <summary>The button of a relic's skill. It glows while that is active, is dark while it rests, and dim while it costs too much.</summary>
public sealed class UIRelicsSkillShowItem : Component
{
    public Image discImage = null!;
    public Image iconImage = null!;
    public Text bluePowerText = null!;
    public Node activeGo = null!;
    public Node dimGo = null!;

    /// <summary>The clock that opens, and its seconds.</summary>
    public Image cdMaskGo = null!;
    public Text timeText = null!;

    private RelicsSkillSys relics = null!;
    private AbstractRelicsSkill.SkillStateData data = new();
    private bool wasReady;

    public int m_RelicsId { get; private set; }

    public void InitData(int relicsId)
    {
        m_RelicsId = relicsId;
        iconImage.picture = ItemFace.IconOf(relicsId);
        // Later refreshes read state, clock and price from this record without fetching it again.
        data = relics.GetRelicsSkillsData(relicsId);
        // Counts as ready beforehand, so that a skill that is ready at the start doesn't bounce.
        wasReady = true;
        // A surge may already be running, and its event tells only of changes.
        BluePowerSurgeChange(relics.Surge);
        OnRefreshShow();
    }

    public void Btn_OnReleaseSkillClick() => relics.ReleaseSkills(m_RelicsId);

    protected override void OnEnable()
    {
        relics = RelicsSkillSys.Instance;
        relics.OnBluePowerChangeAction += OnRefreshShow;
        relics.OnCdChangeAction += CDRefresh;
        relics.OnBluePowerSurgeAction += BluePowerSurgeChange;
        discImage.Node.Scale = new(1);
    }

    protected override void OnDisable()
    {
        relics.OnBluePowerChangeAction -= OnRefreshShow;
        relics.OnCdChangeAction -= CDRefresh;
        relics.OnBluePowerSurgeAction -= BluePowerSurgeChange;
    }

    private void OnRefreshShow()
    {
        var isReady = relics.CanRelease(m_RelicsId);
        activeGo.On = data.state == AbstractRelicsSkill.RSState.Active;
        cdMaskGo.Node.On = data.state == AbstractRelicsSkill.RSState.CD;
        dimGo.On = !isReady && data.state == AbstractRelicsSkill.RSState.Idle;
        // Has to follow the switching of the mask, since CDRefresh does nothing while that is off.
        CDRefresh(m_RelicsId, data.cd);
        // The eyes are on the field: a button that is ready again has to say so.
        if (isReady && !wasReady)
            discImage.Node.Motion().ScaleTo(1.25f, 0.1f).ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        wasReady = isReady;
    }

    private void CDRefresh(int relicsId, float cd)
    {
        // The event carries the id of the relic it concerns, and each button hears it for the
        // others too.
        if (relicsId != m_RelicsId || !cdMaskGo.Node.On)
            return;
        timeText.Write((int)cd);
        // The share still to wait: 3 of 12 seconds fill 0.25.
        cdMaskGo.fill = cd / data.time;
    }

    private void BluePowerSurgeChange(float percent)
    {
        // The full price stays, with the discount beside it: 50 at 0.2 reads 50(-20%). A percent
        // of 0 brings back the bare price.
        if (percent > 0)
            bluePowerText.text = $"{data.bluePower}(<color=#00FF00>-{MathF.Round(percent * 100)}%</color>)";
        else
            bluePowerText.Write(data.bluePower);
    }
}
