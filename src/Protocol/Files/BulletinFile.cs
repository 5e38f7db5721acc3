namespace Tovik.Protocol;

/// <summary>The notices that can stop a start.</summary>
public sealed record BulletinFile(Notices android);
