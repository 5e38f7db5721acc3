/*
 * Opens stored accounts, one JSON file for each release, and checks that the server understands
 * and keeps what they hold. One test writes a file's document straight into the database of a
 * stopped server, starts it, touches the sections and compares what is stored afterwards with the
 * file. The other uses reflection to demand that the file of the current version fills each public
 * field of each section. Together they make a renamed or forgotten field show up as a path or a
 * name.
 */
using System.Reflection;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;
using Tovik.Server;

namespace Tovik.Tests.Server;

/// <summary>
/// An account of each release, with something in every section. It opens with all of that: whoever renames what is stored takes
/// it from every player. The file of the coming release grows with it; the others never change.
/// </summary>
public sealed class ReleaseTests
{
    private static readonly string Folder = Path.Combine(Project.Root, "tests", "Server", "Accounts", "Releases");

    /// <summary>
    /// The file names are the test cases, so a file added to the folder is tested without a change
    /// here.
    /// </summary>
    public static TheoryData<string> Releases => [.. Directory.GetFiles(Folder).Select(file => Path.GetFileNameWithoutExtension(file))];

    [Theory]
    [MemberData(nameof(Releases))]
    public void Its_account_opens_with_all_that_it_had(string release)
    {
        var kept = AccountOf(release);
        using var server = TestServer.Open();
        server.Visit();
        // The document is replaced while the server is down, so that it has to read the new one
        // when it starts. The update needs no condition because one visitor is all the database
        // holds.
        server.Stop();
        Ask(server, "UPDATE accounts SET document = $0", kept.ToJsonString());
        server.Start();

        var known = new HashSet<string>();
        // Touches each section, and so has it stored as it was understood.
        server.Edit("visitor", turn => known.UnionWith(turn.All<ISection>().Select(section => section.GetType().Name)));
        var stored = JsonNode.Parse((string)Ask(server, "SELECT document FROM accounts")!)!;

        // The server keeps sections that it does not know, so a renamed one would pass the
        // comparison below untouched. Only the names of the known sections give it away.
        Assert.Empty(kept.Select(section => section.Key).Except(known));
        // Goes through what the file has, so fields that are new in the stored document are no
        // loss. Arrays of different length are reported as a whole, other differences by their
        // exact path, such as .RoleCard.name.
        Assert.Empty(Lost(kept, stored, ""));
        Assert.Equal((string?)kept["RoleCard"]!["name"], server.Visit().Login.nickName);
    }

    [Fact]
    public void The_coming_one_has_something_in_every_section()
    {
        var kept = AccountOf(Release.AppVersion);
        using var server = TestServer.InMemory();
        var missing = new List<string>();
        // The new account only lends its list of sections; the values that are checked come from
        // the file.
        server.Edit("new", turn =>
        {
            foreach (var section in turn.All<ISection>())
                foreach (var field in section.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
                    if (IsEmpty(kept[section.GetType().Name]?[field.Name]))
                        missing.Add($"{section.GetType().Name}.{field.Name}");
        });
        Assert.True(missing.Count == 0, $"{Release.AppVersion}.json in {Folder} has nothing in {string.Join(", ", missing)}");
    }

    private static JsonObject AccountOf(string release) => JsonNode.Parse(File.ReadAllText(Path.Combine(Folder, $"{release}.json")))!.AsObject();

    private static object? Ask(TestServer server, string sql, params object[] values)
    {
        // Without pooling the file is let go when the connection is disposed, so the server can
        // open it undisturbed.
        using var database = new SqliteConnection($"Data Source={ServerFolder.DatabaseIn(server.Home)};Pooling=False");
        database.Open();
        using var command = new SqliteCommand(sql, database);
        // Values are bound by position: the first is $0, the second $1.
        foreach (var (at, value) in values.Index())
            command.Parameters.AddWithValue($"${at}", value);
        return command.ExecuteScalar();
    }

    /// <summary>
    /// Zero, false and empty text count as nothing, because a field that was lost would read the
    /// same and the loss would stay hidden.
    /// </summary>
    private static bool IsEmpty(JsonNode? node) => node switch
    {
        null => true,
        JsonObject fields => fields.Count == 0,
        JsonArray items => items.Count == 0,
        _ => node.ToJsonString() is "0" or "false" or "\"\"",
    };

    /// <summary>What is no longer there, or not the same.</summary>
    private static IEnumerable<string> Lost(JsonNode? kept, JsonNode? stored, string path) => (kept, stored) switch
    {
        (JsonObject fields, JsonObject) => fields.SelectMany(field => Lost(field.Value, stored[field.Key], $"{path}.{field.Key}")),
        (JsonArray items, JsonArray left) when left.Count == items.Count => items.Zip(left).SelectMany((pair, at) => Lost(pair.First, pair.Second, $"{path}[{at}]")),
        _ => JsonNode.DeepEquals(kept, stored) ? [] : [path],
    };
}
