using Tovik.Runtime.Touch;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Objects;

/// <summary>
/// An object of a scene: a name, a place, components that act and children that follow it.
/// </summary>
public sealed partial class Node
{
    private readonly List<Component> components = [];
    private readonly List<Node> children = [];
    private bool on = true;

    public Node(string name) => Name = name;

    public string Name { get; set; }

    /// <summary>A word by which others recognise this kind of object.</summary>
    public string Tag { get; set; } = "";

    /// <summary>The layer that touches and queries ask for.</summary>
    public int Layer { get; set; }

    public Node? Parent { get; private set; }

    /// <summary>The scene, for objects that are in one; a template is in none.</summary>
    public Scene? Scene { get; private set; }

    /// <summary>The rectangle of a widget; objects on the field have none.</summary>
    public Area? Area { get; internal set; }

    /// <summary>The first of its shapes; the others follow from there.</summary>
    internal Shape? Shape { get; set; }

    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;
    public bool Destroyed { get; private set; }

    /// <summary>How many motions it has now.</summary>
    internal int Motions { get; set; }

    /// <summary>Own switch and those of all parents are on, and the object is in a scene.</summary>
    public bool Active { get; private set; }

    /// <summary>The object's own switch.</summary>
    public bool On
    {
        get => on;
        set
        {
            if (on == value || Destroyed)
                return;
            on = value;
            if (value && Above)
                Activate();
            else if (!value && Active)
                Deactivate();
            Parent?.Area?.ChildrenChanged();
        }
    }

    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    private bool Above => !Destroyed && (Parent?.Active ?? Scene is { Awake: true });

    /// <summary>Ends the object and all below it. From now on it counts as absent.</summary>
    public void Destroy()
    {
        if (Destroyed)
            return;
        if (Active)
            Deactivate();
        End();
        Parent?.Drop(this);
        Scene?.Drop(this);
    }

    private void End()
    {
        (Destroyed, Active) = (true, false);
        World.Current.Motions.Stop(this);
        foreach (var component in components.ToArray())
            End(component);
        foreach (var child in children.ToArray())
            child.End();
    }

    private static void End(Component component)
    {
        if (component.Destroyed)
            return;
        Disable(component);
        component.Destroyed = true;
        if (component.Woken)
            Guard(component, static c => c.OnDestroy());
    }

    private static void Guard(Component component, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception error)
        {
            World.Current.Log.Failure(component, error);
        }
    }
}
