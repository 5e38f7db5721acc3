namespace Tovik.Protocol;

/// <summary>After a merge: what the levels of the materials had cost, the pieces that are gone, and those that have risen.</summary>
public sealed record ComposeReply(List<Item> addItems, List<ComposeReply.Gone> consumeList, List<EquipmentEntry> levelUpList) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => addItems;

    public sealed record Gone(int id);
}
