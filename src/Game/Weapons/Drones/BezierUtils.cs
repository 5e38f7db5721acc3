using System.Numerics;

namespace Tovik.Game;

/// <summary>Curves from one point to another, bent towards a third.</summary>
public static class BezierUtils
{
    public static Vector3 CalculateCubicBezierPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2) =>
        Vector3.Lerp(Vector3.Lerp(p0, p1, t), Vector3.Lerp(p1, p2, t), t);

    /// <summary>Fills the list with the curve's points, the start left out.</summary>
    public static void GetBeizerArray(List<Vector3> list_path, Vector3 startPoint, Vector3 controlPoint, Vector3 endPoint, int segmentNum)
    {
        list_path.Clear();
        list_path.AddRange(GetBeizerArray(startPoint, controlPoint, endPoint, segmentNum));
    }

    public static Vector3[] GetBeizerArray(Vector3 startPoint, Vector3 controlPoint, Vector3 endPoint, int segmentNum) =>
        [.. Enumerable.Range(1, segmentNum).Select(i => CalculateCubicBezierPoint((float)i / segmentNum, startPoint, controlPoint, endPoint))];
}
