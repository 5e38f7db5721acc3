namespace Tovik.Protocol;

/// <summary>What is current, for each channel by its name.</summary>
public sealed record VersionFile(Dictionary<string, ChannelVersion> android);
