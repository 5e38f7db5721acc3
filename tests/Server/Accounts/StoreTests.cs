/*
 * Puts the account database through damage, loss, locks, failed writes and older or newer layouts,
 * and checks what the server saves, reports or refuses. Each test owns a server with a home folder
 * on disk. The usual path is to visit, stop the server, change its files or rows by hand, start it
 * again and visit once more. ExpectFailure names a failure that the server must have reported.
 * Grant(2, n) adds n gold to the 150 that a new player has.
 */
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class StoreTests : IDisposable
{
    private readonly TestServer server = TestServer.Open();

    private string Database => ServerFolder.DatabaseIn(server.Home);

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Matches names such as accounts.copy-4.db; the kinds used here are copy and damaged.
    /// </summary>
    private string[] Files(string kind) => Directory.GetFiles(Path.GetDirectoryName(Database)!, $"accounts.{kind}-*.db");

    private SqliteConnection Connect()
    {
        // Pooling would keep the file open after Dispose and get in the way of tests that delete
        // or overwrite it.
        var database = new SqliteConnection($"Data Source={Database};Pooling=False");
        database.Open();
        return database;
    }

    /// <summary>
    /// Returns the first column of the first row, or null when there is none, so it serves for
    /// updates and triggers too.
    /// </summary>
    private object? Ask(string sql)
    {
        using var database = Connect();
        return new SqliteCommand(sql, database).ExecuteScalar();
    }

    private static void Spoil(string file)
    {
        var bytes = File.ReadAllBytes(file);
        // Overwrites the middle third with noise. The length and the beginning stay, so the file
        // still looks like a database at first sight, and the fixed seed makes each run the same.
        new Random(1).NextBytes(bytes.AsSpan(bytes.Length / 3, bytes.Length / 3));
        File.WriteAllBytes(file, bytes);
    }

    [Fact]
    public void A_damaged_database_is_set_aside_for_the_newest_good_copy_or_a_new_one()
    {
        var id = server.Visit().Login.id;
        // Each round adds 1000 and restarts, so the copies hold different amounts of gold and show
        // later which one was used.
        for (var i = 0; i < 5; i++)
        {
            server.Visit().Grant(2, 1000);
            server.Restart();
        }
        server.Visit().Grant(2, 1);
        server.Stop();
        Assert.Equal(3, Files("copy").Length);

        Spoil(Database);
        server.Start();
        server.ExpectFailure("damaged");
        // 150 + 5 x 1000. The last single coin was granted after the newest copy and is lost with
        // the damaged file.
        Assert.Equal(5150, server.Visit().Login.gold);

        server.Stop();
        // SQLite takes an empty file for a new database, so the server has to notice by itself
        // that the accounts are gone.
        File.WriteAllBytes(Database, []);
        // With the newest copy ruined as well, the one before it must serve, which lacks the fifth
        // round: 4150.
        Spoil(Files("copy").Max()!);
        server.Start();
        server.ExpectFailure("copy-4");
        Assert.Equal(4150, server.Visit().Login.gold);

        server.Stop();
        Array.ForEach(Files("copy"), File.Delete);
        Spoil(Database);
        server.Start();
        server.ExpectFailure("begin anew");
        Assert.Equal(150, server.Visit().Login.gold);
        // The same name gets another id, which proves that the account is new and not recovered.
        Assert.NotEqual(id, server.Visit().Login.id);
        // One file for each of the three databases that were set aside.
        Assert.Equal(3, Files("damaged").Length);
    }

    [Fact]
    public void A_missing_database_comes_back_from_its_copy()
    {
        server.Visit().Grant(2, 50);
        // The restart leaves a copy that already has the 50 in it, hence 150 + 50 below.
        server.Restart();
        server.Stop();
        File.Delete(Database);
        server.Start();
        server.ExpectFailure("missing");
        Assert.Equal(200, server.Visit().Login.gold);
    }

    [Theory]
    [InlineData("substr(document, 1, 200) || char(1) || substr(document, 300)")]
    [InlineData("'[1]'")]
    public void Noise_within_a_document_is_damage_too(string noise)
    {
        server.Visit();
        server.Restart();
        // The database file itself stays sound here; only the text in it is wrong. The first case
        // replaces characters 201 to 299 with a control character, the second is valid JSON but an
        // array where an object belongs.
        Ask($"UPDATE accounts SET document = {noise}");

        server.Restart();

        server.ExpectFailure("damaged");
    }

    [Fact]
    public void Secrets_that_make_no_cipher_are_made_anew()
    {
        server.Stop();
        var file = ServerFolder.SettingsIn(server.Home);
        // An iv of five characters cannot start the cipher. The settings are written while the
        // server is stopped, since it reads them on its start.
        File.WriteAllText(file, Wire.Write(server.Settings with { iv = "short" }));
        server.Start();
        server.ExpectFailure("new secrets");
        Assert.Equal(16, server.Settings.iv.Length);
    }

    [Fact]
    public async Task Of_many_who_take_one_name_in_one_moment_one_gets_it_and_the_others_are_told()
    {
        var players = Enumerable.Range(0, 30).Select(i => server.Visit($"player {i}")).ToList();
        var rename = new { avatar = 0, avatarFrame = 0, nickName = "Wanted", type = 0 };
        var answers = await Task.WhenAll(players.Select(player => Task.Run(() => player.Try(Op.ReviseRoleData, rename).Refused)));
        // Null means that the name was granted. Exactly one of the thirty tasks may get it,
        // however they overlap.
        Assert.Single(answers, answer => answer is null);
        Assert.All(answers, answer => Assert.True(answer is null or Code.Silent));
    }

    [Fact]
    public void A_newer_database_is_left_alone()
    {
        server.Visit();
        server.Stop();
        Ask("PRAGMA user_version = 999");
        // Read after the version was raised, so the comparison shows whether the refused start
        // changed even one byte.
        var before = File.ReadAllBytes(Database);

        Assert.Equal(Obstacle.TooNew, Assert.Throws<ServerException>(server.Start).Obstacle);
        Assert.Equal(before, File.ReadAllBytes(Database));
    }

    [Fact]
    public void A_database_that_another_program_holds_is_no_damaged_one()
    {
        var id = server.Visit().Login.id;
        server.Stop();
        using (var other = Connect())
        {
            // Holds the file locked while the server tries to start. That must be told apart from
            // damage, or a healthy database would be set aside.
            new SqliteCommand("PRAGMA locking_mode = EXCLUSIVE; BEGIN EXCLUSIVE", other).ExecuteNonQuery();
            Assert.Equal(Obstacle.InUse, Assert.Throws<ServerException>(server.Start).Obstacle);
        }
        server.Start();
        // The lock went with its connection; the same id shows that the account was left in place.
        Assert.Equal(id, server.Visit().Login.id);
    }

    [Fact]
    public void What_was_answered_survives_a_crash()
    {
        server.Visit().Grant(2, 50);

        // The files as they lie while the server runs are what a killed process leaves.
        var home = Path.Combine(server.Home, "killed");
        Directory.CreateDirectory(Path.GetDirectoryName(ServerFolder.DatabaseIn(home))!);
        // Recent writes may still be only in the -wal file, so it has to come along. SQLite
        // rebuilds its shared memory file from it, which is why that one is not copied.
        foreach (var part in (string[])["", "-wal"])
            File.Copy(Database + part, ServerFolder.DatabaseIn(home) + part);

        using var next = TestServer.Open(home: home);
        Assert.Equal(200, next.Visit().Login.gold);
    }

    [Fact]
    public void A_write_that_fails_is_refused_and_leaves_no_trace()
    {
        var visitor = server.Visit();
        // Makes each update of an account fail inside the database, as a full disk would.
        Ask("CREATE TRIGGER full BEFORE UPDATE ON accounts BEGIN SELECT RAISE(ABORT, 'disk is full'); END");

        visitor.Refused(Code.ServerFault, Op.GetModuleVedioReward, new { moduleId = 1 });
        server.ExpectFailure("disk is full");
        // No change, no write.
        server.Clock.Move(TimeSpan.FromMinutes(10));
        // The trigger is still there, so any of these that tried to store something would be
        // refused.
        Assert.All((Op[])[Op.RedPointCheck, Op.RoleChapterData, Op.GetHeroSkinData, Op.GetDailyChallengeData, Op.RepairOrder], op => visitor.Ask(op));

        Ask("DROP TRIGGER full");
        // The reward can still be taken, so the refused attempt did not leave it marked as taken
        // in memory.
        visitor.Ask(Op.GetModuleVedioReward, new { moduleId = 1 });
        Assert.Equal(130, visitor.Held(1));
    }

    /// <summary>An error may refuse a single write or end the transaction that it shares.</summary>
    [Theory]
    [InlineData("ABORT")]
    [InlineData("ROLLBACK")]
    public async Task Of_many_writes_at_once_only_the_refused_one_fails(string way)
    {
        const int Refused = 5;
        var players = Enumerable.Range(0, 12).Select(i => server.Visit($"player {i}")).ToList();
        players.ForEach(player => player.Ask(Op.RedPointCheck));
        // Only the update of this one player fails. ABORT undoes that statement alone, while
        // ROLLBACK ends the transaction and takes the others' writes with it, so those have to be
        // written again.
        Ask($"CREATE TRIGGER full BEFORE UPDATE ON accounts WHEN NEW.id = {players[Refused].Login.id} BEGIN SELECT RAISE({way}, 'disk is full'); END");

        Task<Code?>[] asked;
        using (var busy = Connect())
        {
            // Taking the write lock makes the requests pile up, so that they are waiting together
            // when it is released. The check after the delay proves that none was answered before
            // its write.
            new SqliteCommand("BEGIN IMMEDIATE", busy).ExecuteNonQuery();
            asked = [.. players.Select(player => Task.Run(() => player.Try(Op.SendGuideData, new { newUserGuide = "7" }).Refused))];
            await Task.Delay(500);
            Assert.DoesNotContain(asked, answer => answer.IsCompleted);
        }

        Assert.Equal(players.Select((_, i) => i == Refused ? Code.ServerFault : (Code?)null), await Task.WhenAll(asked));
        server.ExpectFailure("disk is full");
        server.Restart();
        // Looks at what was stored after a restart, not only at the answers: the refused player
        // has no progress and the other eleven have theirs.
        Assert.Equal(players.Select((_, i) => i == Refused ? "" : "7"), players.Select(player => server.Look(player.Name, turn => turn.Of<Tovik.Server.Guide>().progress)));
    }

    [Fact]
    public void An_unknown_section_is_kept_a_missing_one_begins_and_a_new_keeper_takes_over_from_the_wallet()
    {
        var session = server.Visit().Login.session;
        server.Stop();
        // Takes two sections out, adds one that the server does not know and puts two of an
        // equipment item into the wallet.
        Ask("""UPDATE accounts SET document = json_set(json_remove(document, '$.Equipment', '$.Stamina'), '$.Future', json('{"a":[1]}'), '$.Wallet.balances.1010101', 2)""");
        // What is stored for the session is not the text that the player was given.
        Assert.NotEqual(session, Ask("SELECT session FROM accounts"));
        server.Start();

        var login = server.Visit().Login;

        // The new Equipment section turns the two items into two pieces, numbered 1 and 2. The
        // empty item list below shows that they left the wallet and do not exist twice.
        Assert.Equal([new(1, 1010101, 1, false), new(2, 1010101, 1, false)], login.equipment);
        Assert.Equal((30, 0), (login.strength, login.itemList.Count));
        // The unknown section is still there after the visit, word for word.
        Assert.Equal("""{"a":[1]}""", JsonNode.Parse((string)Ask("SELECT document FROM accounts")!)!["Future"]!.ToJsonString());
    }

    [Fact]
    public void An_item_that_its_feature_does_not_know_stays_in_the_wallet_and_bars_nobody()
    {
        const int Unknown = 1019999;
        server.Visit().Edit(turn => turn.Of<Wallet>().balances.Change(Unknown, 2));

        Assert.Empty(server.Visit().Login.equipment);

        // The leftover is reported but does not stop the login.
        server.ExpectFailure($"2 of item {Unknown} must stay");
        Assert.Equal(2, server.Look("visitor", turn => turn.Of<Wallet>().balances.Held(Unknown)));
    }

    [Fact]
    public void No_file_holds_the_name_that_opens_an_account()
    {
        server.Visit("open-sesame");
        server.Restart();
        server.Stop();
        // Covers the database and its copies in all subfolders. Reading them as text is enough,
        // because plain letters survive it even in a binary file.
        Assert.DoesNotContain(Directory.GetFiles(server.Home, "*", SearchOption.AllDirectories), file => File.ReadAllText(file).Contains("open-sesame"));
    }

    [Fact]
    public void An_account_from_when_names_were_stored_still_opens()
    {
        var id = server.Visit("old").Login.id;
        server.Stop();
        // Recreates the layout of version 1: the name in plain text and no table of scores. The
        // next start must bring it up to date without losing the account.
        Ask("UPDATE accounts SET name = 'old'; DROP TABLE scores; PRAGMA user_version = 1");
        server.Start();
        Assert.Equal(id, server.Visit("old").Login.id);
    }

    [Fact]
    public void One_of_each_item_is_still_there_after_a_restart()
    {
        var tables = server.Tables;
        // Signs are left out; all other ids of the three tables are granted at once.
        var ids = tables._itemConfig.Keys.Concat(tables._equipmentConfig.Keys).Concat(tables._RuneConfig.Keys).Where(id => Items.KindOf(id) != ItemKind.Sign).ToList();
        server.Visit().Edit(turn => turn.Ledger.Grant(ids.Select(id => new Item(id, 1))));

        server.Restart();

        // Each kind of item ends up with its own keeper, so each is looked for there. Whatever has
        // no special keeper must be held by the ledger, at least once, since a new player may
        // already own some.
        server.Visit().Edit(turn => Assert.All(ids, id => Assert.True(Items.KindOf(id) switch
        {
            ItemKind.Hero => turn.Of<Heroes>().owned[id].IsUnlocked,
            ItemKind.Skin => turn.Of<Heroes>().owned.Values.Any(hero => hero.skins.Contains(id)),
            ItemKind.Avatar or ItemKind.AvatarFrame => turn.Of<RoleCard>().won.Contains(id),
            ItemKind.Relic => turn.Of<Relics>().owned.ContainsKey(id),
            ItemKind.Pet => turn.Of<Pets>().owned.Exists(pet => pet.petId == id),
            ItemKind.Rune => turn.Of<Runes>().owned.Exists(rune => rune.runeId == id),
            ItemKind.Equipment => turn.Of<Equipment>().pieces.Exists(piece => piece.equipmentId == id),
            ItemKind.TimeBox => turn.Of<BoxStages>().boxes.Exists(box => box.boxId == id),
            _ => turn.Ledger.Held(id) >= 1,
        })));
    }
}
