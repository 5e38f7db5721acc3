namespace Tovik.Game;

/// <summary>What every result shows: victory or defeat, how long, how many, and the state of its report.</summary>
public sealed class RunSummary : Component
{
    private const int HomeText = 9513001;
    private const int AgainText = 9513002;
    private const int StageLabel = 9010007;
    private const int SurvivedText = 1022018;
    private const int CountSteps = 25;
    private const float CountPause = 0.03f;

    /// <summary>An answer that comes at once needs no word about the wait for it, which would only flash.</summary>
    private const float ReportPatience = 0.4f;

    /// <summary>All that is seen only after a victory, and only after a defeat.</summary>
    public Node title_Success = null!;
    public Node title_Defaute = null!;

    public Text chapterText = null!;
    public Text maxTimeText = null!;
    public Node newRecordGo = null!;
    public Node bestGo = null!;
    public Text usedRecrdText = null!;
    public Text enemyNumText = null!;

    /// <summary>Who fought, and where he fell.</summary>
    public List<Image> heroImageList = [];
    public Image stageImage = null!;

    /// <summary>How much of the stage he had behind him.</summary>
    public Image survivedFill = null!;
    public Text survivedText = null!;

    public Node returnBtnGo = null!;
    public Text returnText = null!;

    /// <summary>Says why what he has won is not his yet.</summary>
    public Text reportText = null!;

    private Tween noteComes;

    public void Show(RunResult result)
    {
        (title_Success.On, title_Defaute.On, returnBtnGo.On) = (result.IsSuccess, !result.IsSuccess, false);
        ShowStage(result);
        (maxTimeText.text, usedRecrdText.text) = (Time(result.curSeconds), Time(result.Best));
        // The first run on a stage has nothing to be compared with.
        (bestGo.On, newRecordGo.On) = (result.Best > 0, result.Best > 0 && result.Best < result.curSeconds);
        enemyNumText.text = "0";
        UIEffect.ShowCoin(this, enemyNumText, 0, result.Counted, CountSteps, CountPause);
        if (!result.IsSuccess)
            ShowSurvived();
    }

    public void Show(RunReport report)
    {
        reportText.text = report.Note;
        noteComes.Stop();
        if (!(reportText.Node.On = report.resultState != ReportState.Sent || report.clickNum > 0))
            noteComes = Node.Motion().Real().Wait(ReportPatience).Then(() => reportText.Node.On = true);
        returnText.text = LanguageMgr.GetMessageByTextId(report.OffersRetry ? AgainText : HomeText);
    }

    private static string Time(int seconds) => $"{seconds / 60:D2}:{seconds % 60:D2}";

    private void ShowStage(RunResult result)
    {
        if (result.chapterType == Enums.StageType.SeasonRank)
            chapterText.text = StageText.Name(result.Stage);
        else
            ShowNumber(result);
        stageImage.picture = ConfigAssetsMgr.Instance._chapterIconConfig.GetSprite(result.Stage.iconName);
        if (Pictures.Find($"figures/Skin_{PlayerDataMgr.Instance.CurSkinId}") is { } hero)
            foreach (var image in heroImageList)
                image.picture = hero;
    }

    private void ShowNumber(RunResult result)
    {
        var stage = result.Stage;
        var number = result.chapterType == Enums.StageType.Normal || result.IsChallenge ? StageText.Number(stage) : $"{result.curChapter}";
        chapterText.text = $"{LanguageMgr.GetMessageByTextId(StageLabel)}{number} · {StageText.Name(stage)}";
    }

    private void ShowSurvived()
    {
        var waves = EnemySpawnerMgr.Instance;
        var share = Math.Min(0.999f, waves.timer / Math.Max(1, waves.GetPlayTargetTime()));
        survivedText.text = LanguageMgr.Format(SurvivedText, (MathF.Round(share * 1000) / 10).ToString("F1", LanguageMgr.Numbers));
        survivedFill.fill = 0;
        UIEffect.ShowFill(this, survivedFill, 0, share, 1, CountSteps, CountPause);
    }
}
