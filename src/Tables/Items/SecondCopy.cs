namespace Tovik.Tables;

/// <summary>Heroes, skins and relics are owned once. This is what each further one turns into.</summary>
public static class SecondCopy
{
    /// <summary>Null for any other item, and for one without a row.</summary>
    public static AwardClassInfo? Of(ConfigTables tables, int itemId) => Items.KindOf(itemId) switch
    {
        ItemKind.Hero when tables._heroConfig.GetInfo(itemId) is { } hero =>
            new() { itemId = hero.pieceId, number = tables.GetCommonParam().HeroTransform },
        ItemKind.Skin when tables._itemConfig.GetInfo(itemId) is { } skin =>
            new() { itemId = (int)Enums.CurrencyType.Diamond, number = (int)MathF.Round(skin.propValue) },
        ItemKind.Relic when tables._RelicsConfig.GetInfo(itemId, 1) is { } relic =>
            new() { itemId = relic.pieceId, number = tables.GetCommonParam().RelicsTransform },
        _ => null,
    };
}
