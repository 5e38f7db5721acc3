/*
 * Lays out the result and times its reveal. Show sets stage, times and kill count, hides the
 * return button and adds a cell per reward. After RewardsAfter a delayed call shows the cells, and
 * the last of them calls ShowReturnBtn. A run without rewards goes straight to ShowReturnBtn,
 * since no cell would call it. Both paths must end there, or the button stays hidden.
 */
namespace Tovik.Game;

// What is seen, and in which order.
public sealed partial class ResultDlg
{
    private const int StageLabel = 9010007;
    private const int SurvivedText = 1022018;
    private const int CountSteps = 25;
    private const float CountPause = 0.03f;
    private const float RewardsAfter = 0.55f;
    private const float ChestSize = 108;
    private const float Margin = 23;

    /// <summary>All that is seen only after a victory, and only after a defeat.</summary>
    public Node title_Success = null!;
    public Node title_Defaute = null!;

    public Text chapterText = null!;
    public Text maxTimeText = null!;
    public Node newRecordGo = null!;
    public Text usedRecrdText = null!;
    public Text enemyNumText = null!;
    public Group rewardGroup = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>Stands in for the rewards of a run that has brought none.</summary>
    public Node nothingGo = null!;

    /// <summary>Who fought, and where he fell.</summary>
    public List<Image> heroImageList = [];
    public Image stageImage = null!;

    /// <summary>How much of the stage he had behind him.</summary>
    public Image survivedFill = null!;
    public Text survivedText = null!;

    private CellRow itemList = null!;

    public void OnShowAwardTween() => itemList.Show(i =>
    {
        if (i == itemList.Cells.Count - 1)
            ShowReturnBtn();
    });

    public void ShowReturnBtn() => returnBtnGo.On = true;

    /// <summary>
    /// The row must exist before Show, which clears and fills it.
    /// </summary>
    protected override void OnWake() => itemList = new(this, groupTrans);

    /// <summary>
    /// Minutes are not turned into hours: 3725 seconds give 62:05.
    /// </summary>
    private static string Time(int seconds) => $"{seconds / 60:D2}:{seconds % 60:D2}";

    /// <summary>The band holds two rows; a single one stands in its middle.</summary>
    private static void Center(Grid grid, int cells)
    {
        // A single row gets half a row and half a gap more on both sides. With cells 100 high and
        // a spacing of 10 that is 23 + 55 = 78, and 78 + 100 + 78 makes the same 256 as two rows
        // with 23 + 210 + 23.
        var margin = cells > grid.columns ? Margin : Margin + (grid.cell.Y + grid.spacing.Y) / 2;
        grid.padding = new(0, margin, 0, margin);
    }

    private void Show()
    {
        (title_Success.On, title_Defaute.On, returnBtnGo.On) = (result.IsSuccess, !result.IsSuccess, false);
        ShowStage(result.Stage);
        (maxTimeText.text, usedRecrdText.text, newRecordGo.On) = (Time(result.curSeconds), Time(result.Best), result.Best < result.curSeconds);
        enemyNumText.text = "0";
        UIEffect.ShowCoin(this, enemyNumText, 0, result.kilNumber, CountSteps, CountPause);
        if (!result.IsSuccess)
            ShowSurvived();
        // Takes away the cells of an earlier show before new ones are added.
        itemList.Clear();
        foreach (var reward in result.propItemList)
            AddCell(reward);
        Center(groupTrans.Get<Grid>()!, result.propItemList.Count);
        nothingGo.On = result.propItemList.Count == 0;
        Delay.DelayInvoke(this, nothingGo.On ? ShowReturnBtn : OnShowAwardTween, RewardsAfter, false);
    }

    private void ShowStage(StageInfo stage)
    {
        var number = result.chapterType == Enums.StageType.Normal ? StageText.Number(stage) : $"{result.curChapter}";
        chapterText.text = $"{LanguageMgr.GetMessageByTextId(StageLabel)}{number} · {StageText.Name(stage)}";
        stageImage.picture = ConfigAssetsMgr.Instance._chapterIconConfig.GetSprite(stage.iconName);
        // Without a picture for the skin the images keep the one they have.
        if (Pictures.Find($"figures/Skin_{PlayerDataMgr.Instance.CurSkinId}") is { } hero)
            foreach (var image in heroImageList)
                image.picture = hero;
    }

    private void ShowSurvived()
    {
        var waves = EnemySpawnerMgr.Instance;
        // The share stops at 0.999, so a defeat never reads as 100 percent, and the divisor is at
        // least 1, so a target of 0 cannot divide by zero. A timer of 200 against 600 gives
        // 0.3333, which is cut to 33.3 below.
        var share = Math.Min(0.999f, waves.timer / Math.Max(1, waves.GetPlayTargetTime()));
        survivedText.text = StageText.Format(SurvivedText, MathF.Floor(share * 1000) / 10);
        survivedFill.fill = 0;
        UIEffect.ShowFill(this, survivedFill, 0, share, 1, CountSteps, CountPause);
    }

    private void AddCell(Reward reward)
    {
        var cell = itemList.Add(itemGo).Get<UIAwardItem>()!;
        cell.ResultInitData(reward.Item, reward.IsPassAward, reward.CountText);
        // Time boxes get another icon at ChestSize, set after ResultInitData has filled the cell.
        if (Items.KindOf(reward.ItemId) == ItemKind.TimeBox)
            cell.SetIconDelta(SpriteResoursControl.Instance.GetForwardBoxIcon(reward.ItemId), new(ChestSize));
    }
}
