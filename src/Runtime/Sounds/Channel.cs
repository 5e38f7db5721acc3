using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Sounds;

/// <summary>
/// Plays one sound at a time, on real time. Its state is what a listener needs to know, so it is the same with and
/// without a sound device.
/// </summary>
public sealed class Channel : Component
{
    private double began;

    public Clip? clip;
    public float volume = 1;
    public float pitch = 1;

    /// <summary>How much the place of its object counts: 0 is heard the same everywhere.</summary>
    public float blend;

    public bool loop;

    /// <summary>It goes on, and nobody hears it.</summary>
    public bool mute;

    /// <summary>Starts its clip whenever it is enabled.</summary>
    public bool auto;

    /// <summary>The recording that was started last, and how many were started in all.</summary>
    public Take? Take { get; private set; }
    public int Starts { get; private set; }

    public bool Playing { get; private set; }

    /// <summary>Starts the clip from its beginning. An inactive channel stays silent.</summary>
    public void Play()
    {
        if (clip is not { Takes.Count: > 0 } || !Running)
            return;
        var world = World.Current;
        began = world.Clock.RealNow;
        Take = clip.Takes[world.Mixer.Pick(clip, began)];
        Starts++;
        Playing = true;
    }

    public void Stop() => Playing = false;

    protected internal override void OnEnable()
    {
        World.Current.Mixer.Add(this);
        if (auto)
            Play();
    }

    protected internal override void OnDisable()
    {
        Stop();
        World.Current.Mixer.Remove(this);
    }

    internal void Frame(double now)
    {
        if (Playing && !loop && (now - began) * pitch >= Take!.Seconds)
            Playing = false;
    }
}
