namespace Tovik.Game;

/// <summary>Tells the server of what has already happened in the game: one report at a time, so that none overtakes an older one.</summary>
public sealed class ReportQueue
{
    private readonly Queue<Call> waiting = [];

    public void Add(Call report)
    {
        waiting.Enqueue(report);
        if (waiting.Count == 1)
            Send();
    }

    private void Send() => waiting.Peek().Tell().Finally(() =>
    {
        waiting.Dequeue();
        if (waiting.Count > 0)
            Send();
    });
}
