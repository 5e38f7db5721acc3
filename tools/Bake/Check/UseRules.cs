namespace Tovik.Bake.Check;

/// <summary>Whatever is asked for can be won somewhere, and of crests and shards each that can be won is of use.</summary>
internal static class UseRules
{
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        // The first tables of a game lead nowhere yet.
        if (t._probabilityConfig.IsEmpty || t._heroConfig.IsEmpty || t._HeroSkinConfig.IsEmpty || t._RelicsConfig.IsEmpty)
            return;
        var (given, taken) = (c.Given.Select(gift => gift.ItemId).ToHashSet(), c.Taken.Select(price => price.ItemId).ToHashSet());
        foreach (var (at, itemId) in c.Taken.Distinct())
            at.Need(given.Contains(itemId), $"asks for item {itemId}, which nothing gives");
        foreach (var (at, itemId) in c.Given.Distinct())
            at.Need(Items.KindOf(itemId) is not (ItemKind.HeroPiece or ItemKind.SkinPiece or ItemKind.RelicPiece) || taken.Contains(itemId), $"gives item {itemId}, which nothing takes");
    }
}
