using System.Numerics;

namespace Tovik.Game;

/// <summary>Carries its object over an arch, the same distance in each frame.</summary>
public sealed class BezierMove : Component
{
    private const float Reached = 0.0001f;

    public float MoveSpeed = 3;

    /// <summary>The arch bends towards a point above this share of the way, so many times as high as the way is long.</summary>
    public float offsetPositionPercent = 0.5f;
    public float offsetUp = 1.5f;
    public int _segmentNum = 20;

    private readonly List<Vector3> list_path = [];
    private int pathIndex;
    private Action? OnArriveEnd_Handler;

    public void InitInfo(Vector3 _startPos, Vector3 _endTrs, Action? cb)
    {
        var control = Vector3.Lerp(_startPos, _endTrs, offsetPositionPercent) + Vector3.UnitY * (Vector3.Distance(_startPos, _endTrs) * offsetUp);
        BezierUtils.GetBeizerArray(list_path, _startPos, control, _endTrs, _segmentNum);
        Node.Position = _startPos;
        Node.Rotation = Turn.Look(list_path[0] - _startPos);
        pathIndex = 0;
        OnArriveEnd_Handler = cb;
    }

    protected override void OnFrame()
    {
        if (pathIndex >= list_path.Count)
            return;
        if (Vector3.DistanceSquared(Node.Position, list_path[pathIndex]) < Reached && ++pathIndex == list_path.Count)
            OnArriveEnd_Handler?.Invoke();
        else
            Node.Position = Turn.Toward(Node.Position, list_path[pathIndex], MoveSpeed * Clock.Step);
    }
}
