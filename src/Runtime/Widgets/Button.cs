using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>Makes its object a thing to press. It sinks under the finger and tells whoever listens when it is clicked.</summary>
public sealed class Button : Component, IPress, IClick
{
    private const float Sink = 9;
    private const float Shrink = 0.03f;
    private const float Quick = 14;

    /// <summary>Takes clicks; one that doesn't still keeps them from what lies behind.</summary>
    public bool usable = true;

    /// <summary>
    /// The method to call, found on the nearest component around that has it, such as "Btn_OnCloseClick". It can take one
    /// value, "Btn_OnTabClick(2)", or the clicked object: "Btn_OnAnyClick(this)".
    /// </summary>
    public string click = "";

    /// <summary>Shown in place of the object's picture while it is held.</summary>
    public Picture? pressed;

    /// <summary>Sinks under the finger.</summary>
    public bool moves = true;

    /// <summary>Seconds of real time after a click in which it takes no other, so that a nervous finger buys once.</summary>
    public float rest;

    /// <summary>Escape presses it. Where no button says so, it presses one whose method is named with Close, Back or Cancel.</summary>
    public bool back;

    /// <summary>Escape presses it where the screen itself has no way back.</summary>
    public bool home;

    /// <summary>The item or payment that it takes from the player, or 0. What has gone leaves the highlight to none that takes one, and whoever begins to take another loses it.</summary>
    public int costs;

    private Action? handler;
    private bool held;
    private double awake;
    private int locks;

    /// <summary>The one whose click is being handled at this moment.</summary>
    public static Button? Clicking
    {
        get => Global<Button>.Value;
        private set => Global<Button>.Value = value;
    }

    public event Action? Clicked;

    /// <summary>The moment of real time at which it came.</summary>
    internal double Since { get; private set; }

    /// <summary>How far it has sunk, 0 to 1.</summary>
    internal float Depth { get; private set; }

    protected internal override void OnWake()
    {
        if (Node.Get<Widget>() == null)
            Node.Add<Zone>();
    }

    protected internal override void OnEnable()
    {
        Area.Of(Node).Button = this;
        Since = RealTime.Now;
    }

    protected internal override void OnDisable()
    {
        if (Node.Area?.Button == this)
            Node.Area.Button = null;
        (held, Depth, awake) = (false, 0, 0);
        Show(false);
    }

    /// <summary>Does what a click of the player does.</summary>
    public void Click()
    {
        var now = World.Current.Clock.RealNow;
        if (!usable || locks > 0 || now < awake)
            return;
        awake = now + rest;
        World.Current.Pointer.Tell(this);
        Clicking = this;
        try
        {
            Clicked.Raise();
            if (click != "")
                (handler ??= Handlers.Find(Node, click))();
        }
        finally
        {
            Clicking = null;
        }
    }

    /// <summary>It takes no click until each lock is taken off again, whatever becomes of <see cref="usable"/> meanwhile.</summary>
    public void Lock() => locks++;

    public void Unlock() => locks--;

    public void OnPointerDown(Pointer pointer) => held = usable && moves;

    public void OnPointerUp(Pointer pointer) => held = false;

    public void OnPointerExit(Pointer pointer) => held = false;

    public void OnPointerClick(Pointer pointer) => Click();

    protected internal override void OnFrame()
    {
        var goal = held ? 1 : 0;
        if (Depth == goal)
            return;
        var step = RealTime.Delta * Quick;
        Depth = held ? Math.Min(1, Depth + step) : Math.Max(0, Depth - step);
        Show(Depth > 0.5f);
    }

    /// <summary>What the press does to the object's own widget: its held picture has sunk already.</summary>
    internal Matrix3x2 Shrunk(Vector3 at) => Press(at, pressed == null ? Sink : 0);

    /// <summary>What the press does to everything below the object.</summary>
    internal Matrix3x2 Pressed(Vector3 at) => Press(at, Sink);

    private Matrix3x2 Press(Vector3 at, float sink)
    {
        var size = 1 - Shrink * Depth;
        return new(size, 0, 0, size, at.X * (1 - size), at.Y * (1 - size) - sink * Depth);
    }

    private void Show(bool down)
    {
        // Its area has forgotten a picture that went off just before.
        if (Node.Get<Image>() is { } image)
            image.Held = down ? pressed : null;
    }
}
