using System.Numerics;

namespace Tovik.Game;

/// <summary>The figure that an item's row names: that of a hero or a pet.</summary>
public static class ItemModel
{
    public static Node? Make(int itemId, Node parent)
    {
        var tables = ConfigAssetsMgr.Instance;
        if (tables._itemConfig.GetInfo(itemId) is not { } item || tables.itemTemplateConfig.GetObject(item.templateName) is not { } template)
            return null;
        var model = template.Make(parent);
        (model.LocalPosition, model.LocalRotation, model.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        model.On = true;
        return model;
    }
}
