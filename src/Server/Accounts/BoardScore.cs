namespace Tovik.Server;

/// <summary>What an account has reached on a board that players share.</summary>
/// <param name="Time">When it was reached, in Unix milliseconds: of two equals the earlier one stands higher.</param>
public sealed record BoardScore(string Board, long Account, long Score, long Time);
