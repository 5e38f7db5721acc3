/*
 * Plays the ActivityGift dialog in a simulated game and checks what its buttons do to the account.
 * Open dates the event, loads the data and shows the dialog; the tests then tap, let time run and
 * compare the screen with the server's ledger. The client's clock reads the server's, so moving
 * that one clock ages the event on both sides.
 */
using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Tests.Game.Shop;

public sealed class EventScreenTests
{
    private const int Points = 11;

    private static GameWorld Open(int day, Action<Tovik.Server.Turn> has)
    {
        var game = GameWorld.Menu(8, has: turn =>
        {
            // The first day counts as day 1: for day 18 it lies 17 days back.
            turn.Of<Schedule>().firstDays[7] = new(turn.Today.Date.AddDays(1 - day));
            turn.Of<Schedule>().Running(turn);
            has(turn);
        });
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        Loads.Instance.FetchAll(LoadTime.Start);
        game.Live(0.2f);
        UIMgr.Instance.ShowDlg(UIDlgId.ActivityGift);
        game.Live(0.4f);
        return game;
    }

    [Fact]
    public void Points_of_a_task_buy_goods_until_they_are_gone()
    {
        using var game = Open(18, turn =>
        {
            turn.Count(Enums.TaskOverAllType.EnemyKill, 15_000);
            turn.Ledger.Grant(Points, 10);
        });

        // Ten granted points and the rewards of two claims make 40.
        game.Tap("claimTask3");
        game.Dismiss(UITipId.Award);
        game.Tap("claimTask3");
        game.Dismiss(UITipId.Award);
        Assert.Equal((40, 40), (ShopDataMgr.Instance.activitySecore, SampleAccount.Look(turn => turn.Ledger.Held(Points))));
        var dust = SampleAccount.Look(turn => turn.Ledger.Held(12));
        var good = UIMgr.Instance.Node.FindAll<UIActivityExchangeItem>()[4];
        for (var i = 0; i < 2; i++)
        {
            game.Tap(good.Node.Find<UIPriceButton>()!.Node);
            game.Dismiss(UITipId.Award);
        }
        // Two purchases have used up the 40 points, so this third tap must change neither the
        // stock of item 12 nor the 3 of 5 left.
        game.Tap(good.Node.Find<UIPriceButton>()!.Node);
        game.Live(0.5f);

        Assert.Equal((0, dust + 120, "3/5"), (ShopDataMgr.Instance.activitySecore, SampleAccount.Look(turn => turn.Ledger.Held(12)), good.numberText.ToString()));
    }

    [Fact]
    public void It_closes_when_it_is_over()
    {
        using var game = Open(23, _ => { });
        Assert.True(game.Sees("tasksOverGo"));

        // Day 23 still shows the dialog; one day more ends the event.
        game.Server.Clock.Move(TimeSpan.FromDays(1));
        game.Live(1);

        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.ActivityGift));
    }
}
