using System.IO.Compression;

namespace Tovik.Core;

/// <summary>The holder of all tables, and of the lists in which they look up pictures and templates by name.</summary>
public sealed class ConfigAssetsMgr : ConfigTables
{
    private static readonly Lazy<ConfigTables> Shipped = new(static () =>
    {
        var tables = new ConfigTables();
        tables.Load(Library.Folder);
        return tables;
    });

    public VirtualModeListConfig itemSpriteConfig = new("items");
    public VirtualModeListConfig itemTemplateConfig = new("pickups", "heroes", "pets");
    public VirtualModeListConfig _equipmentSpriteConfig = new("equipment");
    public VirtualModeListConfig _skillSpriteConfig = new("skills");
    public VirtualModeListConfig _talentSpriteConfig = new("talents");
    public VirtualModeListConfig _chapterIconConfig = new("chapters");
    public VirtualModeListConfig _mapItemListConfig = new("grounds");
    public VirtualModeListConfig _enemyListConfig = new("enemies");
    public VirtualModeListConfig _storyTemplateConfig = new("speakers");
    public VirtualModeListConfig _petSkillIconConfig = new("petskills");

    /// <summary>The pets in full size; their items have the same names.</summary>
    public VirtualModeListConfig petSpriteConfig = new("pets");
    public VirtualModeListConfig _HeroOtherIconConfig = new("heroskills");
    public VirtualModeListConfig _eventPanelConfig = new("events");
    public VirtualModeListConfig _OtherSpriteConfig = new("others");

    /// <summary>The group of bundles that the login has named.</summary>
    public string groupVersion = "";

    public ConfigAssetsMgr() => Take(BuiltIn);

    /// <summary>The tables of the content folder, which all worlds and a server in the same process share.</summary>
    public static ConfigTables BuiltIn => Shipped.Value;

    public static ConfigAssetsMgr Instance => Global.Of<ConfigAssetsMgr>();

    private VirtualModeListConfig[] BundledLists => [_mapItemListConfig, _chapterIconConfig, _enemyListConfig, _eventPanelConfig];

    public void SetAssetsGroupVersion(string groupStr) => groupVersion = groupStr;

    /// <summary>Forgets what bundles have brought.</summary>
    public void UseBuiltIn()
    {
        Take(BuiltIn);
        foreach (var list in BundledLists)
            list.Bundled = null;
    }

    /// <summary>Takes the tables of a bundle: all, or none when one can't be read.</summary>
    public void LocalLoadAsset(ZipArchive bundle)
    {
        if (TakeBundle(bundle) is { Count: > 0 } lacking)
            Debugger.Log($"The bundle lacks these tables, so the built-in ones stay: {string.Join(", ", lacking)}");
    }

    /// <summary>Takes its grounds, chapter pictures, enemies and event panels in the same way.</summary>
    public void LocalLoadAsset_Template(ZipArchive bundle)
    {
        var content = new TemplateBundle(bundle);
        foreach (var list in BundledLists)
            list.Bundled = content;
    }
}
