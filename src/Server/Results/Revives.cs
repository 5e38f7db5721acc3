namespace Tovik.Server;

/// <summary>The revival stones of a run.</summary>
public sealed class Revives : ISection
{
    private const int Stone = (int)Enums.CurrencyType.ReviveStone;
    private const int HighestPrice = 3;
    private const int ReviveEvent = 14;

    /// <summary>No two revives of a run cost the same, so a price that comes again is a repeat after a lost answer.</summary>
    public List<int> paid = [];

    /// <summary>Only a notice: what a revive costs is paid by itself.</summary>
    [Operation(Op.Result, Event = ReviveEvent)]
    public static Reply Note(Turn turn, int type)
    {
        turn.Need(type >= 0, Code.NotUnderstood);
        return Reply.None;
    }

    [Operation(Op.SpendPropItem)]
    public Reply Pay(Turn turn, int id, int num)
    {
        turn.Need(id == Stone, Code.UnknownId);
        turn.Need(num is >= 1 and <= HighestPrice, Code.NotUnderstood);
        if (!paid.Contains(num))
        {
            turn.Ledger.Pay(Stone, num);
            paid.Add(num);
        }
        return Reply.Done;
    }
}
