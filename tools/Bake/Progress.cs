/*
 * Writes the name of a task, a row of dots that grows with the finished steps, and the total.
 * Begin resets the counts without taking the lock, so it must return before the first Step.
 */
namespace Tovik.Bake;

/// <summary>One line that fills up while a room of the baker works.</summary>
internal sealed class Progress(TextWriter? output)
{
    private const int Width = 30;

    private readonly Lock gate = new();
    private string what = "";
    private int total;
    private int done;
    private int drawn;

    public void Begin(string what, int total)
    {
        this.what = what.ToLowerInvariant();
        this.total = total;
        done = 0;
        drawn = 0;
        output?.Write($"Baking {this.what,-9} ");
        output?.Flush();
    }

    public void Step()
    {
        lock (gate)
        {
            done++;
            // With a total of 40, the third step brings the row to 30 * 3 / 40 = 2 dots.
            for (; drawn < Width * done / total; drawn++)
                output?.Write('.');
            output?.Flush();
        }
    }

    public void End() => output?.WriteLine($" {total}");
}
