/*
 * Checks that the needed items exist and that items and avatars have the texts, pictures,
 * templates and sources they refer to. Look first asks for the fixed ids, then runs the local
 * function Item on each item and another check on each avatar. The kind that Items.KindOf gives
 * for an id decides which extra rules an item must keep.
 */
namespace Tovik.Bake.Check;

/// <summary>Items, chests, drops and avatars.</summary>
internal static class ItemRules
{
    /// <summary>
    /// Ids that the item table must hold, besides those in Tokens.
    /// </summary>
    private static readonly int[] Needed =
    [
        1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13, 16, 17, 18, 19, 20, 21, 22, 24, 26, 28, 30, 32, 33, 34, 35, 36, 37, 38, 39,
        101, 102, 103, 104, 105, 106,
        200, 201, 202, 203, 204, 206, 207, 208, 209, 210, 211, 212, 213, 214, 215, 216, 219, 220, 2001, 2002,
        501, 502, 503, 504, 505, 506, 507, 508, 509, 510,
        401, 601, 701,
    ];

    /// <summary>
    /// These ids are both required and held to the token rule in Item.
    /// </summary>
    private static readonly int[] Tokens = [23, 25, 27, 29, 31, 40, 41, 42, 43, 99];

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Needs(t._itemConfig, [.. Needed, .. Tokens]);
        c.Each(t._itemConfig, Item);
        c.Each(t._PalyerIconConfig, (avatar, at) =>
        {
            at.Item(avatar.itemId);
            at.TextWithNumber(avatar.languageId);
            at.Need(avatar.lockedType is >= AvatarLock.Item and <= AvatarLock.PetForm, $"there is no way {avatar.lockedType} to unlock it");
            // What lockValue means depends on lockedType: an item id for Item, a stage id for
            // Stage. For other ways it is not looked up here.
            var which = avatar.lockValue;
            if (avatar.lockedType == AvatarLock.Item)
            {
                at.Item(which);
                // A hero needs a row in the hero table besides its item; other kinds pass.
                at.Need(Items.KindOf(which) != ItemKind.Hero || t._heroConfig.GetInfo(which) != null, $"there is no hero {which}");
            }
            if (avatar.lockedType == AvatarLock.Stage)
                at.Need(t._stageConfig.Keys.Contains(which), $"there is no stage {which}");
        });

        void Item(ItemInfo item, Place at)
        {
            var kind = Items.KindOf(item.itemId);
            at.Text(item.nameId);
            at.Text(item.desId);
            at.Picture("items", item.iconName);
            if (item.loadSpName != "")
                at.Picture("items", item.loadSpName);
            at.Picture("items", item.frameName);
            // An empty template name is allowed here, and the kind chooses the folder where a
            // given one is looked for.
            if (item.templateName != "")
                at.Template(kind switch { ItemKind.Hero => "heroes", ItemKind.Pet => "pets", _ => "pickups" }, item.templateName);
            var isToken = Tokens.Contains(item.itemId) || kind == ItemKind.RelicPiece;
            // This works one way only: a listed token must have the type, but an item with that
            // type need not be listed.
            at.Need(!isToken || item.IsToken, "is a token, so its type is 16");
            at.Need(kind != ItemKind.Skin || item.propValue > 0, "is a skin without a price for a second copy");
            at.Need(kind != ItemKind.TimeBox || c.Names.Holds(item.templateName, "StageBoxFly"), "its template needs a StageBoxFly");
            // The item's own id serves as the id of its drops.
            if (item.useType == Enums.UseType.Employ)
                at.Drops(item.itemId);
        }
    }
}
