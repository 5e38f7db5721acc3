/*
 * Tests how a player's account is made on this device and how a platform login leads back to it.
 * The first test boots the game twice on one storage and server, binding the same platform each
 * time, while the second starts bare worlds on a real folder to watch the generated name. Who
 * gives the role and its gold, so that two accounts can be told apart.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Online;

public sealed class BindingTests
{
    [Fact]
    public void A_platform_is_tied_to_the_first_account_and_later_leads_back_to_it()
    {
        using var server = TestServer.Open();
        var storage = new Storage();
        // Gives the first account an amount that a new one does not have, so Who differs in gold
        // as well as in role.
        server.Edit(SampleAccount.Name, turn => turn.Ledger.Grant(2, 777));
        (string Role, int Gold) first;
        using (var game = GameWorld.Boot(server, storage))
        {
            Bind(game);
            Assert.Contains(LanguageMgr.GetMessageByTextId(9010093), game.Words);
            Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Bind));
            first = Who();
            AppData.Instance.videoNumber = 9;
            game.World.Quit();
        }

        // A different secret on the same storage makes the next start a different account, with
        // its own empty progress. Binding must then switch back to the first one, including its 9
        // videos.
        storage.SetSecret(DesktopAccounts.Key, "another");
        using var later = GameWorld.Boot(server, storage);
        later.Until(() => later.World.Scene.Name == "Game", 20);
        Assert.NotEqual(first.Role, Who().Role);
        Assert.Equal(0, AppData.Instance.videoNumber);
        Bind(later);
        later.Until(() => Who() == first && later.World.Scene.Name == "Game", 20);
        later.Live(1);

        Assert.Equal(9, AppData.Instance.videoNumber);
        Assert.True(SocketClientControl.Instance.isClientSocket);
    }

    [Fact]
    public void The_accounts_name_is_made_once_is_private_and_outlives_a_cleared_save()
    {
        var folder = Directory.CreateTempSubdirectory("tovik-").FullName;
        var names = new List<string>();
        for (var start = 0; start < 2; start++)
        {
            using var storage = new FileStorage(folder);
            using var world = new World(storage: storage);
            SDKControl.Instance.OnLoadingUserNameAction = names.Add;
            SDKControl.Instance.InitSDKData();
            // The name must not come during InitSDKData itself but with the next tick, so the
            // count still equals the rounds finished before.
            Assert.Equal(start, names.Count);
            world.Tick(0.1f);
            // Clears the save between the starts. The same name must come back all the same,
            // because it is kept in a file of its own.
            storage.Clear();
        }

        Assert.Equal(names[0], names[1]);
        Assert.Matches("^[0-9a-f]{32}$", names[0]);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "account.secret")));
        Directory.Delete(folder, true);
    }

    private static (string Role, int Gold) Who() => (PlayerDataMgr.Instance.roleId, CurrencyMgr.Instance.GetTokensById(2));

    private static void Bind(GameWorld game)
    {
        // The binding tip is opened after the run has loaded and its gate is idle, so that the tap
        // does not fall into a running request.
        game.Until(() => game.World.Scene.Name == "Game" && RunGate.Instance is { IsBusy: false }, 20);
        UIMgr.Instance.ShowTip(UITipId.Bind);
        game.Live(1);
        game.Tap("google");
        game.Live(0.3f);
    }
}
