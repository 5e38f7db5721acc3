namespace Tovik.Tables;

/// <summary>What goods cost for which there is no price list.</summary>
public static class ShopPrice
{
    /// <summary>In diamonds; at least one.</summary>
    /// <param name="discount">In tenths of the full price.</param>
    public static int InDiamonds(this ConfigTables tables, int itemId, int number, int discount) =>
        Reduced(tables._itemConfig[itemId].propValue * number, discount);

    /// <summary>In what the daily shop takes there.</summary>
    public static int Of(this ConfigTables tables, ShopDailyInfo row, int itemId, int number, int discount) => row.payType switch
    {
        0 => 0,
        (int)Enums.CurrencyType.Gold => Reduced(tables.GetCommonParam().drawingValue * number, discount),
        _ => tables.InDiamonds(itemId, number, discount),
    };

    private static int Reduced(float price, int discount) => Math.Max(1, (int)MathF.Round(price * discount / 10));
}
