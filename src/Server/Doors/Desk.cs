/*
 * Sorts each request by its address: a number is an operation for the realm, the payment address
 * goes to the cashier, and the rest is a GET for the clock or a file. Serve checks the method,
 * type and length before it reads a body as text. What the realm or cashier decides, a refusal
 * included, travels inside an enciphered answer with status OK; other statuses come from the
 * checks here. Shortcut feeds the same Serve from an HttpClient, without a socket.
 */
using System.Globalization;
using System.Net;
using System.Text;
using System.Web;

namespace Tovik.Server;

/// <summary>Answers all that is asked over HTTP. The web door only carries the bytes, so a game in the same process can do without it.</summary>
public sealed class Desk
{
    public const int LongestRequest = 1 << 20;
    private const string Json = "application/json";

    private readonly Realm realm;
    private readonly Cashier cashier;
    private readonly ContentFiles files;

    internal Desk(Realm realm, Cashier cashier, ContentFiles files) => (this.realm, this.cashier, this.files) = (realm, cashier, files);

    /// <summary>For an HTTP client that reaches this desk without the network, whatever host it names.</summary>
    public HttpMessageHandler Handler() => new Shortcut(this);

    /// <param name="address">The path, with its query if it has one.</param>
    public async Task<Served> Serve(string method, string address, string? contentType, ReadOnlyMemory<byte> body)
    {
        var (path, query) = address.Split('?', 2) is [var before, var after] ? (before, after) : (address, "");
        // Only plain digits after the leading slashes count: "/12" is operation 12, while "/-12"
        // and "/12a" stay ordinary paths.
        var isOperation = int.TryParse(path.AsSpan().TrimStart('/'), NumberStyles.None, CultureInfo.InvariantCulture, out var number);
        if (!isOperation && path != Addresses.PayFinish)
            return method != "GET" ? new(HttpStatusCode.MethodNotAllowed) : path == Addresses.SetTime ? SetTime(query) : Fetch(path);
        if (method != "POST")
            return new(HttpStatusCode.MethodNotAllowed);
        // Parameters are cut off first, so "application/json; charset=utf-8" passes.
        if (!Json.Equals(contentType?.Split(';')[0].Trim(), StringComparison.OrdinalIgnoreCase))
            return new(HttpStatusCode.UnsupportedMediaType);
        // A body of exactly 1,048,576 bytes still passes.
        if (body.Length > LongestRequest)
            return new(HttpStatusCode.RequestEntityTooLarge);

        var text = Encoding.UTF8.GetString(body.Span);
        var verdict = await (isOperation ? Run(number, text) : cashier.Finish(text)).ConfigureAwait(false);
        // A payment has no operation number in its address, so its answer carries the code
        // OrderPaid.
        var answer = verdict.ToAnswer(isOperation ? number : Frame.OrderPaid, realm.Settings.Cipher);
        return new(HttpStatusCode.OK, Encoding.UTF8.GetBytes(Wire.Write(answer)), Json);
    }

    private Task<Verdict> Run(int number, string text)
    {
        try
        {
            var request = Wire.Read<Envelope>(text);
            // The number in the envelope must repeat the one in the address; if they differ,
            // control falls through to NotUnderstood below.
            if (request.opCode == number)
                return realm.Run((Op)number, request.session, realm.Settings.Cipher.AesDecrypt(request.body));
        }
        catch (FormatException)
        {
            // No envelope, or one that was not made with this server's key.
        }
        return Task.FromResult(new Verdict(Reply.None, Code.NotUnderstood));
    }

    private Served Fetch(string path) => files.Read(path) is { } bytes ? new(HttpStatusCode.OK, bytes, "application/octet-stream") : new(HttpStatusCode.NotFound);

    private Served SetTime(string query)
    {
        if (!realm.Options.Developer)
            return new(HttpStatusCode.Forbidden);
        // Without a dateString the clock is reset; with one it must fit the format exactly, and a
        // year outside 1970 to 8999 is a bad request.
        if (HttpUtility.ParseQueryString(query)["dateString"] is not { } text)
            realm.Options.Clock.Reset();
        else if (DateTime.TryParseExact(text, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) && time.Year is >= 1970 and < 9000)
            realm.Options.Clock.MoveTo(time);
        else
            return new(HttpStatusCode.BadRequest);
        return new(HttpStatusCode.OK);
    }

    private sealed class Shortcut(Desk desk) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var body = request.Content is { } content ? await content.ReadAsByteArrayAsync(cancellationToken).ConfigureAwait(false) : [];
            // PathAndQuery leaves out the host, which is why any host will do.
            var served = await desk.Serve(request.Method.Method, request.RequestUri!.PathAndQuery, request.Content?.Headers.ContentType?.MediaType, body).ConfigureAwait(false);
            return new HttpResponseMessage(served.Status) { Content = new ByteArrayContent(served.Body), RequestMessage = request };
        }
    }
}
