/*
 * Keeps the royal card's cell in the shop switched on while its record is unbought and its chapter
 * is passed. Each red point event checks this again, and a purchase raises that event too, so the
 * node goes off through a coroutine that waits for the flying icons.
 */
namespace Tovik.Game;

/// <summary>The royal card on the shop's counter, until he has it. Bought there, it goes when its diamonds have flown.</summary>
public sealed class UIHighMonthCard : Component
{
    public UIMonthCardItem cell = null!;

    private bool IsOffered => !ShopDataMgr.Instance.GetMonthCardRecord(cell.payId).isBuyMonthCard && Unlocking.Passed(GameParam.UnLockChapter_MonthCard);

    protected override void OnWake()
    {
        cell.InitData("Shop");
        EventManager.Instance.OnMainRedPointRefreshEvent += Refresh;
    }

    protected override void OnStart() => Node.On = IsOffered;

    protected override void OnDestroy() => EventManager.Instance.OnMainRedPointRefreshEvent -= Refresh;

    private void Refresh()
    {
        if (IsOffered || !Running)
            Node.On = IsOffered;
        else
            Run(Go());
    }

    private IEnumerator<Wait> Go()
    {
        try
        {
            // A frame passes before the first look, so icons launched later in the same frame as
            // the event are still waited for.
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
