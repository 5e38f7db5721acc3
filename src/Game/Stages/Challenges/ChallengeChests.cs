namespace Tovik.Game;

/// <summary>The three chests of a challenge, on the bar of its progress.</summary>
public sealed class ChallengeChests : Component
{
    public List<UIChallengeBoxItem> boxList = [];
    public Image fillImage = null!;

    public void Show(int stageId)
    {
        for (var i = 0; i < boxList.Count; i++)
            boxList[i].InitData(stageId, i + 1);
        fillImage.fill = Math.Max(0, PlayerDataMgr.Instance.GetChallengRecord(stageId).progressIndex - 1) / (StageInfo.ChallengeLevels - 1f);
    }
}
