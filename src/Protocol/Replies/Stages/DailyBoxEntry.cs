namespace Tovik.Protocol;

/// <summary>A box of the daily challenge.</summary>
public sealed record DailyBoxEntry(int id, int state)
{
    public const int NotReached = 0;
    public const int Claimed = 1;
    public const int Ready = 2;
}
