using System.Numerics;
using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Widgets;

/// <summary>Which of the targets a player means.</summary>
internal static class Bearings
{
    /// <summary>How much more a way to the side counts than one straight ahead. What stands in a row belongs together.</summary>
    private const float Aside = 3;
    private const float OutOfRow = 6;

    private const float OfAnotherKind = 1000;

    private static readonly string[] WaysBack = ["Close", "Back", "Cancel"];

    /// <summary>What a screen is most likely for: its largest button, and of equals the first.</summary>
    /// <param name="old">What stood there before.</param>
    public static Target? Main(List<Target> all, HashSet<Node> old)
    {
        Target? best = null;
        foreach (var target in all)
        {
            // A veil lies behind a dialog's buttons; what is tapped anywhere to go on holds them.
            if (old.Contains(target.Node) || !target.InSight || target.Whole && !HoldsAll(target, all, old))
                continue;
            if (best is not { } other || Weight(target) > Weight(other))
                best = target;
        }
        return best;
    }

    /// <summary>The next one that way. Within a list its own come first.</summary>
    public static Target? Beside(List<Target> all, Target from, Vector2 way)
    {
        var side = new Vector2(Math.Abs(way.Y), Math.Abs(way.X));
        var (best, least) = ((Target?)null, float.MaxValue);
        foreach (var target in all)
        {
            if (target.Whole || target.Node == from.Node || !target.InSight && !SharesList(target, from))
                continue;
            var offset = from.Whole ? target.Middle + way * 2000 : target.Middle - from.Middle;
            var apart = Vector2.Max(target.Low - from.High, from.Low - target.High);
            var (ahead, along, aside) = (Vector2.Dot(offset, way), Vector2.Dot(apart, Vector2.Abs(way)), Vector2.Dot(apart, side));
            // What lies beside it the other way stands in another row, however far it sticks out.
            if (ahead < 1 || !from.Whole && along <= 0 && aside > along)
                continue;
            var cost = ahead + Math.Max(0, aside) * (way.X != 0 ? OutOfRow : Aside) + Vector2.Dot(Vector2.Max(target.Low - from.Middle, from.Middle - target.High), side) * 0.5f;
            if (from.List is { } list && list.across == (way.X != 0) && !SharesList(target, from))
                cost += 100_000;
            if (cost < least)
                (best, least) = (target, cost);
        }
        return best;
    }

    /// <summary>The next one in the order of the tree, and after the last the first. It leaves a list, through which the arrows lead.</summary>
    public static Target? After(List<Target> all, Target? from, int step)
    {
        var at = from is { } one ? all.IndexOf(one) : step > 0 ? -1 : 0;
        for (var i = 1; i <= all.Count; i++)
            if (all[(at + i * step + all.Count) % all.Count] is { Whole: false, InSight: true } target && (target.List == null || target.List != from?.List))
                return target;
        return null;
    }

    /// <summary>The nearest one on a page that costs nothing.</summary>
    /// <param name="like">What does the same as this button comes first, also where their list has yet to bring it into sight.</param>
    public static Target? Nearest(List<Target> all, Vector2 point, Node page, Button? like)
    {
        var (best, least) = ((Target?)null, float.MaxValue);
        foreach (var target in all)
        {
            var button = target.Node.Get<Button>();
            var isAlike = like == null || like.click == button?.click;
            var isInReach = target.InSight || isAlike && like is { costs: 0 } && target.List == Targets.ListAround(like.Node);
            if (!isInReach || target.Whole || target.IsList || button is { costs: > 0 } || !Pointer.IsAround(page, target.Node))
                continue;
            var way = Vector2.Distance(target.Middle, point) + (isAlike ? 0 : OfAnotherKind);
            if (way < least)
                (best, least) = (target, way);
        }
        return best;
    }

    /// <summary>The page around something that goes on wherever it is tapped.</summary>
    public static Target? Around(List<Target> all, Target inner)
    {
        foreach (var target in all)
            if (target is { InSight: true, Whole: true } && target.Node != inner.Node && Pointer.IsAround(target.Node, inner.Node))
                return target;
        return null;
    }

    /// <summary>The topmost button that says it leads back, else one whose method does, else the way home, else a screen that is tapped away.</summary>
    public static Target? WayBack(List<Target> all)
    {
        var (best, most) = ((Target?)null, 1);
        foreach (var target in all)
        {
            var rank = LeadsBack(target);
            if (target.InSight && rank >= most)
                (best, most) = (target, rank);
        }
        return best;
    }

    /// <summary>How surely it is a way back; above 1 it is a button made for that.</summary>
    public static int LeadsBack(Target target)
    {
        var button = target.Node.Get<Button>();
        return button is { back: true } ? 4 : button != null && WaysBack.Any(button.click.Contains) ? 3 : button is { home: true } ? 2 : target.Whole ? 1 : 0;
    }

    private static float Weight(Target target) => target.IsList ? 0 : target.Size;

    private static bool SharesList(Target target, Target from)
    {
        for (var list = from.List; list != null; list = Targets.ListAround(list.Node.Parent))
            if (Pointer.IsAround(list.Node, target.Node))
                return true;
        return false;
    }

    private static bool HoldsAll(Target outer, List<Target> all, HashSet<Node> old)
    {
        foreach (var target in all)
            if (!old.Contains(target.Node) && !Pointer.IsAround(outer.Node, target.Node))
                return false;
        return true;
    }
}
