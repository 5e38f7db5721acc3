/*
 * Follows the game from the loading screen into the run, including what can stop or repeat the
 * start: a missing server, a refused login, a notice, an update or a second login elsewhere. Each
 * test has its own server and storage, and booting twice with them plays the same player's next
 * start. Files that the start reads are published before the boot. Enter boots and waits for the
 * run, while tests that need to step in earlier call GameWorld.Boot themselves and use UntilGame
 * later.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Online;

/// <summary>From the first picture to the run, against a server with open doors.</summary>
public sealed class BootTests : IDisposable
{
    private readonly TestServer server = TestServer.Open();
    private readonly Storage storage = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public void The_first_start_makes_an_account_and_the_next_finds_it()
    {
        string role;
        // The first world has to be closed before the next one boots, and the server's edit lies
        // between the two.
        using (var game = Enter())
        {
            role = PlayerDataMgr.Instance.roleId;
            Assert.True(GameManager.Instance.IsPlaying);
            Assert.Equal(25, PlayerDataMgr.Instance.Probality_StartPowerUp);
            game.Live(1);
            Assert.DoesNotContain("Tovik", game.Words);
            game.World.Quit();
            // The account's name is what the player logs in with, so it must appear neither in the
            // save nor in the notes.
            Assert.DoesNotContain(SampleAccount.Name, storage.Text("AppData") + string.Concat(game.Notes));
        }
        server.Edit(SampleAccount.Name, turn => turn.Of<Stages>().Reach(turn, 4));
        using (Enter())
            Assert.Equal((role, 4, 2), (PlayerDataMgr.Instance.roleId, PlayerDataMgr.Instance.selectChapterId, AppData.Instance.enterGameTimes));
    }

    /// <summary>Without the drive, the folder in which it will lie is empty.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_save_on_a_drive_that_was_plugged_in_late_is_read_before_anything_is_written_there(bool hasItsPlace)
    {
        var drive = Directory.CreateTempSubdirectory("drive-").FullName;
        var (home, away) = (Path.Combine(drive, "home"), Path.Combine(drive, "away"));
        Play(new FileStorage(Directory.CreateDirectory(home).FullName), () =>
        {
            AppData.Instance.videoNumber = 9;
            LanguageMgr.Instance.Pick(Enums.LanguageType.Korean);
        });
        // Moving the folder away stands for pulling out the drive. The storage is created while it
        // is gone, and the folder returns before the game boots.
        Directory.Move(home, away);
        if (hasItsPlace)
            Directory.CreateDirectory(home);
        var late = new FileStorage(home);
        // Directory.Move fails if its target exists, so the empty place holder has to go first.
        if (hasItsPlace)
            Directory.Delete(home);
        Directory.Move(away, home);
        // A count of 2 starts shows that the old save was continued; a fresh one would begin at 1
        // and lose the 9 videos and the language.
        Play(late, () => Assert.Equal((9, 2, Enums.LanguageType.Korean), (AppData.Instance.videoNumber, AppData.Instance.enterGameTimes, LanguageMgr.Instance.languageId)));
        Assert.Contains("\"videoNumber\":9", File.ReadAllText(Path.Combine(home, "AppData.txt")));
        Directory.Delete(drive, true);

        // Quits before the world is disposed, and the world goes before the storage, so that the
        // save can still be written.
        void Play(FileStorage storage, Action look)
        {
            using (storage)
            using (var game = GameWorld.Boot(server, storage))
            {
                UntilGame(game);
                look();
                game.World.Quit();
            }
        }
    }

    [Fact]
    public void The_start_waits_for_its_server_and_says_why_it_cannot_come()
    {
        using var game = GameWorld.Boot(server, storage);
        var starting = new TaskCompletionSource<ServerSettings>();
        // A task that does not finish holds the start at 99% however long it takes. Failing it
        // later shows both the text for the obstacle and the message of the exception.
        Launch.Instance.Server = () => starting.Task;
        game.Live(60);
        Assert.Contains("99%", game.Words);
        starting.SetException(new ServerException("There is no room.", obstacle: Obstacle.NoRoom));
        game.Live(0.2f);
        Assert.Contains("The disk is full. Please make some room.", game.Words);
        Assert.Contains("There is no room.", game.Words);
        Assert.DoesNotContain("99%", game.Words);
        game.Expect("There is no room.");
        // Replaced before the tap, because the button makes the start ask for its server again.
        Launch.Instance.Server = () => Task.FromResult(server.Settings);
        game.Tap("reLogInBtn");
        UntilGame(game);
    }

    [Theory]
    [InlineData("reLogInBtn")]
    [InlineData("logInBtn")]
    public void Without_an_answer_one_press_tries_again(string button)
    {
        using var game = GameWorld.Boot(server, storage);
        // The two buttons belong to two stages. Stopping the server at once fails before a name is
        // known, and waiting for the name moves the failure to the login.
        if (button == "logInBtn")
            game.Until(() => ServerSystem.Instance.UserName != "");
        server.Stop();
        game.Until(() => game.Sees(button));
        Assert.True(game.Sees("failureText"));
        game.Expect(server.Settings.httpServer);
        server.Start();
        game.Tap(button);
        UntilGame(game);
    }

    [Fact]
    public void A_failed_login_at_the_platform_says_so_and_one_press_tries_again()
    {
        using var game = GameWorld.Boot(server, storage);
        // The scripted platform takes the place of the desktop one and records its calls, so the
        // test can answer the login with an error. The desktop platform is put back before the
        // retry, which then succeeds.
        var platform = new ScriptedPlatform();
        game.Until(() => platform.Calls.Exists(call => call.StartsWith("login", StringComparison.Ordinal)));
        ScriptedPlatform.Answer(SdkEvent.Login, new { err = "offline" });
        game.Until(() => game.Sees("reLogInBtn"));
        Assert.True(game.Sees("failureText"));

        Global<IPlatform>.Value = new DesktopPlatform();
        game.Tap("reLogInBtn");
        UntilGame(game);
    }

    [Fact]
    public void A_refused_login_shows_its_code()
    {
        using var game = GameWorld.Boot(server, storage);
        Launch.Instance.Server = () => Task.FromResult(server.Settings with { password = "x" });
        game.Until(() => game.Sees("logInBtn"));
        Assert.Contains("PlayerID : # Error : 20008", game.Words);
        game.Expect("20008");
    }

    /// <summary>
    /// Status 1 closes the game unless the player's own version is on the whitelist. An opening
    /// other than 0 stops the start even for a listed version. A time already past counts down to
    /// 00:00:00, and one that can't be read as a number shows no countdown at all.
    /// </summary>
    [Theory]
    [InlineData("0", "1", "", "closed for repairs", null)]
    [InlineData("0", "1", "own", null, null)]
    [InlineData("1000", "0", "own", "not yet", "00:00:00")]
    [InlineData("soon", "0", "", "not yet", null)]
    public void A_notice_stops_the_start(string opening, string status, string whitelist, string? notice, string? countdown)
    {
        Publish("Bulletin", new BulletinFile(new(opening, new() { ["zh_us"] = "not yet" }, status, whitelist == "own" ? Release.AppVersion : "", new() { ["zh_us"] = "closed for repairs" })));
        using var game = GameWorld.Boot(server, storage);
        game.Live(3);
        Assert.Equal(notice == null ? "Game" : "Loading", game.World.Scene.Name);
        if (notice == null)
            return;
        Assert.Contains(notice, game.Words);
        // Find gives null if no text has a colon, which is what the cases without a countdown
        // expect.
        Assert.Equal(countdown, game.Words.Find(word => word.Contains(':')));
        Assert.False(game.Sees("callMeBtnList"));
        game.Tap(opening == "0" ? "quit" : "quitEarly");
        Assert.True(game.World.Ending);
    }

    /// <summary>
    /// Compared with 1.2.3, a higher third part is optional, while a higher second or first part is
    /// forced; "2" shows that missing parts are allowed. An equal or older version in the store
    /// asks for nothing.
    /// </summary>
    [Theory]
    [InlineData("1.2.4", StoreUpdate.Optional)]
    [InlineData("1.3.0", StoreUpdate.Forced)]
    [InlineData("2", StoreUpdate.Forced)]
    [InlineData("1.2.3", StoreUpdate.None)]
    [InlineData("1.2.0", StoreUpdate.None)]
    [InlineData("0.9.9", StoreUpdate.None)]
    public void Only_a_newer_app_in_the_store_matters(string store, StoreUpdate update) => Assert.Equal(update, StoreUpdates.Between("1.2.3", store));

    [Fact]
    public void A_small_update_can_wait_and_a_great_one_cannot()
    {
        // Appending a digit raises just the last part, as 1.2.3 would become 1.2.31, which makes
        // the update optional.
        PublishVersion(Release.AppVersion + "1");
        using (var game = GameWorld.Boot(server, storage))
        {
            game.Live(3);
            game.Tap("playOn");
            UntilGame(game);
        }
        PublishVersion("99.0.0");
        using (var game = GameWorld.Boot(server, storage))
        {
            CommonParam.AppStoreURL_Android = "https://example.org/store";
            var opened = "";
            game.World.Browser.Opened += page => opened = page;
            game.Live(3);
            game.Tap("storeBtnList");
            game.Live(3);
            // The forced update opens the store's page but leaves the game on the loading scene,
            // even after more time.
            Assert.Equal(("Loading", CommonParam.AppStoreURL_Android), (game.World.Scene.Name, opened));
        }
    }

    [Fact]
    public void A_version_under_review_plays_the_reviewers_account()
    {
        // The second argument lists the versions under review. With the running version among
        // them, the start takes the reviewer's account and not the player's.
        PublishVersion(Release.AppVersion, Release.AppVersion);
        using var game = Enter();
        Assert.Equal($"Kestrel-A-{Release.AppVersion}.19", VersionLabel.Text);
        Assert.Equal($"{server.Look("reviewer", turn => turn.AccountId)}", PlayerDataMgr.Instance.roleId);
        game.Expect("提审服");
    }

    [Fact]
    public void Another_account_finds_nothing_of_the_last_one()
    {
        server.Edit(SampleAccount.Name, turn => turn.Ledger.Grant(20, 7));
        using var game = Enter();
        Assert.Equal(7, CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.ReviveStone));
        (PetDataMgr.Instance.curFightId, AppData.Instance.isAddNewPet) = (5, true);
        // The change of account starts from a stopped game, so loading must get along with a time
        // scale of 0.
        GameManager.Instance.SetTimeScale_Force(0);
        storage.SetSecret(DesktopAccounts.Key, "somebody else");
        // Loads within the same world, so the managers live on and have to drop the first
        // account's values themselves. The short wait lets the old scene go, or UntilGame could
        // end at once on it.
        game.World.Load("Loading");
        game.Live(0.1f);
        UntilGame(game);
        Assert.Equal((0, 0, false), (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.ReviveStone), PetDataMgr.Instance.curFightId, AppData.Instance.isAddNewPet));
    }

    /// <summary>
    /// The save starts with 3 days in a row, 9 in all and one known error. Yesterday gives 4 and 10
    /// and empties the errors; today or a date in the future changes nothing; a gap or an
    /// unreadable date begins again at 1 but still adds to the total.
    /// </summary>
    [Theory]
    [InlineData(1, 4, 10, 0)]
    [InlineData(0, 3, 9, 1)]
    [InlineData(-1, 3, 9, 1)]
    [InlineData(2, 1, 10, 1)]
    [InlineData(null, 1, 10, 1)]
    public void Days_in_a_row_are_counted(int? daysAgo, int inARow, int all, int knownErrors)
    {
        using var game = GameWorld.Empty();
        var (save, now) = (AppData.Instance, new DateTime(2027, 1, 1, 0, 30, 0, DateTimeKind.Local));
        game.World.Clock.Utc = now.ToUniversalTime;
        (save.lognInDays, save.allLognInDays, save.errorCodeList) = (3, 9, [20002]);
        // Now is 00:30 and the last login 23:00, so for yesterday just an hour and a half has
        // passed. It still counts as a new day, because dates are compared and not hours.
        save.logInTime = daysAgo is { } days ? Common.TimeFormatConversion(now.Date.AddDays(-days).AddHours(23)) : "31.12.2026";
        LogInControl.Instance.OpenApp();
        Assert.Equal((inARow, all, knownErrors), (save.lognInDays, save.allLognInDays, save.errorCodeList.Count));
    }

    [Theory]
    [InlineData("running")]
    [InlineData("paused before")]
    [InlineData("paused meanwhile")]
    public void After_a_later_login_the_ping_asks_and_one_press_puts_the_run_back_as_it_was(string run)
    {
        using var game = Enter();
        // The first ping is a minute of real time away.
        GameManager.Instance.SetTimeScale_Force(0);
        // With the time scale at 0 the wait brings the ping near without letting the run go on.
        game.Live(57);
        GameManager.Instance.SetTimeScale_Recover();
        game.Live(1);
        if (run == "paused before")
            game.World.Focus(false);
        // A login with the same account from elsewhere ends this game's session, which the next
        // ping finds out.
        var other = server.Visit(SampleAccount.Name);
        other.Grant(402, 1);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.ReLogIn), 3);
        game.Expect("20007");
        var second = EnemySpawnerMgr.Instance.timer;
        if (run == "paused meanwhile")
            UIMgr.Instance.ShowDlg(UIDlgId.Pause);
        game.Live(5);
        game.Tap("logInAgain");
        game.Until(() => !UIMgr.Instance.IsShowByTip(UITipId.ReLogIn));
        // The run goes on just in the case that was running. A pause from before or during the
        // message must still hold, and the spawner's timer must not have advanced meanwhile.
        Assert.Equal(run == "running" ? 1 : 0, GameTime.Scale);
        Assert.Equal(second, EnemySpawnerMgr.Instance.timer, 0.1f);
        // Logging in again ends the other session in turn. What it was granted, skin 402, must
        // reach this game without a restart.
        Assert.Equal(Code.SessionUnknown, other.Try(Op.UpdatePing).Refused);
        game.Until(() => PlayerDataMgr.Instance.IsHeroSkinUnLocked(402), 1);
    }

    private static void UntilGame(GameWorld game)
    {
        game.Until(() => game.World.Scene.Name == "Game");
        game.Live(0.2f);
    }

    /// <summary>
    /// The caller owns the world and has to dispose it.
    /// </summary>
    private GameWorld Enter()
    {
        var game = GameWorld.Boot(server, storage);
        UntilGame(game);
        return game;
    }

    /// <summary>
    /// Without versions in review the player's own account is used.
    /// </summary>
    private void PublishVersion(string app, params List<string> inReview) =>
        Publish("AssetVersion", new VersionFile(new() { ["Normal"] = new(inReview, "reviewer", "19", [], app) }));

    /// <summary>
    /// Overwrites a file of the same name, so a second call within a test replaces what the next
    /// boot will read.
    /// </summary>
    private void Publish(string name, object file) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(ServerFolder.PublishedIn(server.Home)).FullName, name), Wire.Write(file));
}
