using Tovik.Runtime.Content;

namespace Tovik.Runtime.Objects;

// Children and components: adding, moving, finding.
public sealed partial class Node
{
    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <summary>Puts a component on the object; on an active one it wakes at once.</summary>
    public void Add(Component component)
    {
        component.Node = this;
        components.Add(component);
        if (Active)
            Switch(component, component.Enabled);
    }

    public void Remove(Component component)
    {
        if (component.Destroyed)
            return;
        component.StopRoutines();
        End(component);
        components.Remove(component);
    }

    /// <summary>Adds a child that was in no scene before, such as a fresh copy.</summary>
    public Node Add(Node child)
    {
        child.Join(this, null);
        return child;
    }

    /// <summary>Makes a copy with all below it, under a parent or at the scene's root. Left off, it can be filled before it wakes.</summary>
    public Node Copy(Node? parent = null, bool? on = null)
    {
        var copy = new Copier().Copy(this);
        copy.On = on ?? copy.On;
        copy.Join(parent, parent == null ? World.Current.Scene : null);
        return copy;
    }

    /// <summary>Hangs the object under another one, or at the scene's root.</summary>
    public void MoveTo(Node? parent, bool keepPlace = true)
    {
        if (parent == Parent && Scene != null)
            return;
        var (position, rotation) = (Position, Rotation);
        Leave();
        Join(parent, parent == null ? World.Current.Scene : null);
        if (keepPlace)
            (Position, Rotation) = (position, rotation);
    }

    /// <summary>Place among the siblings; later ones are drawn above earlier ones.</summary>
    public int Index
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.Area?.ChildrenChanged();
        }
    }

    public T? Get<T>() where T : class
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T { } found)
                return found;
        return null;
    }

    /// <summary>The first component of a kind here or below, inactive objects included.</summary>
    public T? Find<T>() where T : class
    {
        if (Get<T>() is { } own)
            return own;
        for (var i = 0; i < children.Count; i++)
            if (children[i].Find<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Every component of a kind here and below, inactive objects included.</summary>
    public List<T> FindAll<T>(List<T>? into = null) where T : class
    {
        into ??= [];
        foreach (var component in components)
            if (component is T found)
                into.Add(found);
        foreach (var child in children)
            child.FindAll(into);
        return into;
    }

    /// <summary>The nearest component of a kind here or above.</summary>
    public T? Up<T>() where T : class => Get<T>() ?? Parent?.Up<T>();

    /// <summary>The first object of that name below, inactive ones included.</summary>
    public Node? Find(string name)
    {
        for (var i = 0; i < children.Count; i++)
            if (children[i].Name == name)
                return children[i];
        for (var i = 0; i < children.Count; i++)
            if (children[i].Find(name) is { } found)
                return found;
        return null;
    }

    internal void Leave()
    {
        Parent?.Drop(this);
        Scene?.Drop(this);
        Parent = null;
    }

    internal void Join(Node? parent, Scene? scene)
    {
        Parent = parent;
        if (parent != null)
            parent.children.Add(this);
        SetScene(parent?.Scene ?? scene);
        if (parent == null)
            scene?.Take(this);
        Moved();
        Area?.Refresh();
        parent?.Area?.ChildrenChanged();
        if (on && Above && !Active)
            Activate();
        else if (Active && !Above)
            Deactivate();
        else if (Active && !settled && parent?.settled != false)
        {
            // It left before its turn came, for a parent who has had his.
            Wake();
            Enable();
        }
    }

    private void SetScene(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children)
            child.SetScene(scene);
    }

    private void Drop(Node child)
    {
        children.Remove(child);
        Area?.ChildrenChanged();
    }
}
