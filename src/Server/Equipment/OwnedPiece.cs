namespace Tovik.Server;

/// <summary>A piece of equipment that a player has.</summary>
public sealed class OwnedPiece
{
    public int id;
    public int equipmentId;
    public int level = 1;
    public bool isWorn;

    public EquipmentEntry ToEntry() => new(id, equipmentId, level, isWorn);
}
