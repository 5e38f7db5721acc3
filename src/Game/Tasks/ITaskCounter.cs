namespace Tovik.Game;

/// <summary>A manager with tasks. It hears of each count and picks those of its own lists.</summary>
public interface ITaskCounter
{
    /// <param name="number">The list's own number of what was done.</param>
    void Count(TaskList list, int number, int num);
}
