namespace Tovik.Tables;

/// <summary>A place for a relic, open from a level of the altar on.</summary>
public sealed record AltarSlotData(int slotId, Enums.RelicsType type, int level)
{
    public const int FirstActive = 101;
    public const int FirstPassive = 201;

    public bool IsOpen(int altarLv) => level <= altarLv;
}
