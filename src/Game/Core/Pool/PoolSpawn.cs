using System.Numerics;

namespace Tovik.Game.Core;

/// <summary>All copies of one template.</summary>
public sealed class PoolSpawn : Component
{
    /// <summary>Real seconds that a returned copy stays on, parked far below, before it can be taken again.</summary>
    private const float Rest = 0.15f;

    private static readonly Vector3 Parking = new(0, -100000, 0);

    private readonly List<Node> objectList = [];
    private readonly List<(Node Node, double Until)> resting = [];

    internal Node GetObject(Template template, Node? parent)
    {
        if (Free() is not { } copy)
        {
            copy = template.Model.Copy(parent, on: true);
            objectList.Add(copy);
            return copy;
        }
        // Somebody else may have switched it off while it was resting; its rest must not end its new life.
        for (var i = resting.Count - 1; i >= 0; i--)
            if (resting[i].Node == copy)
                resting.RemoveAt(i);
        copy.MoveTo(parent);
        copy.On = true;
        return copy;
    }

    internal void RecycleObj(Node node)
    {
        World.Current.Motions.StopAll(node);
        node.Position = Parking;
        if (node.Active)
            resting.Add((node, World.Current.Clock.ExactRealNow + Rest));
    }

    internal void Clear()
    {
        for (var i = objectList.Count - 1; i >= 0; i--)
            objectList[i].Destroy();
        objectList.Clear();
        resting.Clear();
        Node.Destroy();
    }

    protected override void OnFrame()
    {
        var now = World.Current.Clock.ExactRealNow;
        var over = 0;
        for (; over < resting.Count && resting[over].Until <= now; over++)
            resting[over].Node.On = false;
        resting.RemoveRange(0, over);
    }

    private Node? Free()
    {
        for (var i = 0; i < objectList.Count; i++)
            if (!objectList[i].On && objectList[i].Exists())
                return objectList[i];
        return null;
    }
}
