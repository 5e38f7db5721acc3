/*
 * Fills one level's row with its normal talents and its special one, and greys the level's badge
 * while the player's level is too low. UITalentPage makes the row and calls InitData once, then
 * RefreshRedPoint when the markers change.
 */
namespace Tovik.Game;

/// <summary>The talents of one level.</summary>
public sealed class UITalentItem : Component
{
    /// <summary>From left to right.</summary>
    public List<UITalentButton> talentList = [];
    public UITalentButton talent_2 = null!;
    public Image levelGo = null!;
    public Text levelText = null!;

    /// <summary>Stands where a chapter of the journey begins.</summary>
    public Image landmark = null!;

    private int levelId;

    public void InitData(int index)
    {
        levelId = index;
        Node.Name = $"Level_{index}";
        levelText.Write(index);
        landmark.picture = UITalentJourney.LandmarkAt(index);
        landmark.Node.On = landmark.picture != null;

        var config = ConfigAssetsMgr.Instance._talentConfig;
        var normal = config.GetInfo(TalentInfo.Normal, index);
        // The path winds: with three buttons, level 2 fills places 0, 1, 2 and level 3 fills 2, 1,
        // 0.
        var runsRight = index % 2 == 0;
        // Needs at least two buttons, evenly spaced, as one distance serves them all.
        var pace = talentList[1].Node.Area!.Offset.X - talentList[0].Node.Area!.Offset.X;
        for (var i = 0; i < talentList.Count; i++)
        {
            var button = talentList[runsRight ? i : talentList.Count - 1 - i];
            // A level with too few normal talents leaves all these places empty. The first talent
            // gets 0, as its path comes from below; running right, the one before stands to the
            // left, hence the minus.
            button.InitData(normal.Count < talentList.Count ? null : normal[i], i == 0 ? 0 : runsRight ? -pace : pace);
        }
        talent_2.InitData(config.GetInfo(TalentInfo.Special, index).FirstOrDefault(), 0);
    }

    public void Refresh() => levelGo.grey = PlayerDataMgr.Instance.curRoleLevel < levelId;

    public void RefreshRedPoint()
    {
        Refresh();
        foreach (var button in talentList)
            button.RedPointRefresh();
        talent_2.RedPointRefresh();
    }

    /// <summary>
    /// The page refreshes only rows that are running, so a row coming back into view catches up
    /// here.
    /// </summary>
    protected override void OnEnable() => Refresh();
}
