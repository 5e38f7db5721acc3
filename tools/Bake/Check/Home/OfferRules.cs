/*
 * Checks that goods have their texts, that what is sold for money refers to products, and that the
 * products have a usable price. Look tests the products and the paired offers itself, then passes
 * the tables on to Shop, Gifts and Draws. Those three only test references; whether a price is
 * fair is judged in other classes, such as GiftRules.
 */
using System.Globalization;

namespace Tovik.Bake.Check;

/// <summary>Whatever is sold has a name, and a product where it costs money.</summary>
internal static class OfferRules
{
    /// <summary>
    /// Rows with this way of paying hold a product id in price. It fits the tables that are
    /// compared with it here; _giftConfig and _SeasonShopConfig use other numbers.
    /// </summary>
    private const int Money = 2;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Each(t._payConfig, (row, at) =>
        {
            at.Text(row.desLanguageId);
            // The invariant culture reads "4.99" alike on each machine. Text that is no number
            // fails, and so do 0 and negative prices.
            var isPrice = decimal.TryParse(row.price, CultureInfo.InvariantCulture, out var price) && price > 0;
            at.Need(isPrice, $"\"{row.price}\" is no price");
        });
        c.Each(t._TryEpqtConfig, (row, at) => at.Products(row.payId_normal, row.payId_discount));
        Shop(c, t);
        Gifts(c, t);
        Draws(c, t);
    }

    private static void Shop(Inspection c, ConfigTables t)
    {
        c.Each(t._piggyBankConfig, (row, at) => at.Products(row.id));
        c.Each(t._foundationConfig, (row, at) => at.Products(row.silverPayId, row.goldPayId));
        c.Each(t._InvestConfig, (row, at) =>
        {
            at.Text(row.languageId);
            // For other ways of paying, price is no product id and must not be looked up as one.
            if (row.payType == Money)
                at.Products(row.price);
        });
        c.Each(t._monthConfig, (row, at) =>
        {
            at.Text(row.nameLanguageId);
            at.Products(row.payId);
        });
        c.Each(t.vipLevelConfig, (row, at) =>
        {
            foreach (var reward in row.f_reward)
                at.Award(reward.id, reward.num);
            // A level with gift id 0 has no gift to sell.
            if (row.f_gift_id != 0)
                at.Products(row.f_gift_id);
        });
    }

    private static void Gifts(Inspection c, ConfigTables t)
    {
        // In this table 1 means that the gift is sold, and its own id is then the product id.
        c.Each(t._giftConfig, (row, at) =>
        {
            if (row.payType == 1)
                at.Products(row.id);
        });
        c.Each(t._DaysGiftConfig, (row, at) => at.Products(row.id));
        c.Each(t._timeGiftConfig, (row, at) =>
        {
            at.TextWith(row.languageId, 1);
            at.Products(row.id);
        });
        c.Each(t._stageGiftConfig, (row, at) => at.Products(row.id));
        c.Each(t._activityGiftConfig, (row, at) => at.Products(row.id));
        c.Each(t._SevenNewPayConfig, (row, at) => at.Products(row.payId));
        c.Each(t._PassPayConfig, (row, at) => at.Products(row.payId));
    }

    /// <summary>
    /// Keys, drops and score items are checked by id for the draws; the shops beside them need a
    /// product only in rows paid with money.
    /// </summary>
    private static void Draws(Inspection c, ConfigTables t)
    {
        c.Each(t._GeneralRaffleConfig, (row, at) =>
        {
            at.Text(row.nameId);
            at.Takes(row.keyId);
            at.Item(row.integralId);
            at.Drops(row.probabilityId);
            at.Picture("others", row.iconName);
        });
        c.Each(t._GeneralRaffleShopConfig, (row, at) =>
        {
            if (row.payType == Money)
                at.Products(row.price);
        });
        c.Each(t._CallBoxConfig, (row, at) =>
        {
            at.Text(row.nameId);
            at.Text(row.childTitleId);
            at.Takes(row.keyId);
            at.Drops(row.probalityId);
        });
        // The way of paying stands in typeId here, not in payType.
        c.Each(t._CallShopConfig, (row, at) =>
        {
            at.Text(row.mesId);
            if (row.typeId == Money)
                at.Products(row.price);
        });
        c.Each(t._CallVipConfig, (row, at) =>
        {
            at.Text(row.nameId);
            at.Text(row.mesId);
            at.Products(row.payId);
        });
        c.Each(t._SeasonShopConfig, (row, at) =>
        {
            // This table marks a sale for money with 3, so the constant Money would pick the wrong
            // rows.
            if (row.payType == 3)
                at.Products(row.price);
        });
    }
}
