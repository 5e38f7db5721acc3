namespace Tovik.Game;

/// <summary>A task of the ticket raffle or a mission of an event raffle: how far it is, and which of its steps were claimed.</summary>
public sealed class RaffleTaskRecord
{
    public int taskId;
    public int curValue;
    public List<int> pickedList = [];
}
