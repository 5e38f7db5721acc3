/*
 * Shows one day reward and its state. Init keeps the entry that GetBtn reads later, so a changed
 * state has to come in through Init again.
 */
namespace Tovik.Game;

/// <summary>A reward on the way, for so many days with a box.</summary>
public sealed class SliderRewardItem : Component
{
    private const int DaysText = 9636052;

    public UIAwardItem cell = null!;
    public Text daysText = null!;

    /// <summary>It can be claimed; it was.</summary>
    public Node ok = null!;
    public Node already = null!;

    private int id;
    private PickupEntry data = new(0, 0, 0, 0);

    public void Init(int index, PickupEntry reward)
    {
        (id, data) = (index, reward);
        cell.InitData(new() { itemId = reward.id, number = reward.num });
        daysText.text = LanguageMgr.Format(DaysText, reward.value);
        (ok.On, already.On) = (reward.state == TaskState.Done, reward.state == TaskState.Claimed);
    }

    public void GetBtn()
    {
        // Short of Done, be it too early or already claimed, a tap only describes the item and
        // asks the server nothing.
        if (data.state != TaskState.Done)
            cell.ShowItemDes();
        else
            Claims.Take(this, ServerSystem.GetEveryDayBoxData(1, data.value), "SurpriseEveryDayBox", reply =>
            {
                // Take raises OnBoxChange, by which an enabled SurpriseBoxDlg runs Init here with
                // the new state.
                SurpriseBoxDataMgr.Instance.Take(reply);
                TAStatisticsControl.Instance.DoStatistics_GetActivityBoxReward($"{id}");
            });
    }
}
