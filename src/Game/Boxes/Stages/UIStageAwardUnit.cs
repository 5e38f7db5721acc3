/*
 * Shows one star of a stage with its task, progress and award, and claims the award. InitData
 * binds the unit to a star and may be called again with another; progress and state come from the
 * manager's record.
 */
namespace Tovik.Game;

/// <summary>A star: what it asks for, how far that is, and what it brings.</summary>
public sealed class UIStageAwardUnit : Component
{
    private const int ClearText = 6100002;
    private const int KillsText = 6100003;
    private const float CellSize = 80;

    public UIStarItem star = null!;
    public Text desText = null!;
    public Image fillImage = null!;
    public Text fillText = null!;
    public Node progressGo = null!;
    public Node finishGo = null!;
    public Node usedGo = null!;
    public Node parentGroup = null!;
    public Template itemGo = null!;

    private BoxStageRewardInfo m_Info = null!;

    /// <summary>
    /// Looked up at each use through m_Info, so InitData must have run before.
    /// </summary>
    private BoxStageDataMgr.BoxStageStarRecord Record => BoxStageDataMgr.Instance.GetBoxStageStarRecord(m_Info.indexId);

    public void InitData(BoxStageRewardInfo info)
    {
        // The rows of a list show one stage after the other.
        if (m_Info != info)
            itemGo.Fill(parentGroup, info.passAward, CellSize);
        // Set only after the comparison above, which decides whether the award icons are filled
        // anew.
        m_Info = info;
        Refresh();
    }

    public void Btn_OnGetAwardClick()
    {
        var index = m_Info.indexId;
        // Only a finished, unclaimed star sends a request.
        if (Record.state == TaskState.Done)
            Claims.Take(this, ServerSystem.GetBoxStageStarReaward(index), "BoxStageStar", _ => BoxStageDataMgr.Instance.SetBoxStageStarRecord(index));
    }

    private void Refresh()
    {
        // Relies on the order of the states: Done and Claimed lie above Running.
        star.SetActive(Record.state > TaskState.Running);
        desText.text = LanguageMgr.Format(m_Info.AsksForKills ? KillsText : ClearText, Price.Written(m_Info.targetValue));
        // The cast avoids whole-number division: 30 of 40 fills 0.75. 50 of 40 stops at 1, while
        // the text still says 50/40.
        fillImage.fill = Math.Min(1, (float)Record.value / m_Info.targetValue);
        fillText.text = $"{Record.value}/{m_Info.targetValue}";
        (progressGo.On, finishGo.On, usedGo.On) = (Record.state == TaskState.Running, Record.state == TaskState.Done, Record.state == TaskState.Claimed);
    }
}
