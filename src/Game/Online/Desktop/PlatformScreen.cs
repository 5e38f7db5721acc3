namespace Tovik.Game;

/// <summary>A screen that isn't the game's: it lies above every scene, and the game stands still behind it as on a phone.</summary>
public abstract class PlatformScreen : Component
{
    private const int AboveAll = 200;
    private const float Fade = 0.2f;

    private Clock clock = null!;
    private Group group = null!;

    protected bool IsLeaving { get; private set; }

    protected override void OnEnable()
    {
        clock = World.Current.Clock;
        clock.Holds++;
        group = Get<Group>()!;
        group.alpha = 0;
        Node.Motion().Real().FadeTo(1, Fade);
    }

    protected override void OnDisable() => clock.Holds--;

    protected static T Open<T>(string screen) where T : PlatformScreen
    {
        var canvas = World.Current.Lasting.Add(new Node(screen));
        canvas.Add(new Canvas { order = AboveAll });
        return Library.Template(screen).Make(canvas).Get<T>()!;
    }

    /// <summary>Fades away, and then tells the game.</summary>
    protected void Leave(Action answer)
    {
        if (IsLeaving)
            return;
        IsLeaving = Area.Of(Node).Deaf = true;
        Node.Motion().Real().FadeTo(0, Fade).Then(() =>
        {
            Node.Parent!.Destroy();
            answer();
        });
    }
}
