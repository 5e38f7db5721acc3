namespace Tovik.Protocol;

/// <summary>A piece of equipment: its own id, its row, its level.</summary>
public sealed record EquipmentEntry(int id, int equipmentId, int lv, bool isWear);
