namespace Tovik.Protocol;

/// <summary>A surprise box beside that of the day. Its contents are written as in the tables; "0" for none.</summary>
public sealed record SurpriseBoxEntry(int boxId, int boxType, string itemsReward, int pickupState, string itemsProbability, decimal price)
{
    public const int Closed = 0;
    public const int Ready = 1;
    public const int Taken = 2;
}
