/*
 * Draws one page of the bank at a time and claims what is due on it. SelectPage sets curPageId,
 * and Refresh redraws tabs, countdown, safes, days and the claim button from InvestDataMgr. The
 * same Refresh runs on that manager's event, on a change of language and when the countdown ends.
 * The plans themselves stay in the manager; the dialog holds only the page, its day rows and the
 * flag for a claim under way.
 */
namespace Tovik.Game;

/// <summary>The bank: three safes on each page, and below each its drawers, one for every day.</summary>
public sealed class InvestBankDlg : Component
{
    private const int DiamondsText = 7210004;
    private const int MoneyText = 7210019;
    private const int ClaimText = 9620066;

    public List<UIInvestPageItem> pageList = [];
    public List<UIInvestBuyItem> buyList = [];
    public Template daysItemGo = null!;
    public Node groupTrans = null!;

    /// <summary>For how long this page still sells.</summary>
    public UICountdown cdText = null!;

    /// <summary>The banker speaks while there is nothing to claim, but something to come.</summary>
    public Text showText = null!;
    public Node speechGo = null!;
    public Node claimBtnGo = null!;
    public Text claimText = null!;

    private readonly List<UIInvestDaysItem> daysList = [];
    private int curPageId = 1;
    private bool isTaking;

    private static InvestDataMgr Data => InvestDataMgr.Instance;

    private static InvestConfig Plans => ConfigAssetsMgr.Instance._InvestConfig;

    public void SelectPage(int pageId)
    {
        curPageId = pageId;
        Refresh();
    }

    public void Btn_OnCloseClick()
    {
        Get<NewUIDlg>()!.Hide();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    /// <summary>Everything that is due on this page.</summary>
    public void Btn_OnClaimClick()
    {
        if (isTaking)
            return;
        isTaking = true;
        // Page and day are fixed at the press, so that the request and what is booked for it agree
        // even if the page changes or a new day comes before the reply.
        var (page, due) = (curPageId, Data.GetDueDay(curPageId));
        // One claim for each bought plan that is behind: claimed up to day 3 with day 5 due, it
        // sends 5, and booking that covers days 4 and 5.
        var claims = Enumerable.Range(1, InvestInfo.Blocks).Where(plan => Data.GetInvestItemData(page, plan) is { isBuy: true } own && own.days < due)
            .Select(plan => new Claim(ServerSystem.GetInvestBankReward(due, page, plan), () => Data.GetInvestBlockAward(page, plan, due)));
        Claims.TakeAll(this, [.. claims], "GetInvestAward", () => isTaking = false);
    }

    protected override void OnWake()
    {
        foreach (var (at, page) in pageList.Index())
            page.InitData(this, at + 1);
    }

    protected override void OnEnable()
    {
        // A flag left over from the last showing would block claiming.
        isTaking = false;
        Data.OnInvestAwardRefreshAction += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        // Opens on page 2 only if that page alone has something to claim.
        SelectPage(!Data.CheckInvestBankPageShow(1) && Data.CheckInvestBankPageShow(2) ? 2 : 1);
    }

    protected override void OnDisable()
    {
        Data.OnInvestAwardRefreshAction -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= Refresh;
    }

    private void Refresh()
    {
        foreach (var page in pageList)
            page.RefreshShow(curPageId);
        // Hidden at 0, when the sale is over, and at -1, before the first plan.
        cdText.Node.On = Data.GetInvestBlockCDTime(curPageId) > 0;
        if (cdText.Node.On)
            cdText.Until(Data.GetInvestBankRecord(curPageId).limitDateTime.ToUniversalTime(), Refresh);
        foreach (var (at, plan) in buyList.Index())
            plan.InitData(curPageId, at + 1);
        var last = Plans.GetMaxDay(curPageId);
        // Rows are only ever added; on a page with fewer days the loop below hides the surplus.
        while (daysList.Count < last)
            daysList.Add(daysItemGo.Make(groupTrans).Get<UIInvestDaysItem>()!);
        foreach (var (at, day) in daysList.Index())
        {
            day.Node.On = at < last;
            if (day.Node.On)
                day.InitData(this, curPageId, at + 1);
        }
        // With nothing to claim, the banker speaks only while days remain: on day 7 of 7 with all
        // claimed, button and speech are both off.
        var due = Due();
        (claimBtnGo.On, speechGo.On) = (due > 0, due == 0 && Data.GetDueDay(curPageId) < last);
        claimText.text = LanguageMgr.Format(ClaimText, due);
        showText.Show(curPageId == 1 ? DiamondsText : MoneyText);
    }

    /// <summary>How many diamonds wait on this page.</summary>
    private int Due() => Enumerable.Range(1, InvestInfo.Blocks).Select(plan => Data.GetInvestItemData(curPageId, plan)!)
        .Where(plan => plan.isBuy).Sum(plan => Plans.Payout(curPageId, plan.blockId, plan.days, Data.GetDueDay(curPageId)));
}
