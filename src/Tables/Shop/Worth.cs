namespace Tovik.Tables;

/// <summary>What offers are worth, in diamonds: the measure of what everything costs.</summary>
public static class Worth
{
    public const float Dollar = 90;

    public static float Of(ItemConfig items, IEnumerable<AwardClassInfo> awards) => awards.Sum(award => (items.GetInfo(award.itemId)?.propValue ?? 0) * award.number);

    /// <summary>What badges promise: how many times the diamonds of the pack that costs as much, or of the next cheaper one for its share of the money.</summary>
    public static int Times(ConfigTables tables, PayInfo product, IEnumerable<AwardClassInfo> awards)
    {
        var packs = tables._payConfig.Rows.Where(pack => pack.isFirstDouble).OrderBy(pack => pack.Cents).ToList();
        var pack = packs.FindLast(pack => pack.Cents <= product.Cents) ?? packs[0];
        var diamonds = Of(tables._itemConfig, pack.awardList) * product.Cents / pack.Cents;
        return (int)(Of(tables._itemConfig, awards) / diamonds + 0.01f);
    }
}
