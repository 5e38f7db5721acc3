using System.Numerics;

namespace Tovik.Game;

/// <summary>A drone that circles a point. It is no weapon of a run yet: its attack only keeps time.</summary>
public sealed class DroneLauncher : AbstractLauncher
{
    /// <summary>What it circles, how far from it, and by how many degrees a second.</summary>
    public Node targetPos = null!;
    public float distance;
    public float speed = 200;

    public Node targetTf = null!;
    public Template missile = null!;
    public int missileNum;
    public float attactInterval = 3;

    private Vector3 dir;
    private double attactCd;

    public override void OnRefresh() { }

    public void GenerateMissile()
    {
        for (var i = 0; i < missileNum; i++)
            missile.Make().Get<BezierMove>()!.InitInfo(Node.Position, targetTf.Position, null);
    }

    protected override void OnStart() => dir = Node.Position == targetPos.Position ? Vector3.UnitZ : Node.Position - targetPos.Position;

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        dir = Vector3.Transform(Vector3.Normalize(dir), Turn.About(speed * GameTime.Delta));
        Node.Position = targetPos.Position + dir * distance;
        if (GameTime.Now >= attactCd)
            attactCd = GameTime.Now + attactInterval;
    }
}
