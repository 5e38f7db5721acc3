/*
 * Draws a stage's challenge from the player's record and starts its next difficulty through
 * RunGate. SetInfo only stores which stage is meant, so it has to come before InitData, which
 * fills in the texts, the handicaps and the chests.
 */
namespace Tovik.Game;

/// <summary>The challenge of one stage: its next difficulty, the handicaps in force and its three chests.</summary>
public sealed class UIChallengeItem : Component
{
    public Image iconImage = null!;
    public Text chapterText = null!;
    public Text difficultText = null!;

    /// <summary>Of each difficulty's name.</summary>
    public List<Color> difficultColors = [];
    public List<UIDebuffItem> entryList = [];
    public ChallengeChests chests = null!;

    private int m_ChapterId = 1;
    /// <summary>
    /// The number shown in the title, separate from the stage's id.
    /// </summary>
    private int indexId = 1;

    public bool IsWon => PlayerDataMgr.Instance.IsChallengeFinished(m_ChapterId);

    public void SetInfo(int stageId, int index) => (m_ChapterId, indexId) = (stageId, index);

    public void InitData()
    {
        var tables = ConfigAssetsMgr.Instance;
        // With one difficulty passed this is 2; once all are passed it stays at the last.
        var (stage, difficulty) = (tables._stageConfig[m_ChapterId], Handicaps.NextDifficulty(m_ChapterId));
        iconImage.picture = tables._chapterIconConfig.GetSprite(stage.challengeIconName);
        chapterText.text = StageText.Numbered(indexId, stage);
        (difficultText.text, difficultText.color) = (Handicaps.NameOf(difficulty), difficultColors[difficulty - 1]);
        // The condition also assigns: it switches each line's node on or off, and only those
        // switched on get a text.
        for (var line = 0; line < entryList.Count; line++)
            if (entryList[line].Node.On = Handicaps.IsInForce(line, difficulty))
                entryList[line].ShowText(Handicaps.TextOf(stage, line, difficulty));
        chests.Show(m_ChapterId);
    }

    public void Btn_OnStartGameClick()
    {
        // Both are fixed at the click, so a later SetInfo can't change which run the callback
        // starts. The difficulty's number serves as the stage type.
        var (stage, type) = (m_ChapterId, (Enums.StageType)Handicaps.NextDifficulty(m_ChapterId));
        RunGate.Instance!.Enter(() =>
        {
            GameInsideData.Instance.InitData(stage, type);
            WindowNodeControl.Instance!.StartGame(RunInfo.Challenge);
        });
    }
}
