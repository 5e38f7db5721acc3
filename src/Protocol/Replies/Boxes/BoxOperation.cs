namespace Tovik.Protocol;

/// <summary>What can be done with a time box.</summary>
public enum BoxOperation
{
    Unlock = 1,
    Open = 2,
    OpenAtOnce = 3,
    Raise = 4,
    Hasten = 5,
}
