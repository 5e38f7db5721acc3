/*
 * Draws one day of the sign-in and claims its award. InitData comes first, since it keeps the
 * dialog that Stamp closes at the end. Refresh works the whole cell out anew from the config row
 * of dayNum and the state that TaskDataMgr reports. A tap sends the claim through Claims.Take;
 * once won, Stamp redraws the cell, plays the stamp and hands the prizes to Claims.Celebrate.
 */
namespace Tovik.Game;

/// <summary>A day of the sign-in: stamped, today's, or still to come.</summary>
public sealed class UISignInItem : Component
{
    private const int DayText = 9640001;
    private const int MultiplierPrivilege = 7;
    private const float StampTime = 0.22f;
    private const float Admired = 0.45f;

    public int dayNum = 1;
    public Text dayNumText = null!;
    public Node lightingGo = null!;
    public Node getGo = null!;

    /// <summary>What pales behind the stamp.</summary>
    public Node fadeGo = null!;

    /// <summary>Today's button, beside which the number has a place of its own.</summary>
    public Node claimGo = null!;
    public Text? todayText;
    public Image iconImage = null!;
    public Text numberText = null!;

    /// <summary>The last day names its prize.</summary>
    public Text? nameText;

    public Node mulGo = null!;
    public Text mulText = null!;

    private SignInDlg? m_Dlg;

    private static TaskDataMgr Tasks => TaskDataMgr.Instance;

    public void InitData(SignInDlg dlg)
    {
        m_Dlg = dlg;
        Refresh();
    }

    public void Refresh()
    {
        // Only the first award of the day is drawn, so the list must not be empty.
        var award = ConfigAssetsMgr.Instance._signInConfig[dayNum].awardList[0];
        dayNumText.text = LanguageMgr.Format(DayText, dayNum);
        iconImage.picture = ItemFace.IconOf(award.itemId);
        numberText.text = "x" + Common.ConvertIntToString(award.number);
        nameText?.Show(ConfigAssetsMgr.Instance._itemConfig[award.itemId].nameId);
        // Without the privilege the value is 0, and the multiplier stays hidden even on a day that
        // can be claimed.
        var (state, times) = (Tasks.IsCheckDayState(dayNum), VipDataMgr.Instance.GetVIPAddValue(MultiplierPrivilege));
        lightingGo.On = claimGo.On = Get<Button>()!.usable = state == TaskState.Done;
        getGo.On = fadeGo.On = state == TaskState.Claimed;
        todayText?.text = numberText.text;
        // A cell with todayText shows the number there while the award waits, so this one hides; a
        // cell without it keeps this one in every state.
        numberText.Node.On = todayText == null || state != TaskState.Done;
        (mulGo.On, mulText.text) = (times > 0 && state == TaskState.Done, $"X{times}");
    }

    public void Btn_OnGetClick()
    {
        var state = Tasks.IsCheckDayState(dayNum);
        if (state != TaskState.Done)
        {
            Debugger.Log(state == TaskState.Claimed ? "已领" : "未完成");
            return;
        }
        Claims.Take(this, ServerSystem.SignInGetReward(), "SignIn", _ =>
        {
            Tasks.SignInSuccess();
            TAStatisticsControl.Instance.DoStatistics_GetSignInAward($"{dayNum}");
        }, celebrate: won => Claims.Present(this, won, Stamp(won)));
    }

    /// <summary>The stamp comes down first; then the prize is shown, whose tip moves the popups on.</summary>
    private IEnumerator<Wait> Stamp(List<PropItem> won)
    {
        // Refresh turns getGo on, so it has to run before the stamp shrinks from 2.6 to 1.
        Refresh();
        getGo.Scale = new(2.6f);
        yield return Wait.Until(getGo.Motion().Real().ScaleTo(1, StampTime).Ease(Ease.InQuad));
        SoundSys.Instance?.PlaySoundByType(SoundType.Stamp);
        yield return Wait.Real(Admired);
        m_Dlg!.Close();
        Claims.Celebrate(won);
    }
}
