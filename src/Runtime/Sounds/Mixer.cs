namespace Tovik.Runtime.Sounds;

/// <summary>What is heard in a world at this moment: the window plays it, a test reads it.</summary>
public sealed class Mixer
{
    /// <summary>Seconds after which takes that follow each other start again.</summary>
    private const double Pause = 1;

    private readonly List<Channel> channels = [];
    private readonly Dictionary<Clip, (int Take, double At)> turns = [];
    private uint chance = 1;

    /// <summary>Loudness of everything, 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    public IReadOnlyList<Channel> Channels => channels;

    internal void Add(Channel channel) => channels.Add(channel);

    internal void Remove(Channel channel) => channels.Remove(channel);

    /// <summary>Which take comes next. Not from the world's dice: what is heard must not change how a battle goes.</summary>
    internal int Pick(Clip clip, double now)
    {
        var count = clip.Takes.Count;
        if (count == 1)
            return 0;
        var known = turns.TryGetValue(clip, out var last) && !(clip.InTurn && now - last.At > Pause);
        chance = chance * 1664525 + 1013904223;
        // By chance, but never the same twice in a row.
        var step = clip.InTurn ? 1 : 1 + (int)((chance >> 16) % (uint)(count - 1));
        var take = known ? (last.Take + step) % count : 0;
        turns[clip] = (take, now);
        return take;
    }

    internal void Frame(double now)
    {
        for (var i = 0; i < channels.Count; i++)
            channels[i].Frame(now);
    }
}
