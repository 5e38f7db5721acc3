namespace Tovik.Game;

/// <summary>A piece of equipment that the player may try in one run.</summary>
public sealed class TryEquipmentRecord
{
    public const int Held = 0;
    public const int Used = 1;

    /// <summary>0: none.</summary>
    public int equipmentId;
    public int state;

    /// <summary>The trial pieces that he went on to buy.</summary>
    public List<int> buyList = [];
}
