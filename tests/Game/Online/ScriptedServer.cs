using System.Net;

namespace Tovik.Tests.Game.Online;

/// <summary>A server that answers what the test says, when the test says it. It takes the place of the current world's.</summary>
internal sealed class ScriptedServer : HttpMessageHandler
{
    public static readonly ServerSettings Settings = new("http://127.0.0.1:10000", "", "0123456789abcdef", "fedcba9876543210", "123456", "", "");

    public ScriptedServer()
    {
        Http.Use(this);
        ServerSystem.Instance.Use(Settings);
        ServerSystem.Instance.m_Session = "S1";
    }

    public List<Heard> Requests { get; } = [];

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        Requests.Add(new($"{request.RequestUri}", $"{request.Content!.Headers.ContentType}", new StreamReader(request.Content.ReadAsStream(cancellationToken)).ReadToEnd()));
        var response = Requests[^1].Response;
        cancellationToken.Register(() => response.TrySetCanceled(cancellationToken));
        return response.Task;
    }

    internal sealed record Heard(string Url, string ContentType, string Text)
    {
        public TaskCompletionSource<HttpResponseMessage> Response { get; } = new();

        /// <summary>On a thread of the pool the request goes on to its end within the call.</summary>
        public void Say(string text, HttpStatusCode status = HttpStatusCode.OK)
        {
            var ended = new ManualResetEventSlim();
            ThreadPool.QueueUserWorkItem(_ =>
            {
                Response.SetResult(new(status) { Content = new StringContent(text) });
                ended.Set();
            });
            ended.Wait();
        }

        public void Answer(int opCode, string body = "") => Say(Wire.Write(new Answer(opCode, body == "" ? "" : Settings.Cipher.AesEncrypt(body))));
    }
}
