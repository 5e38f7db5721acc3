using System.Net;
using System.Text;

namespace Tovik.Core;

/// <summary>Plain requests to the web. Answers arrive on the game's own thread, and a failed request is told as null.</summary>
public sealed class Http
{
    private static readonly Lazy<HttpClient> Network = new(static () => ClientOn(new SocketsHttpHandler { Proxy = new DirectToItself(), UseCookies = false }));

    private readonly List<WebRequest> inFlight = [];
    private HttpClient? own;
    private TimeProvider clock = TimeProvider.System;

    private static Http Instance => Global.Of<Http>();

    public static void Get(string url, Action<WebRequest?> onReceive) => Tell(Begin(url), onReceive);

    public static void Post(string url, string data, Action<WebRequest?> onReceive) => Post(url, Encoding.UTF8.GetBytes(data), onReceive);

    public static void Post(string url, byte[] bytes, Action<WebRequest?> onReceive) => Tell(Begin(url, new ByteArrayContent(bytes)), onReceive);

    public static void Post(string url, MultipartFormDataContent form, Action<WebRequest?> onReceive) => Tell(Begin(url, form), onReceive);

    /// <summary>Sends a GET, or a POST when there is content, for a routine that waits for it itself.</summary>
    public static WebRequest Begin(string url, HttpContent? content = null)
    {
        var http = Instance;
        var request = new WebRequest(http.own ?? Network.Value, http.clock, content == null ? HttpMethod.Get : HttpMethod.Post, url, content);
        http.inFlight.RemoveAll(static earlier => earlier.Ended);
        http.inFlight.Add(request);
        return request;
    }

    /// <summary>The first request of a program takes a tenth of a second, which is best spent while the player waits for other things.</summary>
    public static void Rehearse(string url) => Network.Value.GetByteArrayAsync(url);

    /// <summary>JSON of exactly that type: text content would add a charset to it.</summary>
    public static HttpContent Json(string text) => new ByteArrayContent(Encoding.UTF8.GetBytes(text)) { Headers = { ContentType = new("application/json") } };

    /// <summary>From now on this world's requests go through that handler instead of the network.</summary>
    /// <param name="clock">By which they give up; without one the wall's.</param>
    public static void Use(HttpMessageHandler handler, TimeProvider? clock = null) => (Instance.own, Instance.clock) = (ClientOn(handler), clock ?? TimeProvider.System);

    /// <summary>Returns when nothing is in flight: a world that runs faster than real time calls it before each frame.</summary>
    public static void Settle()
    {
        foreach (var request in Instance.inFlight)
            request.Work.Wait();
    }

    private static HttpClient ClientOn(HttpMessageHandler handler) => new(handler) { Timeout = Timeout.InfiniteTimeSpan };

    private static void Tell(WebRequest request, Action<WebRequest?> onReceive) => RoutineHost.Instance.Run(Steps(request, onReceive));

    private static IEnumerator<Wait> Steps(WebRequest request, Action<WebRequest?> onReceive)
    {
        yield return Wait.Until(request);
        if (request.Error != null)
            Debugger.Log($": url: {request.Url}  error: {request.Error}");
        onReceive(request.Error == null ? request : null);
    }

    /// <summary>The system's proxy, except for this machine: a proxy would look for the game's own server on its machine.</summary>
    private sealed class DirectToItself : IWebProxy
    {
        public ICredentials? Credentials
        {
            get => HttpClient.DefaultProxy.Credentials;
            set => HttpClient.DefaultProxy.Credentials = value;
        }

        public Uri? GetProxy(Uri destination) => HttpClient.DefaultProxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || HttpClient.DefaultProxy.IsBypassed(host);
    }
}
