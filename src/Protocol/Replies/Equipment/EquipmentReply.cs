namespace Tovik.Protocol;

/// <summary>All pieces in the order in which they were won, and the goals of the collection.</summary>
public sealed record EquipmentReply(List<EquipmentEntry> equipmentList, List<GoalEntry> collection) : Reply;
