namespace Tovik.Game;

/// <summary>Tells the server of what has already happened in the game: one report at a time, so that none overtakes an older one.</summary>
public sealed class ReportQueue
{
    private readonly Queue<Func<Request>> waiting = [];

    /// <param name="send">Writes the report when its turn has come: after a lost answer the game may know better by then.</param>
    public void Add(Func<Request> send)
    {
        waiting.Enqueue(send);
        if (waiting.Count == 1)
            Send();
    }

    private void Send() => Requests.Instance.OnceKnown(() => waiting.Peek().Invoke().Finally(() =>
    {
        waiting.Dequeue();
        if (waiting.Count > 0)
            Send();
    }));
}
