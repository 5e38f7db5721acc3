namespace Tovik.Game;

public static class AwardCells
{
    private const float UsualSize = 104;
    private const float UsualCount = 27;

    /// <summary>Makes a cell for each reward, in place of those that are there. Small cells keep readable numbers.</summary>
    public static void Fill(this Template cell, Node group, List<AwardClassInfo> awards, float size)
    {
        foreach (var old in group.Children.ToArray())
            old.Destroy();
        foreach (var award in awards)
        {
            var item = cell.Make(group).Get<UIAwardItem>()!;
            (item.Node.Area!.Size, item.numberText!.size) = (new(size), UsualCount * MathF.Sqrt(size / UsualSize));
            item.InitData(new() { itemId = award.itemId, number = award.number });
        }
    }
}
