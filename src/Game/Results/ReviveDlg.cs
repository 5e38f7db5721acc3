namespace Tovik.Game;

/// <summary>Offers the fallen hero another life: half of it for a video, all of it for revival stones.</summary>
public sealed class ReviveDlg : Component
{
    private const Enums.CurrencyType Stone = Enums.CurrencyType.ReviveStone;
    private const float CountFrom = 10;

    public Text countDownText = null!;
    public Image countDownFill = null!;
    public Node videoBtnGo = null!;
    public Node freeAdCtrlGo = null!;
    public Text reviveText = null!;
    public Image iconImage = null!;

    /// <summary>The three ways. None is open while the stones are being paid.</summary>
    public List<Button> buttonList = [];

    private int reviveCoinNum = 1;
    private int heldAtOffer;
    private float timeCount;
    private int shownCount;

    /// <summary>Changes when an offer ends, so that nothing that was begun for it acts on a later one.</summary>
    private int offer;

    private static int Held => CurrencyMgr.Instance.GetCurrencyByType(Stone);

    public void Btn_OnReviveAdClick()
    {
        var asked = offer;
        WindowNodeControl.Instance!.ShowAd(AdLocation.Revive, () => Revive(asked, 50));
    }

    public void Btn_OnReviveCoinClick()
    {
        if (heldAtOffer < reviveCoinNum)
        {
            Debugger.Log("复活币不足。。。");
            return;
        }
        var (asked, price, left) = (offer, reviveCoinNum, heldAtOffer - reviveCoinNum);
        // After a lost answer a new login may have taken the stones off already.
        var request = ServerSystem.SpendPropItem((int)Stone, price)
            .Ask(() => CurrencyMgr.Instance.SpendCurrency(Stone, Math.Clamp(Held - left, 0, price), "Revive_ReviveStone"))
            .Then(this, () => Revive(asked, 100));
        // Nor may the offer of a card be opened: it would stop the fight again when it closes over a hero who stands by then.
        foreach (var button in buttonList.Append(freeAdCtrlGo.Find<Button>()!))
            request.Locking(button);
    }

    public void Btn_OnCloseClik()
    {
        GameManager.Instance.SetTimeScale_Force(1);
        Close();
        Player.Instance.Die();
    }

    public void Revive(int hpPercent)
    {
        GameManager.Instance.SetTimeScale_Recover();
        GameManager.Instance.ContinueGame();
        Player.Instance.NormalRevive(hpPercent);
        Close();
    }

    protected override void OnWake() => iconImage.picture = ItemFace.IconOf((int)Stone);

    protected override void OnEnable()
    {
        GameManager.Instance.PauseGame();
        GameManager.Instance.SetTimeScale_Force(0);
        videoBtnGo.On = freeAdCtrlGo.On = GameInsideData.Instance.GetCurStageType == Enums.StageType.Normal && !CommonParam.isOpenPlatformMode;
        (reviveCoinNum, heldAtOffer) = (Player.Instance.GetNormalReviveNum + 1, Held);
        reviveText.text = Common.CurrencyShow(heldAtOffer, reviveCoinNum);
        (timeCount, shownCount) = (CountFrom, -1);
        ShowCount();
        if (videoBtnGo.On)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.Revive);
    }

    protected override void OnDisable() => offer++;

    /// <summary>At 0 the count only stops: the choice stays the player's.</summary>
    protected override void OnFrame()
    {
        if (timeCount <= 0 || SDKControl.Instance.isPlayAd)
            return;
        timeCount = Math.Max(0, timeCount - RealTime.Delta);
        ShowCount();
    }

    private void Revive(int asked, int hpPercent)
    {
        if (asked == offer)
            Revive(hpPercent);
    }

    private void Close()
    {
        offer++;
        UIMgr.Instance.HideDlg(UIDlgId.Revive);
    }

    private void ShowCount()
    {
        countDownFill.fill = timeCount / CountFrom;
        var count = (int)MathF.Round(timeCount);
        if (count == shownCount)
            return;
        countDownText.text = $"{shownCount = count}";
        countDownText.Node.Motion().Real().ScaleTo(1.25f, 0.06f).ScaleTo(1, 0.2f);
    }
}
