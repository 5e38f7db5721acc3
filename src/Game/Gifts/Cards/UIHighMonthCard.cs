namespace Tovik.Game;

/// <summary>The royal card on the shop's counter, until he has it. Bought there, it goes when its diamonds have flown.</summary>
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

    private void Refresh()
    {
        var isOffered = !ShopDataMgr.Instance.GetMonthCardRecord(cell.payId).isBuyMonthCard && Unlocking.Passed(GameParam.UnLockChapter_MonthCard);
        if (isOffered || !Running)
            Node.On = isOffered;
        else
            Run(Go());
    }

    private IEnumerator<Wait> Go()
    {
        try
        {
            do
                yield return Wait.Frame;
            while (UIDynamicEffectMgr.Instance.AreIconsFlying);
        }
        finally
        {
            Node.On = false;
        }
    }
}
