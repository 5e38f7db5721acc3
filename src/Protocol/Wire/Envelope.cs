namespace Tovik.Protocol;

/// <summary>A request as it travels: the body is the encrypted text of its arguments.</summary>
public sealed record Envelope(int opCode, string session, string body);
