namespace Tovik.Game;

// The button that speeds the run up.
public sealed partial class PlayWindow
{
    private const int SpeedPrivilege = 12;

    public Node addSpeedBtnGo = null!;

    /// <summary>What the button shows at normal speed and at the fast one.</summary>
    public Node speedGo_1 = null!;
    public Node speedGo_2 = null!;
    public Text fastText = null!;

    private bool isFreeAs;
    private bool isOpenSpeedUp;

    /// <summary>Learns whether the player may change the speed. The button comes with the cards.</summary>
    public void RefreshSpeedText()
    {
        isFreeAs = run.GetIsAddSpeed || VipDataMgr.Instance.GetVIPAddValue(SpeedPrivilege) > 0 ||
            ShopDataMgr.Instance.IsActiveMothyCardSkill(MonthInfo.SpeedPerk);
        // Without the right to it the button leads to the card that brings it.
        addSpeedBtnGo.On = PlayerDataMgr.Instance.curChapterId > GameParam.UnLockChapter_MonthCard;
    }

    public void Btn_OnSpeedChangeClick()
    {
        // Whoever holds the clock, or is about to stop it, lets it go himself.
        if (!IsFieldMoving)
            return;
        RefreshSpeedText();
        // Who has lost the right to it in this run can still slow down.
        if (!isFreeAs && !isOpenSpeedUp)
        {
            UIMgr.Instance.ShowTip(UITipId.HighMonthCard, "true,addSpeed");
            return;
        }
        ShowSpeed(!isOpenSpeedUp);
        GameManager.Instance.SetTimeScale_Init(isOpenSpeedUp ? ConfigAssetsMgr.Instance.GetCommonParam().accelerateTimes : 1);
    }

    private void InitSpeed()
    {
        fastText.text = FormattableString.Invariant($"x{ConfigAssetsMgr.Instance.GetCommonParam().accelerateTimes}");
        ShowSpeed(false);
        RefreshSpeedText();
    }

    private void ShowSpeed(bool isFast)
    {
        isOpenSpeedUp = isFast;
        (speedGo_1.On, speedGo_2.On) = (!isFast, isFast);
    }
}
