/*
 * Wraps the stars in a Reply; each entry holds an id, a state and a value.
 */
namespace Tovik.Protocol;

public sealed record StarsReply(List<StarEntry> tasks) : Reply;
