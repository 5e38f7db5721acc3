/*
 * Carries a player's pass progress under the key "userInfo"; it names no items won or paid.
 */
namespace Tovik.Protocol;

public sealed record PassReply(PassState userInfo) : Reply;
