namespace Tovik.Runtime.Sounds;

/// <summary>What is heard in a world at this moment: the window plays it, a test reads it.</summary>
public sealed class Mixer
{
    private readonly List<Channel> channels = [];
    private readonly Dictionary<Clip, int> turns = [];
    private uint chance = 1;

    /// <summary>Loudness of everything, 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    public IReadOnlyList<Channel> Channels => channels;

    internal void Add(Channel channel) => channels.Add(channel);

    internal void Remove(Channel channel) => channels.Remove(channel);

    /// <summary>Which take comes next. Not from the world's dice: what is heard must not change how a battle goes.</summary>
    internal int Pick(Clip clip)
    {
        var count = clip.Takes.Count;
        if (count == 1)
            return 0;
        var last = turns.GetValueOrDefault(clip, -1);
        chance = chance * 1664525 + 1013904223;
        // By chance, but never the same twice in a row.
        var step = clip.InTurn || last < 0 ? 1 : 1 + (int)((chance >> 16) % (uint)(count - 1));
        return turns[clip] = (last + step) % count;
    }

    internal void Frame(double now)
    {
        for (var i = 0; i < channels.Count; i++)
            channels[i].Frame(now);
    }
}
