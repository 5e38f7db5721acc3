/*
 * Draws one goal from its table row and the player's record, and claims its reward. InitData may
 * be called again for another goal, so it sets each node anew. A claim marks the record and raises
 * the refresh action, through which UICollectionPanel redraws its rows.
 */
namespace Tovik.Game;

/// <summary>A goal of the equipment collection. The targets that count already are lit.</summary>
public sealed class UICollectionItem : Component
{
    private const int PiecesText = 9512021;
    private const int SlotsText = 9512022;

    public Text titleText = null!;
    public Text awardNumText = null!;
    public Node getBtnGo = null!;
    public Node usedGetGo = null!;
    public Node notReachedGo = null!;
    public Text progressText = null!;
    public Node lightLoadGo = null!;
    public List<UICollectionTarget> awardList = [];

    private int m_Index;

    public void InitData(int index)
    {
        m_Index = index;
        var (goal, record) = (ConfigAssetsMgr.Instance._collectionConfig[index], PlayerDataMgr.Instance.GetCollectionRecord(index));
        titleText.text = LanguageMgr.GetMessageByTextId(goal.NamesItems ? PiecesText : SlotsText)
            .Replace("{0}", EquipmentDataMgr.GetEquipmentTitleName(goal.quality, 0), StringComparison.Ordinal);
        awardNumText.text = "x" + Common.ConvertIntToString(goal.rewardNum);
        progressText.text = $"{record.usedList.Count}/{goal.targetList.Count}";
        usedGetGo.On = record.statue == AwardStatue.Claimed;
        getBtnGo.On = lightLoadGo.On = record.statue == AwardStatue.Claimable;
        notReachedGo.On = record.statue == AwardStatue.NotReached;
        foreach (var (i, icon) in awardList.Index())
        {
            // Icons beyond the goal's targets are hidden, which also keeps the index below in
            // range: with 4 targets, the icon at index 4 is off.
            icon.Node.On = i < goal.targetList.Count;
            if (icon.Node.On)
                icon.Show(goal, goal.targetList[i], record.usedList.Contains(goal.targetList[i]));
        }
    }

    public void Btn_OnGetRewardClick()
    {
        // The index is copied because this cell may show another goal when the reply comes.
        var index = m_Index;
        Claims.Take(this, ServerSystem.GetCollectionReward(index), "CollectionAward", mark: _ =>
        {
            // The record is marked before the refresh, or the redrawn row would offer the reward
            // again.
            PlayerDataMgr.Instance.RewardCollectionRecord(index);
            EquipmentDataMgr.Instance.OnRefreshEquipmentAction.Raise();
        }, celebrate: _ => UIDynamicEffectMgr.Instance.CreateCurrencyEffect((int)Enums.CurrencyType.Diamond, awardNumText.Node));
    }
}
