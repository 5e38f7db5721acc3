namespace Tovik.Game;

/// <summary>The reward for a set of equipment.</summary>
public sealed class CollectionRecord
{
    public int index;
    public List<int> usedList = [];

    /// <summary>An <see cref="AwardStatue"/>.</summary>
    public int statue = AwardStatue.NotReached;
}
