namespace Tovik.Tables;

/// <summary>What comes and goes by the calendar. The game is told of the first four; the features of the others ask the server for themselves.</summary>
public enum ActivityKind
{
    EventRaffle = 1,
    FairChest,
    Festival,
    Pass,
    DailyRaffle,
    TicketRaffle,
    SurpriseBoxes,
    Event,
    Wheel,
}
