namespace Tovik.Tables;

/// <summary>What offers are worth, in diamonds: the measure of what everything costs.</summary>
public static class Worth
{
    public const float Dollar = 90;

    public static float Of(ItemConfig items, IEnumerable<AwardClassInfo> awards) => awards.Sum(award => (items.GetInfo(award.itemId)?.propValue ?? 0) * award.number);

    /// <summary>How many times the diamonds that the same money buys, as badges say it.</summary>
    public static int Times(ItemConfig items, PayInfo product, IEnumerable<AwardClassInfo> awards) => (int)MathF.Round(Of(items, awards) / (product.Dollars * Dollar));
}
