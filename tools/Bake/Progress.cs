namespace Tovik.Bake;

/// <summary>One line that fills up while a room of the baker works.</summary>
internal sealed class Progress(TextWriter? output)
{
    private const int Width = 30;

    private readonly Lock _gate = new();
    private string _what = "";
    private int _total;
    private int _done;
    private int _drawn;

    public void Begin(string what, int total)
    {
        (_what, _total, _done, _drawn) = (what.ToLowerInvariant(), total, 0, 0);
        output?.Write($"Baking {_what,-9} ");
        output?.Flush();
    }

    public void Step()
    {
        lock (_gate)
        {
            _done++;
            for (; _drawn < Width * _done / _total; _drawn++)
                output?.Write('.');
            output?.Flush();
        }
    }

    public void End() => output?.WriteLine($" {_total}");
}
