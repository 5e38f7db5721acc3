namespace Tovik.Game;

/// <summary>A short list whose records are used again after it was cleared, so that a crowd makes no garbage.</summary>
internal sealed class Records<T> where T : class, new()
{
    private readonly List<T> all = [];

    public int Count { get; private set; }

    public T this[int index] => all[index];

    /// <summary>The next record, as its last user left it.</summary>
    public T Add()
    {
        if (Count == all.Count)
            all.Add(new());
        return all[Count++];
    }

    public void Clear() => Count = 0;
}
