using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Motion;

/// <summary>Plays clips on its object and on the parts below it. It sits on the figure itself, not on what carries it about.</summary>
public sealed class Animator : Component
{
    private readonly List<Part> parts = [];
    private readonly List<AnimationState> states = [];
    private AnimationState? state;
    private AnimationState? queued;
    private float queuedFade;
    private float time;
    private float called;
    private float fade;
    private float faded;

    /// <summary>How it moves: of the clips that share a name, those of this style come first.</summary>
    public string style = "";

    /// <summary>The clip that begins whenever the object becomes active.</summary>
    public string start = "";

    /// <summary>Runs on real time, also while the game stands still.</summary>
    public bool real;

    /// <summary>False once a clip without a loop has come to its end.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>The name of the clip that was played last.</summary>
    public string Current => state?.Animation.name ?? "";

    public bool Has(string name) => Animations.Has(name, style);

    /// <summary>Seconds that a clip lasts at speed 1; 0 when there is none.</summary>
    public float Length(string name) => Animations.Find(name, style)?.time ?? 0;

    /// <summary>What the clip with which it starts moves or calls, though its object lacks it.</summary>
    public IEnumerable<string> Missing() => Animations.Find(start, style) is { } clip
        ? clip.Tracks.Select(track => track.name).Where(part => part != "" && Node.Find(part) == null)
            .Concat(clip.Calls.Select(call => call.method).Where(method => !Handlers.TryFind(Node, method, out _)))
        : [];

    /// <summary>How fast a clip runs from now on, each time that it is played.</summary>
    public void SetSpeed(string name, float speed)
    {
        if (Has(name))
            Find(name)!.Speed = speed;
    }

    /// <summary>Begins a clip at once.</summary>
    public void Play(string name)
    {
        if (Find(name) is not { } next)
            return;
        Begin(next, 0);
        Show();
    }

    /// <summary>Passes smoothly from what is seen now to a clip. One that already runs goes on.</summary>
    public void CrossFade(string name, float seconds = 0.1f)
    {
        if (Find(name) is { } next && !(IsPlaying && state == next))
            Begin(next, seconds);
    }

    /// <summary>Passes to a clip when the present one, or its present round, is over.</summary>
    public void Queue(string name, float seconds = 0.1f)
    {
        if (!IsPlaying)
            CrossFade(name, seconds);
        else if (Find(name) is { } next)
            (queued, queuedFade) = (next, seconds);
    }

    /// <summary>Takes the present clip back to its beginning.</summary>
    public void Rewind()
    {
        (time, called) = (0, -1);
        Show();
    }

    /// <summary>Shows a moment of a clip without playing it.</summary>
    public void Sample(string name, float seconds)
    {
        if (Find(name) is { } still)
            Show(still, seconds, 1);
    }

    /// <summary>Stops where it is.</summary>
    public void Stop()
    {
        IsPlaying = false;
        queued = null;
    }

    protected internal override void OnBuilt()
    {
        if (style != "" && !Animations.HasStyle(style))
            throw new FormatException($"there is no clip of style \"{style}\"");
        if (start != "" && !Has(start))
            throw new FormatException($"there is no clip \"{start}\"");
    }

    protected internal override void OnEnable()
    {
        if (start != "")
            Play(start);
    }

    protected internal override void OnDisable()
    {
        if (!IsPlaying)
            return;
        // Cut off in the middle, it must not come back half squashed or half seen.
        Stop();
        for (var i = 0; i < parts.Count; i++)
            parts[i].Show(null, 0, 1);
    }

    protected internal override void OnFrame()
    {
        if (!IsPlaying)
            return;
        var delta = real ? RealTime.Delta : GameTime.Delta;
        if (delta > 0)
            Advance(delta);
    }

    private void Advance(float delta)
    {
        var now = state!;
        time += delta * now.Speed;
        faded += delta;
        if (!Call(now) || time < now.Animation.time)
        {
            Show();
            return;
        }
        if (queued is { } next)
            Begin(next, queuedFade);
        else if (now.Animation.loop)
        {
            (time, called) = (time % now.Animation.time, -1);
            Call(now);
        }
        else
        {
            IsPlaying = false;
            (time, fade) = (now.Animation.time, 0);
        }
        Show();
    }

    private void Begin(AnimationState next, float seconds)
    {
        for (var i = 0; i < parts.Count; i++)
            parts[i].Leave();
        (state, queued, IsPlaying) = (next, null, true);
        (fade, faded) = (seconds, 0);
        time = next.Animation.mixed ? next.Animation.time * World.Current.Motions.NextShare() : 0;
        called = time > 0 ? time : -1;
    }

    /// <summary>Makes the calls that are due; false when one of them began something else.</summary>
    private bool Call(AnimationState now)
    {
        var from = called;
        called = time;
        for (var i = 0; i < now.Calls.Count; i++)
        {
            var at = now.Animation.Calls[i].at * now.Animation.time;
            if (at <= from || at > time)
                continue;
            now.Calls[i]();
            if (state != now || !IsPlaying || called != time)
                return false;
        }
        return true;
    }

    private void Show()
    {
        if (state != null)
            Show(state, time, fade > 0 ? Math.Min(faded / fade, 1) : 1);
    }

    private void Show(AnimationState shown, float at, float share)
    {
        for (var i = 0; i < parts.Count; i++)
            parts[i].Show(shown.Track(i), at / shown.Animation.time, share);
    }

    private AnimationState? Find(string name)
    {
        if (Animations.Find(name, style) is not { } clip)
        {
            World.Current.Log.Error($"There is no clip \"{name}\" for {Node.Path}");
            return null;
        }
        for (var i = 0; i < states.Count; i++)
            if (states[i].Animation == clip)
                return states[i];
        var state = AnimationState.Of(clip, Node, parts);
        states.Add(state);
        return state;
    }
}
