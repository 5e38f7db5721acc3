namespace Tovik.Protocol;

/// <summary>A pack of diamonds.</summary>
/// <param name="enableDouble">It brings twice as many this time.</param>
public sealed record DiamondPackEntry(int payid, bool enableDouble);
