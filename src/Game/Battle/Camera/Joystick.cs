using System.Numerics;

namespace Tovik.Game;

/// <summary>The stick: it appears under the finger, wherever that comes down, and trails it.</summary>
public sealed class Joystick : Component
{
    public Node center = null!;
    public Node knob = null!;

    /// <summary>How far the knob may leave the base, in widths of the base.</summary>
    public float range = 0.4f;

    /// <summary>The base stays where the finger came down.</summary>
    public bool fixedJoystick;

    private bool isStoryIgnoreJoystick;
    private bool isWalking;

    public static Joystick? Instance
    {
        get => Global<Joystick>.Value;
        private set => Global<Joystick>.Value = value;
    }

    /// <summary>Where the hero shall go: a direction of length 1, or nothing.</summary>
    public Vector2 direction { get; private set; }

    public void ShowHide(bool state) => center.On = knob.On = state;

    public void OnStoryEvent(bool isEnter) => isStoryIgnoreJoystick = isEnter;

    protected override void OnWake() => Instance = this;

    protected override void OnEnable()
    {
        PlayerDataMgr.Instance.OnControlJoyStickAction += OnStoryEvent;
        ShowHide(false);
        direction = Vector2.Zero;
        isStoryIgnoreJoystick = isWalking = false;
    }

    protected override void OnDisable() => PlayerDataMgr.Instance.OnControlJoyStickAction -= OnStoryEvent;

    protected override void OnFrame()
    {
        var input = World.Current.Input;
        var keys = input.Stick;
        var steers = GameManager.Instance.IsPlaying && !Player.Instance.IsDie && !isStoryIgnoreJoystick;
        // Also while a dialog fades, and after his last blow or his fall: keys meant for those must not reach the run's buttons.
        if (steers && GameTime.Scale > 0 || PlayWindow.Instance is { Running: true } && !UIMgr.Instance.IsHaveDlgOrTip())
        {
            World.Current.Keys.TakeStick();
            World.Current.Keys.Forget();
        }
        if (!steers || !input.Down && keys == Vector2.Zero)
            Let();
        else if (keys != Vector2.Zero)
        {
            // Who steers with keys may click a button meanwhile.
            ShowHide(false);
            Walk();
            direction = Vector2.Normalize(keys);
        }
        else if (center.On)
            Follow(input.Point);
        else if (World.Current.Pointer.Top(input.Point) == null)
            Take(input.Point);
        else
            Let();
    }

    private void Take(Vector2 pos)
    {
        ShowHide(true);
        center.Area!.Place = knob.Area!.Place = pos;
        Walk();
    }

    private void Walk()
    {
        if (isWalking)
            return;
        isWalking = true;
        Player.Instance.CrossAnimation(Enums.AnimationClipType.Walk);
        Player.Instance.EndRecoveryHpByIdle();
    }

    private void Follow(Vector2 pos)
    {
        var from = center.Area!.Place;
        var offset = pos - from;
        var reach = center.Area.Size.X * range;
        if (offset.Length() > reach)
        {
            var rim = from + Vector2.Normalize(offset) * reach;
            if (!fixedJoystick)
                center.Area.Place = from += pos - rim;
            else
                pos = rim;
        }
        knob.Area!.Place = pos;
        direction = pos == from ? Vector2.Zero : Vector2.Normalize(pos - from);
    }

    /// <summary>The finger is up, or the run stands still: the hero stops too.</summary>
    private void Let()
    {
        if (!isWalking)
            return;
        isWalking = false;
        ShowHide(false);
        direction = Vector2.Zero;
        Player.Instance.CrossAnimation(Enums.AnimationClipType.Idle);
        Player.Instance.StartRecoveryHpByIdle();
    }
}
