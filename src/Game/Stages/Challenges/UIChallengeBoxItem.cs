/*
 * Derives its chest's state from the stage's challenge record, and on a click either claims the
 * reward or previews it. The click relies on the state that the last Refresh gave the chest, so
 * Refresh is also handed to the claim.
 */
namespace Tovik.Game;

/// <summary>The chest for one difficulty of a challenge.</summary>
public sealed class UIChallengeBoxItem : Component
{
    private const int RewardsText = 1014004;

    public Chest chest = null!;
    public Text difficultText = null!;

    private int m_ChapterId = 1;
    private int m_DifficulityId = 1;

    public void InitData(int stageId, int difficulty)
    {
        (m_ChapterId, m_DifficulityId) = (stageId, difficulty);
        difficultText.text = Handicaps.NameOf(difficulty);
        Refresh();
    }

    public void Refresh()
    {
        var record = PlayerDataMgr.Instance.GetChallengRecord(m_ChapterId);
        // Claimed is tested first, because the progress still covers a difficulty after its chest
        // was opened. With progressIndex 2 and nothing claimed, chests 1 and 2 are claimable and 3
        // is not reached.
        chest.Show(record.rewardList_challenge.Contains(m_DifficulityId) ? AwardStatue.Claimed
            : record.progressIndex >= m_DifficulityId ? AwardStatue.Claimable
            : AwardStatue.NotReached);
    }

    public void Btn_OnGetRewardClick()
    {
        if (chest.Statue == AwardStatue.Claimable)
            ChestClaims.OfChallenge(this, m_ChapterId, m_DifficulityId, Refresh);
        else if (chest.Statue == AwardStatue.NotReached)
            OpenShowAwardTip();
    }

    public void OpenShowAwardTip() => chest.Preview(RewardsText, ConfigAssetsMgr.Instance._stageConfig[m_ChapterId].ChallengeAward(m_DifficulityId));
}
