namespace Tovik.Tables;

/// <summary>The lists of tasks, in the order in which they hear what was done. Each numbers in its own way what it counts.</summary>
public enum TaskList
{
    /// <summary>The tasks of a limited activity, by type.</summary>
    Activity,

    /// <summary>The achievements, by line.</summary>
    Achievements,

    /// <summary>The tasks of the day, by id.</summary>
    Daily,

    /// <summary>The tasks that give raffle tickets, by id.</summary>
    TicketRaffle,

    /// <summary>The goals of the first week and of the festivals, by mission.</summary>
    SevenDays,

    /// <summary>The tasks of an event raffle, by mission.</summary>
    EventRaffle,
}
