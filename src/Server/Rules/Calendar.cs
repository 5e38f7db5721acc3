namespace Tovik.Server;

/// <summary>The day that an account lives in. All its daily state turns over at one moment; a clock set back turns nothing.</summary>
public sealed class Calendar : ISection
{
    public Day today;

    internal bool TurnOver(Turn turn)
    {
        var last = today;
        if (Day.Of(turn.Now).Number <= last.Number)
            return false;
        today = Day.Of(turn.Now);
        foreach (var section in turn.All<IDaily>())
            section.NewDay(turn, last);
        turn.Count(Enums.TaskOverAllType.LogIn);
        return true;
    }
}
