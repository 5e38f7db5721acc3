namespace Tovik.Bake.Check;

/// <summary>
/// What an offer has to bring, by what is paid for it; every table that sells something asks here. All worth is in diamonds, as
/// the items' own rows say.
/// </summary>
internal static class WorthRules
{
    /// <summary>Numbers in an offer are round ones.</summary>
    private const float Rounding = 0.02f;

    /// <summary>Diamonds are the measure itself, and whoever tries a weapon buys that very one.</summary>
    private static bool IsMeasured(int payId) => payId is not (>= 101 and <= 106 or >= 5001 and <= 5014);

    /// <summary>How many times the diamonds that the same money buys.</summary>
    private static int Times(int payId) => payId switch
    {
        >= 301 and <= 305 or >= 1301 and <= 1310 => 4, // chapters and VIP levels
        >= 401 and <= 405 or >= 611 and <= 626 or >= 702 and <= 801 or >= 2101 and <= 2299 or >= 7010 and <= 7999 or >= 9010 => 3, // what comes and goes
        _ => 2,
    };

    /// <summary>The products that are worth what they hold, and what a card gives from day to day. Where a feature pays out in other ways, it asks <see cref="Money"/> itself.</summary>
    public static void Look(Inspection c) => c.Each(c.Tables._payConfig, (product, at) =>
    {
        if (product.awardList.Count > 0)
            Money(at, product, Of(c, product.awardList) + (c.Tables._monthConfig.GetInfoByPayId(product.id) is { } card ? card.Days * card.diamondAward : 0));
    });

    public static float Of(Inspection c, IEnumerable<AwardClassInfo> awards) => Worth.Of(c.Tables._itemConfig, awards);

    public static float Of(Inspection c, int itemId, float number) => (c.Tables._itemConfig.GetInfo(itemId)?.propValue ?? 0) * number;

    public static void Money(Place at, PayInfo product, float worth)
    {
        if (IsMeasured(product.id))
            Between(at, worth, product.Dollars * Worth.Dollar * Times(product.id), float.MaxValue);
    }

    public static void Diamonds(Place at, float price, float worth) => Between(at, worth, price, 2 * price);

    /// <param name="price">What the tickets, coins or keys are worth.</param>
    /// <param name="average">With jackpots and sure prizes.</param>
    public static void Ticket(Place at, float price, float average) => Between(at, average, price, 1.5f * price);

    public static void Video(Place at, float worth) => Between(at, worth, 10, 30);

    private static void Between(Place at, float worth, float least, float most)
    {
        at.Need(worth >= least * (1 - Rounding) - 1, $"is worth {worth:0.#} diamonds, and has to be worth {least:0.#}");
        at.Need(worth <= most * (1 + Rounding) + 1, $"is worth {worth:0.#} diamonds, which is more than {most:0.#}");
    }
}
