/*
 * Wraps a chest's id, so that BoxRunReply lists objects instead of bare numbers.
 */
namespace Tovik.Protocol;

public sealed record BoxId(int id);
