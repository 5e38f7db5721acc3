namespace Tovik.Game;

/// <summary>The build in one word: publisher, kind of server, app and tables.</summary>
public static class VersionLabel
{
    public static string Text => $"{CommonParam.m_PublisherType}-{Server}-{Release.AppVersion}.{AppData.Instance.assetVersionId}";

    private static string Server => CommonParam.isAudit ? "A" : CommonParam.m_ServerType == Enums.ServerURLType.Test ? "T" : "P";
}
