namespace Tovik.Game;

/// <summary>A gift page: what was taken, and when all of it comes back.</summary>
public sealed class NormalGiftRecord
{
    public List<int> usedIdList = [];

    /// <summary>In universal time.</summary>
    public DateTime end;
}
