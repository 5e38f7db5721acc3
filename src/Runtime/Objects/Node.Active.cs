namespace Tovik.Runtime.Objects;

// Waking and switching. All objects that become active in one call are woken before any of them is enabled.
public sealed partial class Node
{
    /// <summary>It and all below it have been enabled; before that, who joins it has his turn with the others.</summary>
    private bool settled;

    internal void Activate()
    {
        Mark();
        Wake();
        Enable();
    }

    internal void Mark()
    {
        (Active, settled) = (true, false);
        for (var i = 0; i < children.Count; i++)
            if (children[i].on && !children[i].Destroyed)
                children[i].Mark();
    }

    internal void Wake()
    {
        if (!Active)
            return;
        Each(components, Wake);
        Each(children, static child => child.Wake());
    }

    internal void Enable()
    {
        if (!Active)
            return;
        Each(components, Enable);
        Each(children, static child => child.Enable());
        settled = Active;
    }

    internal void Deactivate()
    {
        if (!Active)
            return;
        Active = false;
        // One of them may switch the object on again, and then the others stay on.
        Each(components, static component =>
        {
            if (component.Node.Active)
                return;
            Disable(component);
            component.StopRoutines();
        });
        Each(children, static child =>
        {
            if (!child.Above)
                child.Deactivate();
        });
    }

    /// <summary>When a call changes the list, all are called again: nobody is left out, and each knows what it has had.</summary>
    private static void Each<T>(List<T> list, Action<T> call) where T : class
    {
        for (var i = 0; i < list.Count; i++)
        {
            var one = list[i];
            call(one);
            if (i >= list.Count || list[i] != one)
                i = -1;
        }
    }

    internal void Switch(Component component, bool enabled)
    {
        if (!enabled)
        {
            Disable(component);
            return;
        }
        Wake(component);
        Enable(component);
    }

    private static void Wake(Component component)
    {
        if (component.Woken || component.Destroyed || !component.Node.Active)
            return;
        component.Woken = true;
        Guard(component, static c => c.OnWake());
    }

    private static void Enable(Component component)
    {
        if (component.Running || component.Destroyed || !component.Enabled || !component.Node.Active)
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
