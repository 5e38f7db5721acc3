namespace Tovik.Runtime.Objects;

// Waking and switching. All objects that become active in one call are woken before any of them is enabled.
public sealed partial class Node
{
    internal void Activate()
    {
        Mark();
        Wake();
        Enable();
    }

    internal void Mark()
    {
        Active = true;
        for (var i = 0; i < children.Count; i++)
            if (children[i].on)
                children[i].Mark();
    }

    internal void Wake()
    {
        for (var i = 0; i < components.Count && Active; i++)
            Wake(components[i]);
        for (var i = 0; i < children.Count && Active; i++)
            if (children[i].Active)
                children[i].Wake();
    }

    internal void Enable()
    {
        for (var i = 0; i < components.Count && Active; i++)
            if (components[i].Enabled)
                Enable(components[i]);
        for (var i = 0; i < children.Count && Active; i++)
            if (children[i].Active)
                children[i].Enable();
    }

    internal void Deactivate()
    {
        Active = false;
        for (var i = 0; i < components.Count; i++)
        {
            Disable(components[i]);
            components[i].StopRoutines();
        }
        for (var i = 0; i < children.Count; i++)
            if (children[i].Active)
                children[i].Deactivate();
    }

    internal void Switch(Component component, bool enabled)
    {
        if (!enabled)
        {
            Disable(component);
            return;
        }
        Wake(component);
        if (Active)
            Enable(component);
    }

    private static void Wake(Component component)
    {
        if (component.Woken || component.Destroyed)
            return;
        component.Woken = true;
        Guard(component, static c => c.OnWake());
    }

    private static void Enable(Component component)
    {
        if (component.Running || component.Destroyed)
            return;
        component.Running = true;
        World.Current.Phases.Add(component);
        Guard(component, static c => c.OnEnable());
    }

    private static void Disable(Component component)
    {
        if (!component.Running)
            return;
        component.Running = false;
        World.Current.Phases.Remove(component);
        Guard(component, static c => c.OnDisable());
    }
}
