namespace Tovik.Core;

/// <summary>Plain requests to the web. Answers arrive on the game's own thread.</summary>
public static class Http
{
    private static readonly HttpClient Client = new();

    /// <summary>Gets an address. Without an answer the handler is told null.</summary>
    public static void Get(string url, Action<byte[]?> onReceive) => RoutineHost.Instance.Run(Steps(url, Fetch(url), onReceive));

    /// <summary>An address that is none fails like one that can't be reached.</summary>
    private static async Task<byte[]> Fetch(string url) => await Client.GetByteArrayAsync(url);

    private static IEnumerator<Wait> Steps(string url, Task<byte[]> request, Action<byte[]?> onReceive)
    {
        while (!request.IsCompleted)
            yield return Wait.Frame;
        if (!request.IsCompletedSuccessfully)
            Debugger.Log($": url: {url}  error: {request.Exception?.InnerException?.Message}");
        onReceive(request.IsCompletedSuccessfully ? request.Result : null);
    }
}
