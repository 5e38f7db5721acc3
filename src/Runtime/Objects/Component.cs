using Tovik.Runtime.Time;
using Tovik.Runtime.Touch;

namespace Tovik.Runtime.Objects;

/// <summary>
/// A piece of behaviour on an object. Its public fields are filled by the content and copied with the object;
/// everything else is its own. Only the steps that it overrides are called.
/// </summary>
public abstract class Component
{
    private bool enabled = true;
    private bool hosted;

    public Node Node { get; internal set; } = null!;
    public bool Destroyed { get; internal set; }

    /// <summary>Woken and enabled at this moment, its object being active.</summary>
    public bool Running { get; internal set; }

    internal bool Woken { get; set; }
    internal bool Started { get; set; }
    internal int[]? Places { get; set; }

    internal Steps Overrides => field ??= Steps.Of(GetType());

    /// <summary>Switches this component alone on or off.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Node?.Active == true)
                Node.Switch(this, value);
        }
    }

    /// <summary>
    /// Once, when the content has made the original of which all copies are made. A <see cref="FormatException"/> names a
    /// mistake in the content.
    /// </summary>
    protected internal virtual void OnBuilt() { }

    /// <summary>Once, when the object first becomes active.</summary>
    protected internal virtual void OnWake() { }

    /// <summary>Each time that the object becomes active, before that call returns.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Once, before the first frame.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Every 0.02 s of game time, before the frame.</summary>
    protected internal virtual void OnStep() { }

    protected internal virtual void OnFrame() { }

    /// <summary>After every object has had its frame, routine and motion.</summary>
    protected internal virtual void OnLateFrame() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>A shape of this object, or of a child, begins to touch another one.</summary>
    protected internal virtual void OnTouch(Shape own, Shape other) { }

    protected internal virtual void OnTouching(Shape own, Shape other) { }

    protected internal virtual void OnTouchEnd(Shape own, Shape other) { }

    protected internal virtual void OnAppPause(bool paused) { }

    protected internal virtual void OnAppFocus(bool focused) { }

    protected internal virtual void OnAppQuit() { }

    /// <summary>Runs an iterator to its first wait now, and then on until it ends or this object goes off.</summary>
    public Routine? Run(IEnumerator<Wait> steps)
    {
        if (!Node.Active)
        {
            World.Current.Log.Error($"{GetType().Name} on {Node.Path} is inactive and can't run a routine");
            return null;
        }
        hosted = true;
        return World.Current.Routines.Start(this, steps);
    }

    /// <summary>Ends every routine of this component, delayed calls included.</summary>
    public void StopRoutines()
    {
        if (!hosted)
            return;
        hosted = false;
        World.Current.Routines.StopAll(this);
    }

    public T? Get<T>() where T : class => Node.Get<T>();

    public void Destroy() => Node.Remove(this);
}
