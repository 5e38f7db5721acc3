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

    /// <summary>In percent: where it begins, what each time adds, and the most.</summary>
    private static List<int> atkUpList => ConfigAssetsMgr.Instance.GetCommonParam().AtkUp;

    /// <param name="more">So many times more than he has taken it.</param>
    public static int UpNum(int more = 0) =>
        (int)Math.Clamp(atkUpList[0] + ((long)PlayerDataMgr.Instance.insidePowerUpTimes + more) * atkUpList[1], atkUpList[0], atkUpList[2]);

    public void Btn_OnVideoClick()
    {
        if (!SDKControl.Instance.isPlayAd)
            WindowNodeControl.Instance?.AskAfterVideo(AdLocation.InsidePowerUp, Take, () => PlayerDataMgr.Instance.insidePowerUpTimes);
    }

    public void Btn_OnCloseClick() => Hide();

    protected override void OnEnable()
    {
        GameManager.Instance.SetTimeScale_Force(0);
        InitData();
    }

    private void InitData()
    {
        curUpText.text = $"+{UpNum(1)}%";
        gradeUpText.text = LanguageMgr.Format(StepText, atkUpList[1]);
        maxText.text = $"(MAX  {atkUpList[2]}%)";
        videoIcon.On = WindowNodeControl.Instance?.IsVideoOwed(AdLocation.InsidePowerUp) != true;
    }

    private Request Take()
    {
        InitData();
        return ServerSystem.InsidePowerUp(PlayerDataMgr.Instance.insidePowerUpTimes)
            .Ask(reply =>
            {
                PlayerDataMgr.Instance.InsidePowerUpVideo(reply.times);
                PowerUp();
            })
            .Locking(videoButton)
            .Then(this, Hide)
            .Else(_ =>
            {
                // Only its answer was lost.
                if (WindowNodeControl.Instance?.IsVideoOwed(AdLocation.InsidePowerUp) != false)
                    return;
                PowerUp();
                if (Running)
                    Hide();
            });
    }

    private static void PowerUp() => Player.Instance.InsidePowerUpTemp(UpNum() * 0.01f);

    private void Hide()
    {
        if (Get<DlgAction>()!.Closing)
            return;
        GameManager.Instance.SetTimeScale_Recover();
        Get<NewUITip>()!.Hide();
        GameInsideData.Instance.DequeueEvent();
    }
}
