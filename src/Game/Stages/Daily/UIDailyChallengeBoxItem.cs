/*
 * Ties one chest to a reward of the day's stage, found by its position in that stage's reward
 * list. InitData must run first, as Refresh and the click both use the reward it finds. A position
 * past the end of the list leaves no reward, and clicks then do nothing.
 */
namespace Tovik.Game;

/// <summary>A box of today's challenge.</summary>
public sealed class UIDailyChallengeBoxItem : Component
{
    [Series(3)] private const int FirstTitleText = 2011103;

    public Chest chest = null!;
    public Text goalText = null!;

    private int boxId;
    private StageRewardInfo? info;

    /// <param name="id">Its place among today's boxes, from 0.</param>
    public void InitData(int id)
    {
        (boxId, info) = (id, ConfigAssetsMgr.Instance._dailyStageRewardConfig.GetInfoList(PlayerDataMgr.Instance.m_DailyData.id).ElementAtOrDefault(id));
        goalText.Show(FirstTitleText + id);
        Refresh();
    }

    public void Refresh() => chest.Show(PlayerDataMgr.Instance.GetDailyChallengeRewardState(info?.indexId ?? 0) switch
    {
        DailyBoxState.Claimed => AwardStatue.Claimed,
        DailyBoxState.Claimable => AwardStatue.Claimable,
        _ => AwardStatue.NotReached,
    });

    public void Btn_OnOpenClick()
    {
        if (info == null)
            return;
        // Goes by what the chest last showed; Refresh is handed on so that the chest can be
        // redrawn.
        if (chest.Statue == AwardStatue.Claimable)
            ChestClaims.OfDay(this, info.indexId, Refresh);
        else
            chest.Preview(FirstTitleText + boxId, info.passAward);
    }
}
