namespace Tovik.Game;

/// <summary>The end of a run: how long, how many, what it brought, and what comes next.</summary>
public sealed partial class ResultDlg : UIScreen<bool>
{
    private const int Gold = (int)Enums.CurrencyType.Gold;
    private const int StageText = 9010007;
    private const int SurvivedText = 1022018;
    private const int CountSteps = 25;
    private const float CountPause = 0.03f;

    /// <summary>All that is seen only after a victory, and only after a defeat.</summary>
    public Node title_Success = null!;
    public Node title_Defaute = null!;

    public Text chapterText = null!;
    public Text maxTimeText = null!;
    public Text enemyNumText = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>Who fought, and where he fell.</summary>
    public List<Image> heroImageList = [];
    public Image stageImage = null!;

    /// <summary>How much of the stage he had behind him.</summary>
    public Image survivedFill = null!;
    public Text survivedText = null!;

    public Clip? m_successClip;
    public Clip? m_failClip;

    private CellRow itemList = null!;
    private int curChapter;

    private static StageConfig Stages => ConfigAssetsMgr.Instance._stageConfig;

    public void Btn_OnReturnClick()
    {
        if (MayLeave())
            RunGate.Instance!.Leave(title_Success.On ? PropTriggerType.Result_Success : PropTriggerType.Result_Default);
    }

    protected override void OnWake() => itemList = new(this, groupTrans);

    protected override void SetParams(bool isSuccess)
    {
        var run = GameInsideData.Instance;
        curChapter = run.GetCurChapterId;
        SoundSys.Instance?.PlayerSoundEffect(isSuccess ? m_successClip : m_failClip);
        (title_Success.On, title_Defaute.On) = (isSuccess, !isSuccess);
        ShowStage(isSuccess);
        var seconds = (int)MathF.Round(EnemySpawnerMgr.Instance.timer);
        maxTimeText.text = $"{seconds / 60:D2}:{seconds % 60:D2}";
        enemyNumText.text = "0";
        UIEffect.ShowCoin(this, enemyNumText, 0, run.KillEnemyNumber, CountSteps, CountPause);
        if (!isSuccess)
            ShowSurvived();
        if (!isSuccess)
            PlayerDataMgr.Instance.ChangeDifficult_Defealt();
        Report(isSuccess, seconds);
    }

    private void ShowStage(bool isSuccess)
    {
        var stage = Stages.GetInfo(curChapter)!;
        chapterText.text = $"{LanguageMgr.GetMessageByTextId(StageText)}{curChapter} · {LanguageMgr.GetMessageByTextId(stage.desId)}";
        stageImage.picture = PictureOf(stage);
        if (Pictures.Find($"figures/Skin_{PlayerDataMgr.Instance.CurSkinId}") is { } hero)
            foreach (var image in heroImageList)
                image.picture = hero;
    }

    private void ShowSurvived()
    {
        var waves = EnemySpawnerMgr.Instance;
        var share = Math.Min(0.999f, waves.timer / Math.Max(1, waves.GetPlayTargetTime()));
        survivedText.text = string.Format(LanguageMgr.GetMessageByTextId(SurvivedText), MathF.Floor(share * 1000) / 10);
        survivedFill.fill = 0;
        UIEffect.ShowFill(this, survivedFill, 0, share, 1, CountSteps, CountPause);
    }

    private void ShowRewards(List<PropItem> rewards)
    {
        foreach (var item in rewards)
            itemList.Add(itemGo).Get<UIAwardItem>()!.ResultInitData(item, false, "");
        itemList.Show(i => UIDynamicEffectMgr.Instance.CreateCurrencyEffect(rewards[i].itemId, itemList.Cells[i]));
    }

    /// <summary>What the stage pays, half of it after a defeat, and what lay on the field.</summary>
    private List<PropItem> Rewards(bool isSuccess)
    {
        var run = GameInsideData.Instance;
        var rewards = new List<PropItem>();
        foreach (var award in Stages.GetInfo(curChapter)!.passAward)
            if (award.number / (isSuccess ? 1 : 2) is > 0 and var number)
                rewards.Add(new() { itemId = award.itemId, number = number });
        if (run.GameGold > 0)
            rewards.Add(new() { itemId = Gold, number = run.GameGold });
        return [.. rewards.Concat(run.GetResultPropList()).GroupBy(r => r.itemId)
            .Select(same => new PropItem { itemId = same.Key, number = same.Sum(r => r.number) })];
    }

    private static Picture? PictureOf(StageInfo stage) => ConfigAssetsMgr.Instance._chapterIconConfig.GetSprite(stage.iconName);
}
