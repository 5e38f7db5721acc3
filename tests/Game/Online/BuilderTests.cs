using System.Reflection;

namespace Tovik.Tests.Game.Online;

public sealed class BuilderTests
{
    [Fact]
    public void Every_builder_sends_its_line_of_the_table()
    {
        var table = File.ReadLines(Path.Combine(Project.Root, "tests", "Game", "Online", "bodies.txt")).Where(line => line[0] != '#');
        var built = typeof(ServerSystem).GetMethods(BindingFlags.Public | BindingFlags.Static)
            .Where(builder => builder.ReturnType.IsAssignableTo(typeof(Call)) && builder.Name != nameof(ServerSystem.Game_Register))
            .Select(builder => (builder.Name, Call: (Call)builder.Invoke(null, [.. builder.GetParameters().Select(Argument)])!))
            .Select(sent => $"{sent.Name} {(int)sent.Call.Op} {sent.Call.Text}".TrimEnd());
        Assert.Equal(table.Order(), built.Order());
    }

    private static object Argument(ParameterInfo parameter)
    {
        var place = parameter.Position + 1;
        if (parameter.ParameterType.IsEnum)
            return Enum.ToObject(parameter.ParameterType, place);
        object[] kinds =
        [
            place, 5_000_000_000 + place, true, $"s+{place}", new List<int> { place, 0 },
            new List<PropItem> { new() { itemId = place, number = place * 10 } },
            new Dictionary<string, int> { ["9"] = place, ["3"] = 1 },
            new Synthesis2048Data { level = [2, 3], nowScore = 12, score = 40 },
        ];
        return kinds.Single(parameter.ParameterType.IsInstanceOfType);
    }
}
