/*
 * Buys one thing after another in a running game and, as soon as the game shows a purchase, copies
 * the server's files and starts a second server on the copy. What that server finds must equal
 * what the player saw. Booked and AfterCrash write both sides as text in the same form, so a
 * change to one needs the same change to the other.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Buying;

/// <summary>The program dies as soon as something was bought. At the next start it is there, and paid for once.</summary>
public sealed class CrashTests : IDisposable
{
    private const int Stage = 10, Credit = 499;

    /// <summary>One of each kind, by the button that sells it.</summary>
    private static readonly (string Kind, Action<GameWorld> Buy)[] Purchases =
    [
        ("diamonds for money", game =>
        {
            // Two steps: the tap chooses the pack, and only Pay completes the purchase.
            Tap(game, "pack103");
            game.Pay();
        }),
        ("diamonds for store credit", game =>
        {
            Tap(game, "pack102");
            game.Live(0.5f);
            game.Tap("tokens");
        }),
        ("a chest for nothing", game => OpenChest(game, BoxInfo.Silver, chest => chest.oneButton)),
        ("a chest for a video", game => OpenChest(game, BoxInfo.Gold, chest => chest.oneButton)),
        ("ten chests for keys", game => OpenChest(game, BoxInfo.S, chest => chest.tenButton)),
        ("a piece for chest points", game => Tap(game, Page.Find<UIBoxScoreExchange>()!.Node)),
        ("a deal for gold", game => Tap(game, "deal2")),
        ("a deal for diamonds", game => Tap(game, "deal5")),
        ("gold", game => Tap(game, "pack2")),
        ("diamonds for a video", game => Tap(game, "dailyVideo")),
        ("something from the merchant", game =>
        {
            UIMgr.Instance.ShowDlg(UIDlgId.SecretShop, Stage);
            // The merchant's goods arrive after his dialog has opened, so there is nothing to buy
            // before this.
            game.Until(() => ShopDataMgr.Instance.GetSecrectShopItem(6) != null);
            game.Live(1.5f);
            game.Tap("buy3");
        }),
        ("a free box", game =>
        {
            // The free box is on the level page, so this purchase leaves the shop. The loop opens
            // the shop again before the next one.
            SampleMenu.Open();
            game.Live(0.5f);
            game.Tap(UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Level)!.Find<UIFreeBoxShow>()!.faceGo);
        }),
    ];

    private readonly TestServer server = TestServer.Open();
    private readonly string copies = Directory.CreateTempSubdirectory("tovik").FullName;

    /// <summary>
    /// What is counted item by item. Gear is left out, because its pieces are counted separately.
    /// </summary>
    private static IEnumerable<int> Counted => Holdings.Items.Where(id => Tovik.Tables.Items.KindOf(id) is ItemKind.Currency or ItemKind.Drawing || id == PayInfo.Token);

    /// <summary>
    /// What the game believes it holds, as one line of id:number pairs and the number of pieces.
    /// </summary>
    private static string Booked => $"{string.Join(' ', Counted.Select(id => $"{id}:{ProbabilityDropMgr.Held(id)}"))} and {EquipmentDataMgr.Instance.Pieces.Count()} pieces";

    private static Node Page => UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Shop)!;

    public void Dispose()
    {
        // The servers on the copies were closed in AfterCrash, so nothing holds files in the
        // folder when it is deleted.
        server.Dispose();
        Directory.Delete(copies, recursive: true);
    }

    [Fact]
    public void What_was_bought_is_stored_before_the_player_sees_it()
    {
        server.Edit(SampleAccount.Name, turn =>
        {
            turn.Of<Stages>().Reach(turn, Stage);
            (turn.Of<Guide>().progress, turn.Of<Story>().highest) = (NoviceGuideDataMgr.OldUser, turn.Tables._storyConfig.Keys.Max());
            foreach (var (id, number) in (ReadOnlySpan<(int, int)>)[(1, 5000), (2, 50_000), (10, 10), (PayInfo.Token, Credit)])
                turn.Ledger.Grant(id, number);
            // Exactly enough points for one exchange.
            turn.Of<Chests>().points = turn.Constants.EqptExchangeValue;
            (turn.Of<FreeBoxes>().isWaiting, turn.Of<FreeBoxes>().pause.until) = (true, turn.Now);
            // No new level covers what is to be bought next.
            turn.Of<Vip>().told = [.. turn.Tables.vipLevelConfig.Keys];
        });
        using var game = GameWorld.Boot(server);
        game.Until(() => game.World.Scene.Name == "Game" && RunGate.Instance is { IsBusy: false }, 20);
        // Starts to buy only when the gold offers have loaded and the socket is connected.
        game.Until(() => Loads.Instance.HasCome(Op.GoldDataList) && SocketClientControl.Instance.isClientSocket);
        foreach (var (kind, buy) in Purchases)
        {
            SampleMenu.Open(UIMenuBar.MenuType.Shop);
            game.Live(0.5f);
            // Taken once the shop is open, so that the next difference comes from the purchase.
            var before = Booked;
            buy(game);
            game.Until(() => Booked != before, 40);
            // The copy has to be made before any more time passes. A wait here would let a
            // purchase that is stored too late go unnoticed.
            var stored = AfterCrash();
            // New gear comes with a list of its own.
            game.Live(0.5f);
            // The kind is the same on both sides and is there only so that a failure names the
            // purchase.
            Assert.Equal((kind, Booked), (kind, stored));
        }
    }

    /// <summary>What a new server finds in the files as they lie there at this moment.</summary>
    private string AfterCrash()
    {
        // A new folder for each purchase, so no copy mixes with the one before.
        var home = Directory.CreateDirectory(Path.Combine(copies, Path.GetRandomFileName())).FullName;
        var (from, to) = (ServerFolder.DatabaseIn(server.Home), ServerFolder.DatabaseIn(home));
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        // SQLite may still have the newest bookings in the -wal file beside the database. A copy
        // without it could lack the very purchase in question.
        foreach (var end in (ReadOnlySpan<string>)["", "-wal"])
            File.Copy(from + end, to + end);
        using var next = TestServer.Open(home: home);
        return next.Look(SampleAccount.Name, turn => $"{string.Join(' ', Counted.Select(id => $"{id}:{turn.Ledger.Held(id)}"))} and {turn.Of<Equipment>().pieces.Count} pieces");
    }

    private static void OpenChest(GameWorld game, int box, Func<UIShopChestItem, UIPriceButton> button) =>
        Tap(game, button(Page.FindAll<UIShopChestItem>().First(chest => chest.boxId == box)).Node);

    /// <summary>
    /// Single fails if the shop has no button of this name or more than one, so the wrong offer
    /// cannot be bought by accident.
    /// </summary>
    private static void Tap(GameWorld game, string button) => Tap(game, Page.FindAll<Button>().Single(one => one.Node.Name == button).Node);

    private static void Tap(GameWorld game, Node button)
    {
        // Brings the button into view first, since many offers lie further down the page, and a
        // tap is aimed at a place on the screen.
        Page.Get<UIShopPanel>()!.SetGroupAncheored(button);
        game.Live(0.2f);
        game.Tap(button);
    }
}
