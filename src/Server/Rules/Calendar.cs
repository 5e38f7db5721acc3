namespace Tovik.Server;

/// <summary>The day that an account lives in. All its daily state turns over at one moment.</summary>
public sealed class Calendar : ISection
{
    /// <summary>Nobody played before it: a clock that says so has lost its time.</summary>
    private static readonly Day Earliest = new(new DateOnly(2025, 1, 1));

    public Day today;

    /// <summary>While the clock is behind: the day from which it was set back.</summary>
    public Day? right;

    /// <summary>The first of the days that are bought now. Counted from a date that is behind, they would be over on the right one.</summary>
    public Day FirstPaid => right ?? today;

    internal bool TurnOver(Turn turn)
    {
        var last = today;
        today = Day.Of(turn.Now);
        // A clock set back turns nothing. But its day counts, or nothing would turn until the date at which it stood before.
        if (today.Number <= last.Number)
        {
            if (today == last)
                return false;
            // One that was ahead comes back to a day of the account's life.
            if (today.Number < FirstOf(turn).Number)
                right ??= last;
            foreach (var section in turn.All<IDaily>())
                section.SetBack(turn, last);
            return false;
        }
        if (right?.Number <= today.Number)
            right = null;
        // It lives on before its first day: the account was made while the clock was ahead.
        else if (today.Number < FirstOf(turn).Number && last.Number >= Earliest.Number && today.Number - last.Number <= Day.InWeek)
            BeginOn(turn, last);
        foreach (var section in turn.All<IDaily>())
            section.NewDay(turn, last);
        turn.Count(Enums.TaskOverAllType.LogIn);
        return true;
    }

    private static Day FirstOf(Turn turn) => Day.Of(turn.Of<RoleCard>().registered);

    private void BeginOn(Turn turn, Day first)
    {
        right = null;
        var days = first.Number - FirstOf(turn).Number;
        foreach (var section in turn.All<IDated>())
            section.Move(days);
        turn.Of<Schedule>().SetBack(turn, first);
    }
}
