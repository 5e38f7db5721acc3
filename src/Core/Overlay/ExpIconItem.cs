/*
 * Copies icons from a template, bursts them around a start point, then flies each to an end node,
 * which pulses as the icon lands. Create takes both places from the fields; Create2DItem is given
 * them.
 */
using System.Numerics;

namespace Tovik.Core;

/// <summary>A burst of icons that belongs to one screen.</summary>
public sealed class ExpIconItem : Component
{
    public Template item = null!;
    public Node startPoint = null!;
    public Node endPoint = null!;

    /// <summary>Carries the icons.</summary>
    public Node target = null!;

    /// <param name="callback">Called for each icon that arrives.</param>
    public void Create(int num, Action? callback) => Create2DItem(startPoint.Position, endPoint, num, callback);

    public void Create2DItem(Vector3 startPos, Node endPos, int countNum, Action? callback)
    {
        // Read once, so icons keep flying to this spot even if the end node moves meanwhile.
        var end = endPos.Position;
        for (var i = 0; i < countNum; i++)
        {
            var icon = item.Model.Copy(target, false);
            (icon.Scale, icon.LocalRotation, icon.Position) = (Vector3.One, Quaternion.Identity, startPos);
            // Spreads the directions evenly over a full turn: with 4 icons they lie 90 degrees
            // apart, the first along +Y.
            var (x, y) = MathF.SinCos(i * MathF.Tau / countNum);
            icon.Motion().ScaleTo(2, 1.1f);
            icon.Motion()
                .MoveTo(startPos + new Vector3(x, y, 0) * Rand.Float(5.1f, 60.1f), 0.33f)
                .MoveTo(end, Rand.Float(0.2f, 0.4f)).Ease(Ease.InSine)
                .Then(() => Arrive(icon, endPos, callback));
            icon.On = true;
        }
    }

    private static void Arrive(Node icon, Node end, Action? callback)
    {
        end.Motion().ScaleTo(1.5f, 0.1f).ScaleTo(1, 0.1f);
        icon.Destroy();
        callback?.Invoke();
    }
}
