namespace Tovik.Game;

/// <summary>A day of the bank, with a drawer of each safe.</summary>
public sealed class UIInvestDaysItem : Component
{
    public Image dayImage = null!;
    public Text dayText = null!;
    public List<UIInvestAwardItem> awardList = [];

    public void InitData(InvestBankDlg dlg, int pageId, int day)
    {
        dayText.Write(day);
        dayImage.grey = InvestDataMgr.Instance.GetInvestBankRecord(pageId).logInDays < day;
        foreach (var (at, drawer) in awardList.Index())
            drawer.InitData(dlg, pageId, at + 1, day);
    }
}
