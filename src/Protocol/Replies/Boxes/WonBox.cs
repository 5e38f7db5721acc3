namespace Tovik.Protocol;

public sealed record WonBox(string boxInsId, int boxId);
