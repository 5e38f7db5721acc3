namespace Tovik.Game;

/// <summary>The equipment that the player owns and wears.</summary>
public sealed class EquipmentDataMgr
{
    public static EquipmentDataMgr Instance => Mirror.Of<EquipmentDataMgr>();

    /// <summary>The weapon worn, as a row of the equipment table; 0 without one.</summary>
    public int WeaponIndex { get; set; }

    public List<int> GetOnWearEntryList() => [];

    /// <summary>The name of a quality, with its step above it.</summary>
    public static string GetEquipmentTitleName(int quality, int qualityLevel) =>
        quality is < 1 or > 6 ? "" : LanguageMgr.GetMessageByTextId(2012000 + quality - 1) + (qualityLevel > 0 ? " +" + qualityLevel : "");
}
