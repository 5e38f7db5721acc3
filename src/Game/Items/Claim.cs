namespace Tovik.Game;

/// <summary>A reward that is claimed together with others.</summary>
/// <param name="Mark">What changes once it is accepted, besides the items.</param>
public sealed record Claim(Call<ItemsReply> Call, Action Mark);
