/*
 * Sorts components by the steps their type overrides, so that a pass visits only those with
 * something to do. Add queues a newcomer for OnStart and lists it in its phases at once, but a
 * phase skips it until Started is set. Start therefore has to run before a pass in which newcomers
 * should take part.
 */
namespace Tovik.Runtime.Objects;

/// <summary>Who wants which step of a frame, in the order in which they were enabled.</summary>
public sealed class Phases
{
    private readonly Queue<Component> starting = new();
    private readonly Phase<StepCall> step = new(0);
    private readonly Phase<FrameCall> frame = new(1);
    private readonly Phase<LateCall> late = new(2);

    internal void Add(Component component)
    {
        var steps = component.Overrides;
        if (!component.Started)
        {
            if (steps.Start)
                starting.Enqueue(component);
            else
                component.Started = true;
        }
        if (steps.None)
            return;
        // One index for each phase, by the numbers given to the constructors above; -1 means not
        // listed there.
        component.Places ??= [-1, -1, -1];
        if (steps.Step)
            step.Add(component);
        if (steps.Frame)
            frame.Add(component);
        if (steps.LateFrame)
            late.Add(component);
    }

    internal void Remove(Component component)
    {
        if (component.Places == null)
            return;
        step.Remove(component);
        frame.Remove(component);
        late.Remove(component);
    }

    internal void Start()
    {
        while (starting.TryDequeue(out var component))
        {
            // A component switched off while queued is passed over here, and Add queues it again
            // when it returns. If both entries are still waiting, the first sets Started and the
            // second is dropped.
            if (component.Started || !component.Running)
                continue;
            // Set before the call, so an OnStart that throws is logged once, not repeated, and the
            // component still gets its steps.
            component.Started = true;
            try
            {
                component.OnStart();
            }
            catch (Exception error)
            {
                World.Current.Log.Failure(component, error);
            }
        }
    }

    internal void Step() => step.Run();

    internal void Frame() => frame.Run();

    internal void LateFrame() => late.Run();

    private readonly struct StepCall : ICall
    {
        public static void Call(Component component) => component.OnStep();
    }

    private readonly struct FrameCall : ICall
    {
        public static void Call(Component component) => component.OnFrame();
    }

    private readonly struct LateCall : ICall
    {
        public static void Call(Component component) => component.OnLateFrame();
    }
}
