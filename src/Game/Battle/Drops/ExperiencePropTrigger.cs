using System.Numerics;

namespace Tovik.Game;

/// <summary>A gem. When the hero comes near it leaps away from him, then flies to him and gives its experience.</summary>
public sealed class ExperiencePropTrigger : Drop
{
    private const float LeapDistance = 10;
    private const float LeapTime = 0.25f;

    /// <summary>How far it swings out on its way to the hero, and on a short one by this share of it.</summary>
    private const float Swing = 3.5f;
    private const float SwingShare = 0.35f;

    /// <summary>The experience that it gives.</summary>
    public int num;
    public Node look = null!;

    private Action? fly;
    private float wayLength;
    private bool isFlyToOutSide;
    private bool isDie;

    public int m_ItemId { get; private set; }

    /// <summary>Lies there. Thousands may: until it is called nothing of it runs, and the spawner looks who is near.</summary>
    public void InitData(int itemId)
    {
        m_ItemId = itemId;
        Lie();
        look.LocalPosition = Vector3.Zero;
        isDie = isFlyToOutSide = false;
        Enabled = false;
    }

    public bool GetTriggerState() => isTrigger;

    /// <summary>Calls it to the hero; one that flies already leaps once more.</summary>
    public void Collect()
    {
        Enabled = isTrigger = isFlyToOutSide = true;
        // From where it is seen.
        Node.Position = look.Position;
        look.LocalPosition = Vector3.Zero;
        var away = (Node.Position - Hero) with { Y = 0 };
        var outsidePos = Node.Position + (away == Vector3.Zero ? Vector3.UnitZ : Vector3.Normalize(away)) * LeapDistance;
        Node.Stop();
        Node.Motion().MoveTo(outsidePos, LeapTime).AtEnd(fly ??= BeginFlight);
    }

    /// <summary>Takes it away without its experience.</summary>
    public void Hide()
    {
        isDie = true;
        EnemyDropSpawner.Instance.RemoveExp(Node);
    }

    protected override void OnFrame()
    {
        if (isDie || isFlyToOutSide || !GameManager.Instance.IsPlaying)
            return;
        if (!Fly())
        {
            Bend();
            return;
        }
        Player.Instance.AddExperienceValue(num);
        Hide();
    }

    private void BeginFlight()
    {
        isFlyToOutSide = false;
        wayLength = Vector3.Distance(Node.Position, Hero);
    }

    /// <summary>It is seen on a bend, each second one to the other side, while it goes straight.</summary>
    private void Bend()
    {
        var way = Hero - Node.Position;
        var left = way.Length();
        var side = MathF.Sin(MathF.PI * MathF.Min(1, left / wayLength)) * MathF.Min(Swing, wayLength * SwingShare) / left * (wayLength * 10 % 2 < 1 ? 1 : -1);
        look.LocalPosition = new(way.Z * side, 0, -way.X * side);
    }
}
