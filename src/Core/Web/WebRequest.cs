using System.Text;

namespace Tovik.Core;

/// <summary>A request to the web. It is filled in the background; a routine waits for it, and reads it once it has ended.</summary>
public sealed class WebRequest : IEnds
{
    /// <summary>Not in the world's time: a world may live through minutes in a moment.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    internal WebRequest(HttpClient client, TimeProvider clock, HttpMethod method, string url, HttpContent? content)
    {
        Url = url;
        Work = Send(client, clock, method, content);
    }

    public string Url { get; }
    public bool Ended => Work.IsCompleted;

    /// <summary>0 when nobody answered.</summary>
    public int Status { get; private set; }

    /// <summary>Why it failed, or null.</summary>
    public string? Error { get; private set; }
    public byte[] Bytes { get; private set; } = [];
    public string Text => Encoding.UTF8.GetString(Bytes);

    internal Task Work { get; }

    private async Task Send(HttpClient client, TimeProvider clock, HttpMethod method, HttpContent? content)
    {
        using var patience = new CancellationTokenSource(Patience, clock);
        try
        {
            using var request = new HttpRequestMessage(method, Url) { Content = content };
            using var response = await client.SendAsync(request, patience.Token).ConfigureAwait(false);
            Bytes = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false);
            Status = (int)response.StatusCode;
            if (Status >= 400)
                Error = $"HTTP {Status} {response.ReasonPhrase}";
        }
        // An address that is none fails like one that can't be reached.
        catch (Exception error)
        {
            Error = patience.IsCancellationRequested ? $"No answer within {Patience.TotalSeconds} s" : error.Message;
        }
    }
}
