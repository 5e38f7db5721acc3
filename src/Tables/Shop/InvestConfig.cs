namespace Tovik.Tables;

/// <summary>The plans of the invest bank.</summary>
public sealed class InvestConfig : KeyedConfig<InvestInfo>
{
    public InvestInfo? GetInfo(int pageId, int blockId, int days) =>
        Rows.FirstOrDefault(row => row.pageId == pageId && row.blockId == blockId && row.days == days);

    /// <summary>The first day of the plan that a product opens.</summary>
    public InvestInfo? SoldBy(int payId) => Rows.FirstOrDefault(row => row is { payType: InvestInfo.ForMoney, days: 1 } && row.price == payId);

    /// <summary>What a plan pays out after one day and up to another.</summary>
    public int Payout(int pageId, int blockId, int after, int upTo) =>
        Rows.Where(row => row.pageId == pageId && row.blockId == blockId && row.days > after && row.days <= upTo).Sum(row => row.awardList[0].number);

    public int GetMaxDay(int pageId) => Rows.Where(row => row.pageId == pageId).Select(row => row.days).Append(1).Max();
}
