using System.Collections.Concurrent;

namespace Tovik.Runtime.Device;

/// <summary>Changes files in the background and in order. A change that fails stays due until it works or a later one replaces it.</summary>
internal sealed class Writer : IDisposable
{
    private const int RetryAfter = 2000;

    private readonly BlockingCollection<Action> work = [];
    private readonly OrderedDictionary<string, Action> due = [];
    private readonly Thread thread;
    private volatile bool failing;

    public Writer()
    {
        thread = new Thread(Work) { IsBackground = true, Name = "Storage" };
        thread.Start();
    }

    /// <summary>Told once when writing begins to fail.</summary>
    public event Action<Exception>? Failed;

    public bool Failing => failing;

    /// <summary>A change of one file.</summary>
    public void Change(string file, Action change) => work.Add(() =>
    {
        due.Remove(file);
        due.Add(file, change);
        Settle();
    });

    /// <summary>A change of all files, after which nothing earlier matters.</summary>
    public void ChangeAll(Action change)
    {
        work.Add(due.Clear);
        Change("", change);
    }

    /// <summary>Returns when everything that is due has been tried.</summary>
    public void Flush()
    {
        using var done = new ManualResetEventSlim();
        work.Add(Settle);
        work.Add(done.Set);
        done.Wait();
    }

    public void Dispose()
    {
        work.Add(Settle);
        work.CompleteAdding();
        thread.Join();
        work.Dispose();
    }

    private void Work()
    {
        while (!work.IsCompleted)
            (work.TryTake(out var job, due.Count > 0 ? RetryAfter : Timeout.Infinite) ? job : Settle)();
    }

    private void Settle()
    {
        foreach (var (file, change) in due.ToArray())
        {
            try
            {
                change();
                due.Remove(file);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (!failing)
                    Failed?.Invoke(error);
                failing = true;
                // Tried later, a change of all files would undo those behind it.
                if (file == "")
                    return;
            }
        }
        failing = due.Count > 0;
    }
}
