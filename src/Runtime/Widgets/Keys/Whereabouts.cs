using System.Numerics;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>
/// Where the highlight stands by itself. A page begins with what it is for, one that the player comes back to with what he
/// has pressed there, and what has gone leaves the highlight to the next of its kind.
/// </summary>
internal sealed class Whereabouts(Targets targets)
{
    /// <summary>Where he is, and before that what he has pressed to come there: the latest last, since which moment of real time, and what it took then.</summary>
    private readonly List<(Node Node, Vector2 Place, double Since, int Costs)> steps = [];

    /// <summary>What else there was to press when he was there.</summary>
    private readonly HashSet<Node> known = [];

    public bool EndsAt(Node? node) => node != null && steps.Count > 0 && steps[^1].Node == node;

    /// <param name="last">What was highlighted before.</param>
    public Target? Current(Node? last)
    {
        if (targets.All.Count == 0)
            return null;
        steps.RemoveAll(static step => !step.Node.Exists());
        if (steps.Count > 0 && targets.Of(steps[^1].Node) is { } here && !HasTurned(here.Node, steps[^1].Costs))
        {
            Know(last);
            steps[^1] = steps[^1] with { Place = here.Middle };
            return here;
        }
        // It is on its way out.
        if (Pointer.IsDeaf(last) && targets.Of(last) is { } leaving)
            return leaving;
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var (node, place, _, costs) = steps[i];
            // Bars that stay around a new page don't keep the highlight from it.
            var next = targets.Of(node) is not { } there ? Heir(node, place) : HasTurned(node, costs) ? Neighbour(node, place) : !known.Contains(node) ? there : null;
            if (next == null)
                continue;
            // What lay on the pages that he has left since begins anew.
            for (var left = steps.Count - 1; left > i; left--)
                if (!steps[left].Node.Active)
                    steps.RemoveAt(left);
            return next;
        }
        return Bearings.Main(targets.All, known) ?? targets.Of(last) ?? Bearings.Main(targets.All, []);
    }

    /// <summary>Whatever comes after this is new to him.</summary>
    public void Know(Node? last)
    {
        known.Clear();
        foreach (var target in targets.All)
            if (target.Node != last)
                known.Add(target.Node);
    }

    public void Keep(Node node, Vector2 place)
    {
        Leave(node);
        steps.Add((node, place, RealTime.Now, node.Get<Button>()?.costs ?? 0));
    }

    /// <summary>He won't come back there.</summary>
    public void Leave(Node node) => steps.RemoveAll(step => step.Node == node);

    /// <summary>Back to where he was at that moment of real time.</summary>
    public void GoBack(double since) => steps.RemoveAll(step => step.Since >= since);

    /// <summary>The pages that he has left begin anew.</summary>
    public void Forget()
    {
        steps.RemoveAll(static step => !step.Node.Active);
        known.Clear();
    }

    /// <summary>It takes something now that it didn't take when he was there, as a chest whose last key is used up.</summary>
    private static bool HasTurned(Node node, int costs) => node.Get<Button>() is { costs: > 0 } button && button.costs != costs;

    /// <summary>What has come to lie over something, as the open tab over the one that was pressed; else the neighbour of something that went, or can't be pressed any more.</summary>
    private Target? Heir(Node gone, Vector2 place)
    {
        // A page that comes begins with what it is for, also over one that was tapped anywhere.
        if (Target.IsWhole(gone))
            return null;
        if (gone.Active)
            foreach (var target in targets.All)
                if (target.Node.Parent == gone.Parent && target.Middle == place)
                    return target;
        if (gone.Active && gone.Get<Button>() is not { usable: false })
            return null;
        return Neighbour(gone, place);
    }

    /// <summary>What is nearest on a page that is still open.</summary>
    private Target? Neighbour(Node node, Vector2 place) =>
        Target.PageAround(node.Parent) is { Active: true } page ? Bearings.Nearest(targets.All, place, page, node.Get<Button>()) : null;
}
