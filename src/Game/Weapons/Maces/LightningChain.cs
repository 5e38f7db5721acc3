using System.Numerics;

namespace Tovik.Game;

/// <summary>A bolt of lightning between two places. It is drawn anew all the time, so that it flickers.</summary>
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
    private Vector3 startPos;
    private Vector3 targetPos;

    public void InitData(float duration, Vector3 start, Vector3 end)
    {
        (startPos, targetPos) = (start with { Y = Height }, end with { Y = Height });
        (startGo.Position, endGo.Position) = (startPos, targetPos);
        Get<PoolObject>()!.SetTime(duration);
        Draw();
    }

    protected override void OnFrame()
    {
        if (GameTime.Delta > 0)
            Draw();
    }

    private void Draw()
    {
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
