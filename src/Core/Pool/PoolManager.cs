namespace Tovik.Core;

/// <summary>Hands out the short-lived objects of a run and takes them back. A copy finds its pool by its template's name.</summary>
public sealed class PoolManager
{
    private readonly Dictionary<string, PoolSpawn> poolDic = [];
    private readonly Node parentTrans = World.Current.Lasting.Add(new Node("Pool"));

    public static PoolManager Instance => Global.Of<PoolManager>();

    /// <summary>An active copy. It still stands where it was parked: place it.</summary>
    public Node GetObject(Template template, Node? parent = null) => Of(template.Name).GetObject(template, parent);

    public void RecycleObject(Node node)
    {
        if (node.Exists())
            Of(node.Name).RecycleObj(node);
    }

    /// <summary>It was given back and is still on for a moment, far from the field.</summary>
    public static bool IsParked(Node node) => node.Position.Y < PoolSpawn.Parking.Y / 2;

    /// <summary>Destroys every copy and every pool.</summary>
    public void ResetPool()
    {
        foreach (var pool in poolDic.Values)
            pool.Clear();
        poolDic.Clear();
    }

    private PoolSpawn Of(string name)
    {
        if (!poolDic.TryGetValue(name, out var pool))
            poolDic.Add(name, pool = parentTrans.Add(new Node(name)).Add<PoolSpawn>());
        return pool;
    }
}
