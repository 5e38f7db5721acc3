namespace Tovik.Protocol;

/// <summary>A goal of the equipment collection with the targets that count already.</summary>
public sealed record GoalEntry(int index, int statue, List<int> usedList)
{
    public const int Claimed = 0;
    public const int Ready = 1;
    public const int Open = 2;
}
