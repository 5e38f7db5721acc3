namespace Tovik.Game;

/// <summary>The royal card on the shop's counter, until he has it.</summary>
public sealed class UIHighMonthCard : Component
{
    public UIMonthCardItem cell = null!;

    protected override void OnWake()
    {
        cell.InitData("Shop");
        EventManager.Instance.OnMainRedPointRefreshEvent += Refresh;
    }

    protected override void OnStart() => Refresh();

    protected override void OnDestroy() => EventManager.Instance.OnMainRedPointRefreshEvent -= Refresh;

    private void Refresh() => Node.On = !ShopDataMgr.Instance.GetMonthCardRecord(cell.payId).isBuyMonthCard && Unlocking.Passed(GameParam.UnLockChapter_MonthCard);
}
