namespace Tovik.Game;

/// <summary>A piece of equipment that the player owns.</summary>
public sealed class EquipmentData
{
    /// <summary>Its row.</summary>
    public int equipmentIndex;
    public int level = 1;
    public bool isWear;

    /// <summary>What the server calls this very piece.</summary>
    public int id;

    public EquipmentInfo? Row => ConfigAssetsMgr.Instance._equipmentConfig.GetInfo(equipmentIndex);

    public static EquipmentData Of(EquipmentEntry entry) => new() { id = entry.id, equipmentIndex = entry.equipmentId, level = entry.lv, isWear = entry.isWear };
}
