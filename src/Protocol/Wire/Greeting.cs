namespace Tovik.Protocol;

/// <summary>What the game encrypts into the frames of its socket login and its heartbeat.</summary>
public sealed record Greeting(string session, int opCode);
