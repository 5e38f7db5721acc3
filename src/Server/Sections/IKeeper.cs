namespace Tovik.Server;

/// <summary>A section that keeps the kinds of items of its <see cref="KeepsAttribute"/>. Only the ledger calls it.</summary>
public interface IKeeper : ISection
{
    /// <summary>How many could be paid; things that are no means of payment have none.</summary>
    int Held(Turn turn, int id) => 0;

    /// <summary>Takes in what is granted or, with a negative number, gives up what was held and is paid.</summary>
    void Add(Turn turn, int id, int number);
}
