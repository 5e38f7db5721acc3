namespace Tovik.Server;

/// <summary>A section with tasks: it hears all that is counted.</summary>
public interface ICounting : ISection
{
    void Count(Turn turn, Enums.TaskOverAllType what, int number);
}
