/*
 * Starts the game against a test server that offers newer content and checks what is fetched,
 * kept, opened or turned down. Publish packs a bundle as version 21 and restarts the server; Start
 * boots a game on the storage in the server's home folder, lets the test look, and quits, so that
 * the next Start finds what the last one kept. An entry of assetCacheList is a name and a version,
 * with 0 for the built-in content.
 */
using System.Text;
using Tovik.Runtime.Device;
using Tovik.Server;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Online;

public sealed class HotUpdateTests : IDisposable
{
    private readonly TestServer server = TestServer.Open();

    private static int Price => ConfigAssetsMgr.Instance.GetCommonParam().playGamePowPay;

    /// <summary>
    /// The game's storage lies in the server's home folder, so this is the game's own copy of the
    /// bundle and not the published one.
    /// </summary>
    private string Kept => Path.Combine(server.Home, "tables");

    public void Dispose() => server.Dispose();

    [Fact]
    public void Newer_tables_are_fetched_once_and_again_when_their_file_is_damaged()
    {
        PublishPrice(7);
        Start(_ =>
        {
            // Game and server must both reckon with the new price, while the built-in tables keep
            // their 5.
            Assert.Equal((7, 7), (Price, server.Tables.GetCommonParam().playGamePowPay));
            Assert.Equal(["tables/21", "templates/0"], AppData.Instance.assetCacheList);
            Assert.Equal("21", AppData.Instance.assetVersionId);
            Assert.Equal(5, ConfigAssetsMgr.BuiltIn.GetCommonParam().playGamePowPay);
        });

        // The same version with another price shows whether it is fetched.
        PublishPrice(8);
        Start(_ => Assert.Equal(7, Price));

        // Cut to 100 bytes, the kept bundle no longer opens. The game then fetches version 21
        // again and so meets the price 8 published meanwhile.
        File.WriteAllBytes(Kept, File.ReadAllBytes(Kept)[..100]);
        Start(game =>
        {
            Assert.Equal(8, Price);
            game.Expect("The bundle tables does not open");
        });
    }

    [Fact]
    public void A_save_with_nonsense_in_its_list_neither_stops_the_start_nor_names_a_file()
    {
        PublishPrice(7);
        // Only the first entry is true. The others have no number for a version, name another file
        // of the folder, have no name at all, or claim a version that was not fetched.
        Start(_ => AppData.Instance.assetCacheList = ["tables/21", "tables/new", "account.secret/99", "/", "templates/30"]);
        Start(_ => Assert.Equal(["tables/21", "templates/0"], AppData.Instance.assetCacheList));
        // Clearing away a stale entry by its name would have deleted this file.
        Assert.True(File.Exists(Path.Combine(server.Home, "account.secret")));
    }

    [Fact]
    public void A_download_that_fails_offers_to_try_again()
    {
        var versions = Path.Combine(Directory.CreateDirectory(ServerFolder.PublishedIn(server.Home)).FullName, "AssetVersion");
        // The list promises version 21 of the tables, but no bundle lies beside it, so the
        // download ends in 404.
        File.WriteAllText(versions, Wire.Write(new VersionFile(new() { ["Normal"] = new([], "0", "21", ["tables"], Release.AppVersion) })));
        using var game = GameWorld.Boot(server);
        game.Until(() => game.Sees("reLogInBtn"));
        game.Expect("HTTP 404");
        Assert.NotEqual("21", AppData.Instance.assetVersionId);
        // Puts the bundle in place while the game still stands at its button, so that the second
        // try succeeds.
        PublishPrice(7);
        game.Tap("reLogInBtn");
        game.Until(() => game.World.Scene.Name == "Game");
        Assert.Equal(7, Price);
    }

    [Fact]
    public void Templates_of_a_bundle_belong_to_the_world_that_fetched_them()
    {
        var bat = File.ReadAllBytes(Path.Combine(Project.Content, "objects", "enemies", "Bat.xml"));
        // The bat's file goes in under the zombie's name, so an enemy that flaps proves that the
        // fetched template is in use.
        Publish("templates", ("objects/enemies/Zombie.xml", bat), ("objects/events/ActivityPanel.xml", "<Node name=\"newer\" />"u8.ToArray()), ("art/chapters/Chapter_1.png", File.ReadAllBytes(Path.Combine(Project.Root, "docs", "battle.png"))));
        Start(game =>
        {
            game.Until(() => EnemySpawnerMgr.Instance.m_enemyList.Count > 0);
            Assert.Equal("Flap", EnemySpawnerMgr.Instance.m_enemyList[0].Find<Animator>()!.style);
            Assert.NotSame(Pictures.Find("chapters/Chapter_1"), ConfigAssetsMgr.Instance._chapterIconConfig.GetSprite("Chapter_1"));
            // A manager that fetched nothing still gives the library's template, so the bundle has
            // not changed what all worlds share.
            Assert.Same(Library.Template("Zombie"), new ConfigAssetsMgr()._enemyListConfig.GetObject("Zombie"));
            Assert.Empty(ConfigAssetsMgr.Instance._eventPanelConfig.GetObject("ActivityPanel")!.Model.Children);
        });
    }

    [Fact]
    public void A_bundle_with_a_mistake_leaves_the_built_in_content()
    {
        Publish("templates", ("objects/enemies/Zombie.xml", "<Nonsense />"u8.ToArray()));
        Start(game =>
        {
            Assert.Equal(["tables/0", "templates/0"], AppData.Instance.assetCacheList);
            Assert.Same(Library.Template("Zombie"), ConfigAssetsMgr.Instance._enemyListConfig.GetObject("Zombie"));
            game.Expect("The bundle templates does not open");
        });
    }

    [Fact]
    public void The_game_takes_both_bundles_as_the_baker_makes_them()
    {
        Tovik.Bake.Publisher.Publish(Project.Content, Path.Combine(Project.Root, "artifacts", "content"), 21, ServerFolder.PublishedIn(server.Home));
        server.Restart();
        Start(_ =>
        {
            Assert.Equal(["tables/21", "templates/21"], AppData.Instance.assetCacheList);
            Assert.NotSame(Pictures.Find("chapters/Chapter_2"), ConfigAssetsMgr.Instance._chapterIconConfig.GetSprite("Chapter_2"));
        });
    }

    private void Start(Action<GameWorld> look)
    {
        // Declared before the game, so it is disposed after it and outlives its last write.
        using var storage = new FileStorage(server.Home);
        using var game = GameWorld.Boot(server, storage);
        game.Until(() => game.World.Scene.Name == "Game");
        look(game);
        game.World.Quit();
    }

    private void PublishPrice(int price)
    {
        // Replaces one row and keeps the rest of the sheet: a price of 7 gives
        // "15,playGamePowPay,,7".
        var sheet = File.ReadAllLines(Path.Combine(Project.Content, "tables", "CommonConfig.csv")).Select(line => line.Contains("playGamePowPay") ? $"15,playGamePowPay,,{price}" : line);
        Publish("tables", ("tables/CommonConfig.csv", Encoding.UTF8.GetBytes(string.Join('\n', sheet))));
    }

    private void Publish(string name, params (string, byte[])[] entries)
    {
        // The version is 21 whatever the content, which lets a test change a price without
        // offering anything newer.
        Bundle.Pack(Path.Combine(ServerFolder.PublishedIn(server.Home), name), 21, entries);
        server.Restart();
    }
}
