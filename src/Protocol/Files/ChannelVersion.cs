namespace Tovik.Protocol;

/// <summary>The app in the store, and the bundles ("versionName") that the server has in "version".</summary>
public sealed record ChannelVersion(List<string> reviewVersionList, string arraignmentUserName, string version, List<string> versionName, string appVersion);
