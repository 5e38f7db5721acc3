/*
 * Tests where the files that a game downloads come from: the built-in content, or bundles and
 * files in the server's published folder. The tests use a server with a home folder, write into
 * that folder, and look at what is served, restarting first where bundles are read at the start.
 * The last test needs no server: it plants mistakes in a copy of the content and expects the
 * checker to name them.
 */
using System.IO.Compression;
using System.Text;
using Tovik.Bake;
using Tovik.Bake.Check;
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class ContentFileTests
{
    private static ChannelVersion Versions(TestServer server) => Wire.Read<VersionFile>(server.Send(HttpMethod.Get, Addresses.AssetVersion).Text).android["Normal"];

    [Fact]
    public void The_files_come_from_the_content_unless_one_is_published()
    {
        using var server = TestServer.Open();
        Assert.Equal(("19", Release.AppVersion, 0), (Versions(server).version, Versions(server).appVersion, Versions(server).versionName.Count));
        Assert.Equal("0", Wire.Read<BulletinFile>(server.Send(HttpMethod.Get, Addresses.Bulletin).Text).android.status);
        Assert.Equal(25, Wire.Read<TuningFile>(server.Send(HttpMethod.Get, Addresses.PopupConfig).Text).StartPowerUp);

        // The text is not even JSON and there is no restart, so this shows that a published file
        // is looked up on request and passed on as it stands.
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(ServerFolder.PublishedIn(server.Home)).FullName, "Bulletin.json"), "tried");

        Assert.Equal("tried", server.Send(HttpMethod.Get, Addresses.Bulletin).Text);
    }

    [Fact]
    public void A_server_goes_by_the_bundle_that_it_publishes_and_publishes_no_damaged_one()
    {
        using var server = TestServer.Open();
        // Keeps hold of the tables in use before the restart, to show later that the bundle did
        // not alter them.
        var (builtIn, file) = (server.Tables, Path.Combine(ServerFolder.PublishedIn(server.Home), Release.TablesBundle));
        // Raises the price of a battle from 5 to 7. If that wording left the CSV, Replace would
        // change nothing, and the check of the remaining stamina would fail.
        var constants = File.ReadAllText(Path.Combine(Project.Content, "tables", "CommonConfig.csv")).Replace("stamina for a battle,5", "stamina for a battle,7");
        Bundle.Pack(file, 21, [("tables/CommonConfig.csv", Encoding.UTF8.GetBytes(constants))]);
        server.Restart();

        var visitor = server.Visit();
        visitor.Accepted(new RunInfo());
        // A price of 7 leaves 23; the built-in price of 5 would have left 25. The server therefore
        // charges by its bundle.
        Assert.Equal(23, visitor.Held(6));
        Assert.Equal(5, builtIn.GetCommonParam().playGamePowPay);
        Assert.Equal("21", Versions(server).version);
        // Only bundles that are really there are named, so a client is not sent after the others.
        Assert.Equal(["tables"], Versions(server).versionName);
        // Zip archives begin with the letters PK, so the bundle itself is served and not an error
        // text.
        Assert.StartsWith("PK", server.Send(HttpMethod.Get, Addresses.Bundles + "/tables").Text);

        // A zip keeps its directory at the end, so the first 100 bytes alone can't be opened. The
        // server must report this, start all the same and go back to the built-in version 19.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..100]);
        server.Restart();

        server.ExpectFailure("is not published");
        Assert.Equal("19", Versions(server).version);
    }

    [Fact]
    public void The_baker_publishes_bundles_that_say_what_the_content_says()
    {
        using var server = TestServer.Open();
        var (builtIn, folder) = (server.Tables, ServerFolder.PublishedIn(server.Home));

        Publisher.Publish(Project.Content, Path.Combine(Project.Root, "artifacts", "content"), 20, folder);
        server.Restart();

        Assert.Equal(Release.Bundles, Versions(server).versionName);
        // Without this check the next one could compare the built-in tables with themselves and
        // pass although no bundle was read.
        Assert.NotSame(builtIn._waveEnemyConfig, server.Tables._waveEnemyConfig);
        // Compares the written form, since the two lists are different objects with the same
        // content.
        Assert.Equal(Wire.Write(builtIn._waveEnemyConfig.lists), Wire.Write(server.Tables._waveEnemyConfig.lists));
        using var tables = ZipFile.OpenRead(Path.Combine(folder, Release.TablesBundle));
        Assert.Empty(server.Tables.TakeBundle(tables));
        using var templates = ZipFile.OpenRead(Path.Combine(folder, Release.TemplatesBundle));
        Assert.NotNull(templates.GetEntry("objects/grounds/Ground_Meadow.xml"));
        Assert.NotNull(templates.GetEntry("art/chapters/Chapter_1.png"));
    }

    /// <summary>
    /// Each row swaps one piece of right text for a wrong one and gives part of the finding
    /// expected. A row whose right text is no longer in the content plants no mistake and fails.
    /// </summary>
    [Theory]
    [InlineData("Bulletin", "\"ja\":", "\"jp\":", "info has no text in ja")]
    [InlineData("Bulletin", "\"open_status\": \"0\"", "\"open_status\": \"soon\"", "Unix seconds")]
    [InlineData("Bulletin", "\"whitelist\"", "\"white\"", "'white'")]
    [InlineData("PopupConfig", "\"Limit_N_Min\": 0.6", "\"Limit_N_Min\": \"0,6\"", "Limit_N_Min")]
    [InlineData("PopupConfig", "\"SecretShop_P\": 30", "\"SecretShop_P\": 30.5", "SecretShop_P")]
    [InlineData("PopupConfig", "\"StartPowerUp\"", "\"Start\"", "'Start'")]
    [InlineData("PopupConfig", "\"PopupLimit\": \"", "\"PopupLimit\": \"x/", "PopupLimit")]
    [InlineData("Mails", "\"ko\": \"어서", "\"kr\": \"어서", "title is missing in ko")]
    [InlineData("Mails", "\"day\": 1,", "\"day\": 1, \"day\": 2,", "'day'")]
    [InlineData("Codes", "\"id\": 3,", "\"id\": 98,", "no item 98")]
    [InlineData("Codes", "\"TOVIK\": {", "\"TOVIK\": {\"from\": \"2026-03-02\", \"until\": \"2026-03-01\", ", "TOVIK: it ends before it begins")]
    public void The_checker_names_a_mistake_in_them(string name, string right, string wrong, string finding)
    {
        // Works on a copy in a temporary folder, so the real content is never changed.
        var content = Directory.CreateTempSubdirectory();
        var folder = content.CreateSubdirectory("server").FullName;
        // The swap is tried in every file, not just the named one, which is why the final check
        // wants file name and finding in the same line.
        foreach (var file in Directory.GetFiles(Path.Combine(Project.Content, "server")))
            File.WriteAllText(Path.Combine(folder, Path.GetFileName(file)), File.ReadAllText(file).Replace(right, wrong));

        // Every item id except 98 counts as known, so the row with item 98 fails for that reason
        // and the others don't.
        var findings = ServerFileCheck.Find(content.FullName, id => id != 98);
        // Deletes the copy before the assertion, so a row that fails there leaves no folder
        // behind.
        content.Delete(recursive: true);

        Assert.Contains(findings, line => line.Contains(name + ".json") && line.Contains(finding));
    }
}
