using System.Numerics;

namespace Tovik.Core;

/// <summary>Throws its object in a bow over a high point.</summary>
public sealed class ParabolaMove : Component
{
    public void InitData(Vector3 startPos, Vector3 heighPos, Vector3 targetPos, Action? cb) =>
        Node.Motion().LocalAlong([startPos, heighPos, targetPos], 1).Ease(Ease.InCubic).Then(() => cb?.Invoke());
}
