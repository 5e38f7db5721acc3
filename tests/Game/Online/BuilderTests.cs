/*
 * Calls the public builders of ServerSystem through reflection with made-up arguments and gives
 * the results to the server's own reader. Misread sorts them: null means that no rule reads the
 * operation, so the call must equal a line of bodies.txt; an empty text passes, and other text
 * must stand in Unread.
 */
using System.Reflection;
using Tovik.Server;

namespace Tovik.Tests.Game.Online;

public sealed class BuilderTests
{
    /// <summary>What the server knows better than any game.</summary>
    private static readonly string[] Unread = ["gold, diamonds, expr, strength", "modules", "num", "pass", "score", "stageId", "power"];

    [Fact]
    public void The_servers_rules_read_all_that_a_builder_sends() => Assert.All(Built(), sent =>
    {
        var misread = Misread(sent.Call);
        Assert.True(misread is null or "" || Unread.Contains(misread), $"{sent.Name}: {misread}");
    });

    /// <summary>What no rule answers stands in a table.</summary>
    [Fact]
    public void Every_other_builder_sends_its_line_of_the_table()
    {
        // Looks at the first character, so the table may hold no empty line. Both sides are sorted
        // before they are compared.
        var table = File.ReadLines(Path.Combine(Project.Root, "tests", "Game", "Online", "bodies.txt")).Where(line => line[0] != '#');
        var built = Built().Where(sent => Misread(sent.Call) == null).Select(sent => $"{sent.Name} {(int)sent.Call.Op} {sent.Call.Text}".TrimEnd());
        Assert.Equal(table.Order(), built.Order());
    }

    private static IEnumerable<(string Name, Call Call)> Built() => typeof(ServerSystem).GetMethods(BindingFlags.Public | BindingFlags.Static)
        .Where(builder => builder.ReturnType.IsAssignableTo(typeof(Call)) && builder.Name != nameof(ServerSystem.Game_Register))
        .Select(builder => (builder.Name, (Call)builder.Invoke(null, [.. builder.GetParameters().Select(Argument)])!));

    private static string? Misread(Call call)
    {
        try
        {
            return Visitor.Misread(call.Op, call.Text);
        }
        catch (Refusal refusal)
        {
            // A refusal becomes text with a colon, which matches nothing in Unread and so fails
            // the first test.
            return $"{refusal.Code}: {call.Text}";
        }
    }

    private static object Argument(ParameterInfo parameter)
    {
        // Values follow the position, so swapped parameters show: a second string is "s+2", a
        // second int 2.
        var place = parameter.Position + 1;
        if (parameter.ParameterType.IsEnum)
            return Enum.ToObject(parameter.ParameterType, place);
        object[] kinds =
        [
            place, 5_000_000_000 + place, true, $"s+{place}", new List<int> { place, 0 },
            new List<PropItem> { new() { itemId = place, number = place * 10 } },
            new Dictionary<string, int> { ["9"] = place, ["3"] = 1 },
            new Synthesis2048Data { level = [2, 3], nowScore = 12, score = 40 }, new RunInfo(), new BoxRunInfo(),
        ];
        // Throws unless exactly one sample fits, so a builder with a new parameter type needs a
        // new entry above.
        return kinds.Single(parameter.ParameterType.IsInstanceOfType);
    }
}
