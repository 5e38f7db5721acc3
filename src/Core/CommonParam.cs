namespace Tovik.Core;

/// <summary>Switches of the program, and where its published files lie. The start of the program may set the switches.</summary>
public static class CommonParam
{
    public const bool isOpenSocket = true;
    public const bool isOpenRedeemCode = true;

    /// <summary>Where each publisher's players log in, and where they fetch notices and bundles.</summary>
    public static Dictionary<Enums.PublisherType, URLInfo> ServerURL => Own.ServerURL;

    public static Dictionary<Enums.PublisherType, URLInfo> CDNURL => Own.CDNURL;

    /// <summary>The game's page in the store, and where its makers can be reached. An empty link hides its button.</summary>
    public static string AppStoreURL_Android { get => Own.AppStoreURL_Android; set => Own.AppStoreURL_Android = value; }

    public static string CallMeURL { get => Own.CallMeURL; set => Own.CallMeURL = value; }

    public static string FanPageURL { get => Own.FanPageURL; set => Own.FanPageURL = value; }

    public static string ChatGroupURL { get => Own.ChatGroupURL; set => Own.ChatGroupURL = value; }

    /// <summary>The players' questionnaire on the web.</summary>
    public static string QuestionURL { get => Own.QuestionURL; set => Own.QuestionURL = value; }

    public static string TermsOfServiceURL { get => Own.TermsOfServiceURL; set => Own.TermsOfServiceURL = value; }

    public static string PrivacyPolicyURL { get => Own.PrivacyPolicyURL; set => Own.PrivacyPolicyURL = value; }

    /// <summary>Without it no analytics are sent.</summary>
    public static bool isOpenTAStatistics { get => Own.isOpenTAStatistics; set => Own.isOpenTAStatistics = value; }

    public static int taMode { get => Own.taMode; set => Own.taMode = value; }

    /// <summary>Shows the testers' buttons.</summary>
    public static bool isOpenTest { get => Own.isOpenTest; set => Own.isOpenTest = value; }

    /// <summary>The platform brings videos and offers of its own.</summary>
    public static bool isOpenPlatformMode { get => Own.isOpenPlatformMode; set => Own.isOpenPlatformMode = value; }

    /// <summary>Without it newcomers play unguided.</summary>
    public static bool isOpenGuide { get => Own.isOpenGuide; set => Own.isOpenGuide = value; }

    /// <summary>A shop looks at this version before it is sold.</summary>
    public static bool isAudit { get => Own.isAudit; set => Own.isAudit = value; }

    public static Enums.PublisherType m_PublisherType { get => Own.m_PublisherType; set => Own.m_PublisherType = value; }

    public static Enums.CDNUrlType m_CDNType { get => Own.m_CDNType; set => Own.m_CDNType = value; }

    public static Enums.ServerURLType m_ServerType { get => Own.m_ServerType; set => Own.m_ServerType = value; }

    public static Enums.ChannelType m_ChannelType { get => Own.m_ChannelType; set => Own.m_ChannelType = value; }

    private static Switches Own => Global.Of<Switches>();

    private sealed class Switches
    {
        public readonly Dictionary<Enums.PublisherType, URLInfo> ServerURL = [];
        public readonly Dictionary<Enums.PublisherType, URLInfo> CDNURL = [];
        public string AppStoreURL_Android = "";
        public string CallMeURL = "";
        public string FanPageURL = "";
        public string ChatGroupURL = "";
        public string QuestionURL = "";
        public string TermsOfServiceURL = "";
        public string PrivacyPolicyURL = "";
        public bool isOpenTAStatistics;
        public int taMode = 1;
        public bool isOpenTest;
        public bool isOpenPlatformMode;
        public bool isOpenGuide = true;
        public bool isAudit;
        public Enums.PublisherType m_PublisherType = Enums.PublisherType.Kestrel;
        public Enums.CDNUrlType m_CDNType = Enums.CDNUrlType.Test;
        public Enums.ServerURLType m_ServerType = Enums.ServerURLType.Test;
        public Enums.ChannelType m_ChannelType = Enums.ChannelType.Normal;
    }
}
