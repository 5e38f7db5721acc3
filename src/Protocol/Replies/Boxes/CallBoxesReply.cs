/*
 * Wraps the call boxes in a Reply; each entry joins a callId with its goods and cards.
 */
namespace Tovik.Protocol;

public sealed record CallBoxesReply(List<CallBoxEntry> callList) : Reply;
