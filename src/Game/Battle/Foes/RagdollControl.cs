using System.Numerics;

namespace Tovik.Game;

/// <summary>What is left of a body: its pieces fly or drop, lie for a while and sink into the ground.</summary>
public sealed class RagdollControl : Component
{
    /// <summary>So light are the pieces against those of the living.</summary>
    private const float Lightness = 0.2f;

    public Vector2 flySpeedClamp = new(10, 20);
    public Vector2 vertialPosClamp = new(20, 30);

    /// <summary>Seconds of a full throw.</summary>
    public float moveTime = 1;

    /// <summary>Seconds until it sinks, and until it is gone.</summary>
    public float hideTime = 5;
    public float dieTime = 7;
    public float downSpeed = 10;

    /// <summary>Degrees a second by which it may turn about its own axes in the air.</summary>
    public float rotationXSpeedMax = 90;
    public float rotationXSpeedMin = 270;
    public float rotationYSpeedMax;
    public float rotationYSpeedMin = 360;

    private Piece[] pieces = [];
    private float interalMoveTime;
    private float curMoveTime;
    private Vector3 speedVec;
    private float gravity;
    private Vector3 spin;
    private bool isMoved;
    private bool isHide;

    /// <summary>Throws it away from the hero, by a share of the full distance.</summary>
    public void InitData(float percent)
    {
        interalMoveTime = moveTime * percent;
        Node.Position += Vector3.UnitY * (Rand.Float(vertialPosClamp.X, vertialPosClamp.Y) * percent);
        speedVec = Vector3.Normalize(Node.Position - Player.Instance.Node.Position) * (Rand.Float(flySpeedClamp.X, flySpeedClamp.Y) * percent);
        gravity = speedVec.Y / interalMoveTime * 2;
        spin = new(Rand.Float(rotationXSpeedMax, rotationXSpeedMin), Rand.Float(rotationYSpeedMax, rotationYSpeedMin), 0);
    }

    protected override void OnWake() => pieces = [.. Node.FindAll<Body>().Select(b => new Piece(b, b.Node.LocalPosition, b.velocity, b.mass))];

    protected override void OnEnable()
    {
        curMoveTime = 0;
        interalMoveTime = 0;
        isMoved = false;
        isHide = false;
        Let(false);
        foreach (var (body, place, velocity, mass) in pieces)
            (body.Node.LocalPosition, body.velocity, body.mass) = (place, velocity, mass * Lightness);
    }

    protected override void OnFrame()
    {
        var delta = GameTime.Delta;
        if ((curMoveTime += delta) < interalMoveTime)
        {
            speedVec.Y -= gravity * delta;
            Node.Position += speedVec * delta;
            Node.Rotation *= Turn.Degrees(spin * delta);
        }
        else if (!isMoved)
        {
            isMoved = true;
            Let(true);
        }
        if (curMoveTime < hideTime)
            return;
        Node.Position -= Vector3.UnitY * (downSpeed * delta);
        if (!isHide)
        {
            isHide = true;
            Let(false);
        }
        if (curMoveTime >= dieTime)
            PoolManager.Instance.RecycleObject(Node);
    }

    /// <summary>Lets the pieces fall by themselves, or holds them.</summary>
    private void Let(bool fall)
    {
        foreach (var piece in pieces)
            piece.Body.Enabled = fall;
    }

    /// <summary>A piece as it was before it first fell: a body that is used again begins like a new one.</summary>
    private readonly record struct Piece(Body Body, Vector3 Place, Vector3 Velocity, float Mass);
}
