using System.Numerics;

namespace Tovik.Tests.Core.Overlay;

/// <summary>A field with a camera over it, the overlay, and a log that must stay free of errors.</summary>
public abstract class OverlayWorld : IDisposable
{
    protected OverlayWorld()
    {
        Library.Open(typeof(Player).Assembly);
        World = new World();
        World.Log.Line += (failed, text) =>
        {
            if (failed)
                Errors.Add(text);
        };
        World.Show(new Scene("Test"));
        Library.Template("Sounds").Make();
        Library.Template("Overlay").Make();
        Camera = Put(new(0, 85, -50));
        Camera.LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 1.04f, 0);
        Camera.Add<Camera>();
        Live(0.1f);
    }

    protected World World { get; }
    protected Node Camera { get; }
    protected List<string> Errors { get; } = [];

    protected static UIDynamicEffectMgr UI => UIDynamicEffectMgr.Instance;

    protected Node Put(Vector3 at) => World.Scene.Add(new Node("Thing") { LocalPosition = at });

    /// <summary>A widget of some screen.</summary>
    protected static Node PutWidget(Vector2 at)
    {
        var node = new Node("Widget");
        Area.Of(node).Offset = at;
        return UI.Node.Add(node);
    }

    protected void Live(float seconds, Action? each = null)
    {
        for (var left = seconds; left > 0.0001f; left -= 0.02f)
        {
            each?.Invoke();
            World.Tick(Math.Min(left, 0.02f));
        }
    }

    protected void Tap(Vector2 at)
    {
        World.Input.Press(at);
        Live(0.02f);
        World.Input.Release();
        Live(0.02f);
    }

    /// <summary>All parts of the overlay of one kind that are on.</summary>
    protected static List<T> Seen<T>() where T : Component => UI.Node.FindAll<T>().FindAll(c => c.Node.Active);

    public void Dispose()
    {
        World.Dispose();
        Assert.Empty(Errors);
        GC.SuppressFinalize(this);
    }
}
