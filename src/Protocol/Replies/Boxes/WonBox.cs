namespace Tovik.Protocol;

/// <summary>A box that was just won.</summary>
public sealed record WonBox(string boxInsId, int boxId);
