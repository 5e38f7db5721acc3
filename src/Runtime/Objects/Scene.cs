/*
 * Keeps the root objects of a scene and switches them on together. While Awake is false, roots
 * that join stay inactive, because Node checks it; once it is true, Join activates them by itself.
 * Node keeps the list current through Take and Drop.
 */
namespace Tovik.Runtime.Objects;

/// <summary>The objects on stage. All of them wake before any of them is enabled.</summary>
public sealed class Scene(string name)
{
    private readonly List<Node> roots = [];

    public string Name { get; } = name;
    public IReadOnlyList<Node> Roots => roots;
    internal bool Awake { get; private set; } = name is "Empty" or "Lasting";

    /// <summary>Puts an object at the root.</summary>
    public Node Add(Node node)
    {
        node.Join(null, this);
        return node;
    }

    public Node? Find(string name) => roots.Find(r => r.Name == name) ?? roots.Select(r => r.Find(name)).FirstOrDefault(n => n != null);

    public IEnumerable<Component> Components() => roots.SelectMany(r => r.FindAll<Component>());

    internal void Wake()
    {
        Awake = true;
        // A copy, as hooks may add or remove roots during the three passes. One that joins
        // meanwhile is left to Join, since Awake is already set.
        var first = roots.Where(r => r.On).ToArray();
        foreach (var root in first)
            root.Mark();
        foreach (var root in first)
            root.Wake();
        foreach (var root in first)
            root.Enable();
    }

    internal void Clear()
    {
        // Destroy takes each root out of the list, so the loop needs a copy.
        foreach (var root in roots.ToArray())
            root.Destroy();
    }

    internal void Take(Node root) => roots.Add(root);

    internal void Drop(Node root) => roots.Remove(root);
}
