namespace Tovik.Game;

/// <summary>Tells the server of what has already happened in the game: one report at a time, so that none overtakes an older one.</summary>
public sealed class ReportQueue
{
    private readonly Queue<Func<Request>> waiting = [];

    public void Add(Call report) => Add(() => report.Tell());

    /// <summary>For a report that is only written when its turn has come.</summary>
    public void Add(Func<Request> send)
    {
        waiting.Enqueue(send);
        if (waiting.Count == 1)
            Send();
    }

    private void Send() => waiting.Peek().Invoke().Finally(() =>
    {
        waiting.Dequeue();
        if (waiting.Count > 0)
            Send();
    });
}
