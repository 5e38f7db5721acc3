using Tovik.Samples;

namespace Tovik.Tests;

/// <summary>Holds the game's books against the server's, from the moment at which it is made.</summary>
internal sealed class Audit(GameWorld game)
{
    private readonly Dictionary<Enums.TaskOverAllType, long> before = Totals();

    /// <summary>What the game has booked and counted by itself is what a new login brings.</summary>
    public void Close()
    {
        var counted = Enum.GetValues<Enums.TaskOverAllType>().Select(what => $"{what}: {TaskRoutes.Add(what, before.GetValueOrDefault(what), TaskRecordControl.Instance.Count(what))}");
        var totals = Totals();
        Assert.Equal(Enum.GetValues<Enums.TaskOverAllType>().Select(what => $"{what}: {totals.GetValueOrDefault(what)}"), counted);

        var booked = Holdings.All();
        SampleAccount.LogIn(server: SampleAccount.Server);
        game.World.Load("Game");
        game.Live(1);
        Assert.Equal(Holdings.All(), booked);
    }

    private static Dictionary<Enums.TaskOverAllType, long> Totals() => SampleAccount.Look(turn => new Dictionary<Enums.TaskOverAllType, long>(turn.Of<Tovik.Server.Counts>().totals));
}
