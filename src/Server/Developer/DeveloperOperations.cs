namespace Tovik.Server;

/// <summary>What only a server with the developer's switch allows.</summary>
public static class DeveloperOperations
{
    private const int Wipe = 1;
    private const int Add = 2;

    /// <summary>Each unit of equipment or runes is a thing of its own in the document.</summary>
    private const int MostThings = 1000;

    [Operation(Op.GetPropTest, ForDevelopers = true)]
    public static Reply Grant(Turn turn, int id, int num)
    {
        var kind = Items.KindOf(id);
        turn.Need(num > 0, Code.NotUnderstood);
        turn.Need(kind != ItemKind.Other || turn.Tables._itemConfig.GetInfo(id) is not null, Code.UnknownId);
        turn.Need(num <= MostThings || kind is not (ItemKind.Equipment or ItemKind.Rune or ItemKind.Pet or ItemKind.TimeBox), Code.NoRoom);
        turn.Ledger.Grant(id, num);
        return Reply.Done;
    }

    [Operation(Op.GameData, ForDevelopers = true)]
    public static Reply Command(Turn turn, int command, Item? data = null)
    {
        if (command == Add && data is not null)
            return Grant(turn, data.id, data.num);
        turn.Need(command == Wipe, Code.NotUnderstood);
        turn.Wipe();
        return Reply.Done;
    }
}
