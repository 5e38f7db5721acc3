using System.Numerics;

namespace Tovik.Core;

/// <summary>All copies of one template.</summary>
public sealed class PoolSpawn : Component
{
    /// <summary>Real seconds that a returned copy stays on, parked far below, before it can be taken again.</summary>
    private const float Rest = 0.15f;

    internal static readonly Vector3 Parking = new(0, -100000, 0);

    /// <summary>So many copies are looked at before another one is made. Thousands may be out at once.</summary>
    private const int Patience = 32;

    private readonly List<Node> objectList = [];
    private readonly Queue<(Node Node, double Until)> resting = [];
    private readonly Dictionary<Node, double> restUntil = [];
    private int last;

    internal Node GetObject(Template template, Node? parent)
    {
        if (Free() is not { } copy)
        {
            copy = template.Model.Copy(parent, on: true);
            objectList.Add(copy);
            return copy;
        }
        // Somebody else may have switched it off while it was resting; its rest must not end its new life.
        restUntil.Remove(copy);
        copy.MoveTo(parent);
        copy.On = true;
        return copy;
    }

    internal void RecycleObj(Node node)
    {
        World.Current.Motions.StopAll(node);
        node.Position = Parking;
        // One that is given back in every frame rests no longer than others.
        if (node.Active && restUntil.TryAdd(node, World.Current.Clock.RealNow + Rest))
            resting.Enqueue((node, restUntil[node]));
    }

    internal void Clear()
    {
        for (var i = objectList.Count - 1; i >= 0; i--)
            objectList[i].Destroy();
        objectList.Clear();
        resting.Clear();
        restUntil.Clear();
        Node.Destroy();
    }

    protected override void OnFrame()
    {
        var now = World.Current.Clock.RealNow;
        while (resting.TryPeek(out var rest) && rest.Until <= now)
        {
            resting.Dequeue();
            if (restUntil.TryGetValue(rest.Node, out var until) && until == rest.Until)
            {
                restUntil.Remove(rest.Node);
                rest.Node.On = false;
            }
        }
    }

    /// <summary>Copies come back in about the order in which they went out: the next free one is near the last.</summary>
    private Node? Free()
    {
        for (var i = Math.Min(objectList.Count, Patience); i > 0; i--)
        {
            last = (last + 1) % objectList.Count;
            if (!objectList[last].On && objectList[last].Exists())
                return objectList[last];
        }
        return null;
    }
}
