/*
 * Shows the next step of one mission and claims its reward. InitData binds the cell to mission,
 * raffle and dialog. Refresh then lets the UIGoal choose the step and keeps it in current, which
 * Claim sends when the goal calls back, so Refresh has to run before a claim.
 */
namespace Tovik.Game;

/// <summary>A mission of an event raffle: its next step, which also raises the score.</summary>
public sealed class UIGeneralRaffleTaskItem : Component
{
    public UIGoal goal = null!;
    public Image scoreImage = null!;
    public Text scoreText = null!;
    public List<MissionPicture> kindList = [];

    private int m_MissionId;
    private int curRaffleId;
    private GoalStep current;
    private GeneralRaffleDlg m_Panel = null!;

    private static GeneralRaffleDataMgr Data => GeneralRaffleDataMgr.Instance;
    private static GeneralRaffleTaskConfig Table => ConfigAssetsMgr.Instance._GeneralRaffleTaskConfig;

    public void InitData(int missionId, int raffleId, GeneralRaffleDlg _panel)
    {
        (m_MissionId, curRaffleId, m_Panel) = (missionId, raffleId, _panel);
        goal.kindImage.picture = kindList.Find(kind => kind.mission == missionId)?.picture;
        // Assigned rather than added, so a cell that is set up again still claims once.
        goal.OnClaimAction = Claim;
    }

    public void Refresh()
    {
        var record = Data.GetRaffleTaskRecord(curRaffleId, m_MissionId)!;
        var steps = Table.GetInfoList(curRaffleId, m_MissionId);
        current = goal.ShowNext(steps.ConvertAll(step => new GoalStep(step.unitId, step.desId, step.targetValue, step.award)), record.curValue, record.pickedList.Contains);
        // The goal's steps are built without the score, so the row is found again by the id of the
        // chosen step, which must be among those just passed in.
        var row = steps.Find(step => step.unitId == current.Id)!;
        scoreImage.picture = ItemFace.IconOf(row.integralId);
        scoreText.text = $"+{row.integralNum}";
    }

    private void Claim()
    {
        // Copied before the request, since a Refresh may move current to another step before the
        // answer comes.
        var (raffle, mission, step) = (curRaffleId, m_MissionId, current.Id);
        Claims.Take(m_Panel, ServerSystem.GetGeneralRaffleTaskReward(Data.GetGeneralRaffleRecord(raffle)!.index, mission, step), $"Task_GeneralRaffle_{raffle}",
            _ => Data.GetRaffleTaskReward(raffle, mission, step));
    }

    /// <summary>What a mission is shown by.</summary>
    public sealed class MissionPicture
    {
        public int mission;
        public Picture picture = null!;
    }
}
