using System.Numerics;

namespace Tovik.Tests.Core.Overlay;

/// <summary>A field with a camera over it, and the overlay.</summary>
public abstract class OverlayWorld : GameWorld
{
    protected OverlayWorld() : base(frame: 0.02f)
    {
        Show("Sounds", "Overlay");
        Camera = Put(new(0, 85, -50));
        Camera.LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 1.04f, 0);
        Camera.Add<Camera>();
        Live(0.1f);
    }

    protected Node Camera { get; }

    protected static UIDynamicEffectMgr UI => UIDynamicEffectMgr.Instance;

    protected Node Put(Vector3 at) => World.Scene.Add(new Node("Thing") { LocalPosition = at });

    /// <summary>A widget of some screen.</summary>
    protected static Node PutWidget(Vector2 at)
    {
        var node = new Node("Widget");
        Area.Of(node).Offset = at;
        return UI.Node.Add(node);
    }

    /// <summary>All parts of the overlay of one kind that are on.</summary>
    protected static List<T> Seen<T>() where T : Component => UI.Node.FindAll<T>().FindAll(c => c.Node.Active);
}
