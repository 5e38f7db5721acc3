namespace Tovik.Game;

/// <summary>Who publishes this build, and on which of his servers it plays.</summary>
public sealed class PublisherData
{
    public Enums.PublisherType publishType;
    public Enums.CDNUrlType cdnType;
    public Enums.ServerURLType m_UrlType;
    public Enums.ChannelType channelType;
}
