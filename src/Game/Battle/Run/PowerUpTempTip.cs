namespace Tovik.Game;

/// <summary>Offers more attack for this run in return for a video. The bonus grows with each time that it is taken.</summary>
public sealed class PowerUpTempTip : Component
{
    private const int StepText = 1022029;

    public Text curUpText = null!;
    public Text gradeUpText = null!;
    public Text maxText = null!;
    public Button videoButton = null!;
    public Node videoIcon = null!;

    /// <summary>A video was watched, but the server has not counted it yet: nobody has to watch another one.</summary>
    private bool isWatched;

    /// <summary>In percent: the first bonus, what each further one adds, and the most.</summary>
    private static List<int> atkUpList => ConfigAssetsMgr.Instance.GetCommonParam().AtkUp;

    public static int UpNum() => (int)Math.Clamp(atkUpList[0] + (long)PlayerDataMgr.Instance.insidePowerUpTimes * atkUpList[1], atkUpList[0], atkUpList[2]);

    public void Btn_OnVideoClick()
    {
        if (isWatched)
            Take();
        else if (!SDKControl.Instance.isPlayAd)
            WindowNodeControl.Instance?.ShowAd(AdLocation.InsidePowerUp, Take);
    }

    public void Btn_OnCloseClick() => Hide();

    protected override void OnEnable()
    {
        GameManager.Instance.SetTimeScale_Force(0);
        InitData();
    }

    private void InitData()
    {
        curUpText.text = $"+{UpNum()}%";
        gradeUpText.text = string.Format(LanguageMgr.GetMessageByTextId(StepText), atkUpList[1]);
        maxText.text = $"(MAX  {atkUpList[2]}%)";
        videoIcon.On = !isWatched;
    }

    private void Take()
    {
        isWatched = true;
        InitData();
        ServerSystem.InsidePowerUp()
            .Ask(reply =>
            {
                isWatched = false;
                PlayerDataMgr.Instance.InsidePowerUpVideo(reply.times);
                Player.Instance.InsidePowerUpTemp(UpNum() * 0.01f);
            })
            .Locking(videoButton)
            .Then(this, Hide);
    }

    private void Hide()
    {
        if (Get<DlgAction>()!.Closing)
            return;
        GameManager.Instance.SetTimeScale_Recover();
        Get<NewUITip>()!.Hide();
        GameInsideData.Instance.DequeueEvent();
    }
}
