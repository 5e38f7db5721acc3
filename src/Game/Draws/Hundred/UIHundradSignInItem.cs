/*
 * Shows one calendar day as claimed, claimable or still to come, and claims it on a click. The
 * dialog calls InitData again whenever it redraws the calendar, so the cell keeps only its row and
 * the dialog, which it asks to refresh after a claim.
 */
namespace Tovik.Game;

/// <summary>A day of the hundred draw's calendar. Each seventh is golden.</summary>
public sealed class UIHundradSignInItem : Component
{
    private const int DayText = 9640001;
    private const int Week = 7;

    public Text dayNumText = null!;

    /// <summary>It can be claimed now.</summary>
    public Node lightingGo = null!;
    public Node getGo = null!;

    /// <summary>Still to come.</summary>
    public Node maskGo = null!;
    public Text numText = null!;
    public Image loadSp = null!;
    public Picture normalSp = null!;
    public Picture sevenSp = null!;

    private HundredRewardInfo m_Info = new();
    private HundredRaffleDlg m_Dlg = null!;

    private static HundredRaffleDataMgr Data => HundredRaffleDataMgr.Instance;

    public void InitData(HundredRewardInfo day, HundredRaffleDlg dlg)
    {
        (m_Info, m_Dlg) = (day, dlg);
        dayNumText.text = LanguageMgr.Format(DayText, day.value);
        numText.text = $"x{day.awardList[0].number}";
        loadSp.picture = day.index % Week == 0 ? sevenSp : normalSp;
        // Days are claimed in order. After day 4, with today's claim still open, day 5 glows and
        // can be clicked, days 1 to 4 count as claimed and day 6 onward is masked; once day 5 is
        // claimed, nothing glows.
        lightingGo.On = Get<Button>()!.usable = Data.CanSignIn(day.value);
        getGo.On = day.value <= Data.m_Record.signInDay;
        maskGo.On = !lightingGo.On && !getGo.On;
    }

    public void Btn_OnGetClick()
    {
        var day = m_Info.value;
        // Asked again at the click, as the button only shows the state of the last InitData.
        if (Data.CanSignIn(day))
            Claims.Take(m_Dlg, ServerSystem.HundredSignInReward(day), "HundrendSignIn", _ => Data.GetSignInReward(day), m_Dlg.Refresh);
    }
}
