using System.Numerics;

namespace Tovik.Game;

/// <summary>A bolt of lightning that follows the two whom it joins. It is drawn anew all the time, so that it flickers.</summary>
public sealed class LightningChain : Component
{
    private const float Height = 3;

    public Line m_LineRenderer = null!;

    /// <summary>What is seen at its two ends.</summary>
    public Node startGo = null!;
    public Node endGo = null!;

    /// <summary>How far it strays in its middle, and how short its pieces are.</summary>
    public float displacement = 15;
    public float detail = 1;

    /// <summary>Its own dice: how it looks must not change how a battle goes.</summary>
    private readonly Random chance = new(1);
    private Node? startTrans;
    private Node? targetTrans;
    private Vector3 startPos;
    private Vector3 targetPos;

    /// <summary>The start is where the lightning was: a crate that it broke there has gone already.</summary>
    public void InitData(float duration, Node start, Vector3 startAt, Node target)
    {
        (startTrans, targetTrans, startPos) = (start, target, startAt with { Y = Height });
        Get<PoolObject>()!.SetTime(duration);
        Show(true);
        Draw();
    }

    protected override void OnFrame()
    {
        if (!m_LineRenderer.Node.On || GameTime.Delta <= 0)
            return;
        if (startTrans.Exists() && targetTrans.Exists() && startTrans.Active && targetTrans.Active && !PoolManager.IsParked(Node))
            Draw();
        else
            Show(false);
    }

    private void Show(bool seen) => m_LineRenderer.Node.On = startGo.On = endGo.On = seen;

    private static Vector3 PlaceOf(Node? joined, Vector3 last) => PoolManager.IsParked(joined!) ? last : joined!.Position with { Y = Height };

    private void Draw()
    {
        (startPos, targetPos) = (PlaceOf(startTrans, startPos), PlaceOf(targetTrans, targetPos));
        (startGo.Position, endGo.Position) = (startPos, targetPos);
        m_LineRenderer.points.Clear();
        Bend(startPos, targetPos, displacement);
        m_LineRenderer.points.Add(targetPos);
    }

    private void Bend(Vector3 from, Vector3 to, float far)
    {
        if (far < detail)
        {
            m_LineRenderer.points.Add(from);
            return;
        }
        var middle = (from + to) / 2 + new Vector3(Stray(), Stray(), Stray()) * far;
        if (middle.Y < 0)
            middle.Y = chance.NextSingle() / 2;
        Bend(from, middle, far / 2);
        Bend(middle, to, far / 2);
    }

    private float Stray() => chance.NextSingle() - 0.5f;
}
