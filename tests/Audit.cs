using Tovik.Samples;
using Tovik.Tests.Game.Menu;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests;

/// <summary>Holds the game's books against the server's, from the moment at which it is made.</summary>
internal sealed class Audit
{
    private static readonly Enums.TaskOverAllType[] Events = Enum.GetValues<Enums.TaskOverAllType>();

    private readonly GameWorld game;

    /// <summary>What the server had counted by then, and all that the game has counted since.</summary>
    private readonly Dictionary<Enums.TaskOverAllType, long> counted = Events.ToDictionary(what => what, Total);

    public Audit(GameWorld game)
    {
        this.game = game;
        TaskRecordControl.Instance.Reported += (what, number) => counted[what] = TaskRoutes.Add(what, counted[what], number);
    }

    /// <summary>For an account that will be audited: so much stamina that none grows back, since the server's clock stands still.</summary>
    public static void Prepare(Turn turn) => turn.Ledger.Grant(Tovik.Server.Stamina.Id, 1000);

    /// <summary>What the game has counted and booked by itself must be what the server has, and what a new login brings.</summary>
    /// <param name="withPage">Also what an open page of the menu shows.</param>
    public void Close(bool withPage = false)
    {
        var (totals, reported) = (Events.Select(what => $"{what}: {Total(what)}").ToList(), Events.Select(what => $"{what}: {counted[what]}").ToList());
        var (booked, marked, hasPass) = (Holdings.All(), Holdings.Marks(), PassDataMgr.Instance.CheckButtonShow());
        var (seen, anew) = withPage ? Page() : ([], []);
        SampleAccount.LogIn(server: SampleAccount.Server);
        game.World.Load("Game");
        // Until the lists are there, and before a level-up that is due has its turn.
        game.Live(0.1f);
        var told = Holdings.All();
        Assert.True(told.SequenceEqual(booked),
            $"The server has {string.Join(", ", told.Except(booked))}, but the game {string.Join(", ", booked.Except(told))}. What a reply gives or charges is its {nameof(ISettled)}.");
        // A charge that was not booked is not counted either: that was told above.
        Assert.Equal(totals, reported);
        Assert.True(seen.SetEquals(anew), $"The page shows {string.Join(" | ", seen.Except(anew))}, but by its lists it is {string.Join(" | ", anew.Except(seen))}.");
        // The passes are asked for only when the calendar is there.
        game.Until(() => PassDataMgr.Instance.CheckButtonShow() == hasPass);
        Assert.Equal(Holdings.Marks(), marked);
        // The piggy bank lies in the game's save.
        Assert.Equal(SampleAccount.Look(turn => turn.Of<Tovik.Server.PiggyBanks>().lastBought == turn.Today), ShopDataMgr.Instance.IsBuyPiggBank());
    }

    /// <summary>The page once all that moves has come to rest, and after its lists have come anew.</summary>
    private (HashSet<string> Seen, HashSet<string> Anew) Page()
    {
        game.Live(5);
        var seen = OpenPageTests.Look(game);
        Loads.Instance.FetchAll(LoadTime.Start);
        Loads.Instance.FetchAll(LoadTime.Menu);
        game.Live(1.5f);
        return (seen, MainWindow.IsShown ? OpenPageTests.Look(game) : seen);
    }

    private static long Total(Enums.TaskOverAllType what) => SampleAccount.Look(turn => turn.Of<Tovik.Server.Counts>().Total(what));
}
