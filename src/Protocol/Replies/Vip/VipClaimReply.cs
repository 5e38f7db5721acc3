/*
 * Carries what a VIP claim won, readable as Won through ISettled.
 */
namespace Tovik.Protocol;

public sealed record VipClaimReply(List<VipLevelEntry> pickedRecords, List<Item> items) : Reply, ISettled
{
    IReadOnlyList<Item> ISettled.Won => items;
}
