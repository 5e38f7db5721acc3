using System.Net.NetworkInformation;
using System.Text.Json.Nodes;

namespace Tovik.Game;

/// <summary>
/// Knows the game server: its addresses, its secrets and the session. Its builders, one for each operation, are in the
/// folder Operations; each gives a <see cref="Call"/> that is ready to be sent.
/// </summary>
public sealed partial class ServerSystem
{
    private const string NoReviewer = "0";

    public string UserName = "";
    public string UserName_Arraignment = NoReviewer;

    /// <summary>The bases of the login and of all other operations, and the address of the payment socket.</summary>
    public string urlPort_Short_LogIn = "";
    public string urlPort_Short = "";
    public string urlPort_Long = "";
    public string m_Session = "";

    public static ServerSystem Instance => Global.Of<ServerSystem>();

    /// <summary>Until a server is named, every request fails like one that nobody answers.</summary>
    public ServerSettings Settings { get; private set; } = ServerSettings.Random();

    /// <summary>In the words that the server and the analytics expect.</summary>
    public static string NetworkType => NetworkInterface.GetIsNetworkAvailable() ? "WiFi" : "无网络";

    /// <summary>Names the server to play on. Every publisher's bases lead there.</summary>
    public void Use(ServerSettings settings)
    {
        Settings = settings;
        (urlPort_Short_LogIn, urlPort_Short, urlPort_Long) = (settings.httpServer, settings.httpServer, settings.socketServer);
        foreach (var publisher in Enum.GetValues<Enums.PublisherType>())
            CommonParam.ServerURL[publisher] = CommonParam.CDNURL[publisher] = URLInfo.InitIfo(settings.httpServer, settings.httpServer, settings.httpServer);
    }

    /// <summary>The platform's name opens the account, so it stays out of the save.</summary>
    public void SetUserName(string userName) => UserName = userName;

    public void SetTestUserName(string userName) => AppData.Instance.m_UserName = UserName = userName;

    /// <summary>Chooses where to log in.</summary>
    public void SetServerURL(Enums.PublisherType pType, Enums.ServerURLType type, bool isAduit, string arrUserName)
    {
        var bases = CommonParam.ServerURL[pType];
        if (isAduit)
        {
            (urlPort_Short_LogIn, UserName_Arraignment) = (bases.Audit, arrUserName);
            Debugger.LogError($"{pType} - 提审服Server");
        }
        else if (type == Enums.ServerURLType.Product)
        {
            urlPort_Short_LogIn = bases.Product;
            Debugger.Log($"{pType} - 正式服Server");
        }
        else if (type == Enums.ServerURLType.Test)
        {
            urlPort_Short_LogIn = bases.Test;
            Debugger.Log($"{pType} - 测试服Server");
        }
    }

    /// <summary>Takes what a login has answered.</summary>
    public void SetServerUrl(string session, string httpUrl, string serverUrl) => (m_Session, urlPort_Short, urlPort_Long) = (session, httpUrl, serverUrl);

    /// <summary>Where the store reports a payment.</summary>
    public string GetServerPayFinish() => urlPort_Short + Addresses.PayFinish;

    private static JsonObject ExtendData() => Call.Object(
        ("deviceOS", "Android"), ("deviceVendor", ""), ("deviceId", DesktopAccounts.DeviceId), ("enterNetwork", NetworkType),
        ("clientVersion", Release.AppVersion), ("subVersion", CommonParam.m_ChannelType.ToString()));

    /// <summary>The reports of a run share one number.</summary>
    private static Call Report(int @event, object info) => new(Op.Result, Wire.Write(new[] { new { @event, info } }));

    private static JsonArray Numbers(IEnumerable<int> numbers) => [.. numbers.Select(number => (JsonNode)number)];
}
