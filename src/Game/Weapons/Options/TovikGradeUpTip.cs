/*
 * Shows a pair of options side by side and raises the first one's weapon by diamonds or video.
 * SetParams fills the weapon and price that both buttons read, so it must run before a click. Both
 * ways of paying end in GradeUp, which applies the choice and closes through HideTip, as the close
 * button does.
 */
namespace Tovik.Game;

/// <summary>Offers one more level of a weapon for diamonds or a video. The level-up has left the run standing; every way out lets it go on.</summary>
public sealed class TovikGradeUpTip : UIScreen<List<TovikOptionStr>>
{
    private const int WaitingSeconds = 5;

    public TovikOptionsItem leftItem = null!;
    public TovikOptionsItem rightItem = null!;
    public Text diamondText = null!;
    public Text totalDiamondText = null!;
    public Button videoButton = null!;

    private CurrencyMgr wallet = null!;
    private int weapon;
    private int diamond;

    private bool IsOpen => Running && !Get<DlgAction>()!.Closing;
    private int Diamonds => wallet.GetCurrencyByType(Enums.CurrencyType.Diamond);

    public void Btn_OnCloseClick() => HideTip();

    public void Btn_OnVideoClick()
    {
        // Copied because the answer comes later, when SetParams may have put another weapon into
        // the field.
        var type = weapon;
        WindowNodeControl.Instance?.ShowAd(AdLocation.TovikGradeUp, () => GradeUp(type));
    }

    public void Btn_OnBuyClick()
    {
        if (Diamonds < diamond)
        {
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, nameof(UITipId.TovikGradeUp));
            return;
        }
        var type = weapon;
        WaitingTip.ShowFor(WaitingSeconds);
        ServerSystem.InsideGradeUp(diamond, GameInsideData.Instance.TovikGradeUpTimes)
            .Tagged(nameof(TovikGradeUpTip))
            .Ask(() => GradeUp(type))
            .Locking(videoButton)
            .Finally(WaitingTip.Close);
    }

    protected override void OnEnable()
    {
        // Kept in a field so that OnDisable unsubscribes from the very object subscribed to here.
        wallet = CurrencyMgr.Instance;
        wallet.OnRefreshCurrencyAction += ShowDiamonds;
    }

    protected override void OnDisable() => wallet.OnRefreshCurrencyAction -= ShowDiamonds;

    protected override void SetParams(List<TovikOptionStr> rosList)
    {
        (weapon, diamond) = (rosList[0].type, ConfigAssetsMgr.Instance.GetCommonParam().ExtraSkillCost);
        leftItem.InitData(rosList[0], null, false);
        rightItem.InitData(rosList[1], null, true);
        // Must follow InitData, which lights this badge for an option at level 1.
        leftItem.newGo.On = false;
        diamondText.Write(diamond);
        ShowDiamonds();
        TAStatisticsControl.Instance.DoStatistics_ADShow(nameof(AdLocation.TovikGradeUp), nameof(AdLocation.TovikGradeUp));
    }

    private void ShowDiamonds() => totalDiamondText.text = Common.ConvertIntToString(Diamonds);

    /// <summary>What is paid for is given, also when the offer has closed meanwhile.</summary>
    private void GradeUp(int type)
    {
        // Gives up only if the play window isn't running and the offer isn't open either; one of
        // them is enough.
        if (PlayWindow.Instance is not { Running: true } && !IsOpen)
            return;
        var (options, run) = (TovikOptionsMgr.Instance, GameInsideData.Instance);
        options.ChooseTovikOption(type);
        run.AddSkill(Player.Instance.curLevel, (int)MathF.Round(EnemySpawnerMgr.Instance.timer), type.ToString());
        // CheckTovikGradeUp stops offering once this reaches 3.
        run.TovikGradeUpTimes++;
        HideTip();
        run.KeepRun();
        Player.Instance.CelebrateOption(options.IsInLastForm(type));
    }

    private void HideTip()
    {
        // A late payment may arrive after closing; without this check it would resume a game that
        // the next level-up has paused.
        if (!IsOpen)
            return;
        GameManager.Instance.SetTimeScale_Recover();
        GameManager.Instance.ContinueGame();
        Hide();
    }
}
