namespace Tovik.Server;

/// <summary>The day that an account lives in. All its daily state turns over at one moment.</summary>
public sealed class Calendar : ISection
{
    public Day today;

    internal bool TurnOver(Turn turn)
    {
        var last = today;
        today = Day.Of(turn.Now);
        // A clock set back turns nothing. But its day counts, or nothing would turn until the date at which it stood before.
        if (today.Number <= last.Number)
        {
            if (today != last)
                foreach (var section in turn.All<IDaily>())
                    section.SetBack(turn, last);
            return false;
        }
        foreach (var section in turn.All<IDaily>())
            section.NewDay(turn, last);
        turn.Count(Enums.TaskOverAllType.LogIn);
        return true;
    }
}
