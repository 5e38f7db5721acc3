using System.Numerics;

namespace Tovik.Core;

/// <summary>Moves a widget along a path, again and again, while it is on.</summary>
public sealed class UIMoveTween : Component
{
    public enum PathType { Linear, CatmullRom }

    public enum LoopType { Restart, Yoyo }

    public List<Vector3> posList = [];

    /// <summary>The widget to move; its own when there is none.</summary>
    public Node? target;

    /// <summary>Seconds for one way.</summary>
    public float moveTime = 10;

    public PathType p_Type;
    public LoopType l_Type = LoopType.Yoyo;

    private Tween m_Sequence;

    protected override void OnWake() => target ??= Node;

    protected override void OnEnable()
    {
        if (posList.Count == 0)
            return;
        target!.Area!.Offset = posList[0].AsVector2();
        m_Sequence.Stop();
        if (posList.Count == 1)
            return;
        m_Sequence = target.Motion().LocalAlong(posList.ToArray(), moveTime, p_Type == PathType.CatmullRom);
        m_Sequence = l_Type == LoopType.Yoyo ? m_Sequence.Yoyo() : m_Sequence.Loop();
    }
}
