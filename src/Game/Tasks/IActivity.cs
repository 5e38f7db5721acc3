namespace Tovik.Game;

/// <summary>A manager whose feature comes and goes. Each answer of the schedule tells it of its runs, so no list names it.</summary>
public interface IActivity
{
    ActivityKind Kind { get; }

    /// <summary>A run is on. It ends at <see cref="GeneralActivityControl.GetActivityEndTime"/>.</summary>
    void Begin(ActivityEntry run);
}
