namespace Tovik.Protocol;

/// <summary>Why a request was refused. A refusal has changed nothing and has no body.</summary>
public enum Code
{
    NotUnderstood = 20001,
    NotEnough = 20002,
    AlreadyTaken = 20003,
    ConditionNotMet = 20004,
    UnknownId = 20005,
    UsedUpToday = 20006,
    SessionUnknown = 20007,
    WrongPassword = 20008,
    Maintenance = 20009,
    NotOpenYet = 20010,
    NoRoom = 20011,
    Over = 20012,
    ServerFault = 20013,
    /// <summary>The game shows nothing of its own accord; the answer's message says more.</summary>
    Silent = 20014,
}
