namespace Tovik.Core;

/// <summary>Runs the routines of plain objects, across scenes.</summary>
public sealed class RoutineHost : Component
{
    public static RoutineHost Instance => Global.Lasting<RoutineHost>("RoutineHost");
}
