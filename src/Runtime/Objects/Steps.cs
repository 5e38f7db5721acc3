/*
 * Finds out by reflection which steps a component class overrides and keeps the answer by type, so
 * the lookup is not repeated for each component. Phases goes by it to choose the lists a component
 * joins.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tovik.Runtime.Objects;

/// <summary>Which steps a type of component overrides.</summary>
internal sealed class Steps
{
    private static readonly ConcurrentDictionary<Type, Steps> Known = new();

    private Steps(Type type)
    {
        Start = Has(type, nameof(Component.OnStart));
        Step = Has(type, nameof(Component.OnStep));
        Frame = Has(type, nameof(Component.OnFrame));
        LateFrame = Has(type, nameof(Component.OnLateFrame));
        Touch = Has(type, nameof(Component.OnTouch)) || Has(type, nameof(Component.OnTouching)) || Has(type, nameof(Component.OnTouchEnd));
    }

    public bool Start { get; }
    public bool Step { get; }
    public bool Frame { get; }
    public bool LateFrame { get; }
    public bool Touch { get; }
    /// <summary>
    /// Start does not count: a type with only OnStart is queued for it but needs no place in a
    /// phase.
    /// </summary>
    public bool None => !Step && !Frame && !LateFrame;

    public static Steps Of(Type type) => Known.GetOrAdd(type, static t => new Steps(t));

    /// <summary>
    /// GetMethod returns the most derived version, so an override inherited from a class in between
    /// counts too; an untouched method is still declared by Component.
    /// </summary>
    private static bool Has(Type type, string name) =>
        type.GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}
