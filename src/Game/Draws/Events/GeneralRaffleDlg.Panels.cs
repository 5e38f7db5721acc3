/*
 * Builds and updates the two panels that slide over the raffle window. TaskPanelCreate and
 * ShopCreate make the items from the config of the current m_RaffleId; TaskRefresh and ShopRefresh
 * only update items that already stand, so another raffle needs the lists created again first.
 * Claims of score rewards go to the server and are booked in the data manager.
 */
namespace Tovik.Game;

// Two panels slide in: the tasks with their score, and the shop.
public sealed partial class GeneralRaffleDlg
{
    private const float Away = 1100;
    private const float SlideSeconds = 0.25f;

    public Node taskPanelGo = null!;
    public Node shopPanelGo = null!;
    public UICountingText taskScoreText = null!;
    public Image taskScoreImage = null!;
    public UIMilestones scoreItemList = null!;
    public Node groupTrans_Task = null!;
    public Template itemGo_Task = null!;
    public Node groupTrans_Shop = null!;
    public Template itemGo_Shop = null!;

    private readonly List<UIGeneralRaffleTaskItem> taskItemList = [];
    private readonly List<UIGeneralRaffleShopItem> giftItemList = [];

    public void Btn_OnOpenTaskClick() => Open(taskPanelGo);

    public void Btn_OnOpenShopClick()
    {
        Open(shopPanelGo);
        // Must come after Open, because ShopRefresh does nothing while the panel is off.
        ShopRefresh();
    }

    public void Btn_OnClosePanelClick() => taskPanelGo.On = shopPanelGo.On = false;

    private void Open(Node panel)
    {
        // Both are closed first, so at most one panel is open.
        Btn_OnClosePanelClick();
        panel.On = true;
        // A slide still running would move the panel against the new one, so it ends before the
        // start is set to 1100.
        panel.Stop();
        panel.Area!.Offset = new(Away, 0);
        panel.Motion().Real().OffsetXTo(0, SlideSeconds).Ease(Ease.OutQuad);
    }

    private void TaskPanelCreate()
    {
        taskScoreImage.picture = ItemFace.IconOf(gRaffleInfo.integralId);
        // The nodes are destroyed and the list emptied together, so that TaskRefresh doesn't reach
        // items that are gone.
        foreach (var task in taskItemList)
            task.Node.Destroy();
        taskItemList.Clear();
        foreach (var mission in Tables._GeneralRaffleTaskConfig.GetTaskMissionIdList(m_RaffleId))
        {
            taskItemList.Add(itemGo_Task.Make(groupTrans_Task).Get<UIGeneralRaffleTaskItem>()!);
            taskItemList[^1].InitData(mission, m_RaffleId, this);
        }
    }

    private void ShopCreate()
    {
        foreach (var goods in giftItemList)
            goods.Node.Destroy();
        giftItemList.Clear();
        // One item for each row of this raffle; its prices are written later, by ShopRefresh.
        foreach (var row in Tables._GeneralRaffleShopConfig.GetInfoList(m_RaffleId))
        {
            giftItemList.Add(itemGo_Shop.Make(groupTrans_Shop).Get<UIGeneralRaffleShopItem>()!);
            giftItemList[^1].InitData(row);
        }
    }

    private void ShopRefresh()
    {
        // Prices are written on what can be seen.
        if (shopPanelGo.On)
            foreach (var goods in giftItemList)
                goods.Refresh();
    }

    private void TaskRefresh()
    {
        taskScoreText.Show(m_Record.scoreNum);
        var rewards = Tables._GeneralRaffleRewardConfig.GetInfoList(m_RaffleId);
        // The milestones report only a place in the row, which the callback turns back into the
        // reward's unitId through the same list.
        scoreItemList.Show(m_Record.scoreNum, rewards.ConvertAll(reward => new Milestone(reward.targetValue, reward.awardList, Data.CheckRaffleScoreAwardState(m_RaffleId, reward.unitId))),
            place => Claim(rewards[place].unitId));
        foreach (var task in taskItemList)
            task.Refresh();
        UIGoal.Sort(taskItemList, task => task.goal);
    }

    private void Claim(int rewardId)
    {
        // The id is kept for the reply, so the claim is booked on the raffle it was made for. The
        // server is asked by round, the data manager by raffle id.
        var raffle = m_RaffleId;
        Claims.Take(this, ServerSystem.GetGeneralRaffleScoreReward(m_Record.index, rewardId), "GeneralRaffleScore", _ => Data.GetRaffleScoreReward(raffle, rewardId));
    }
}
