namespace Tovik.Server;

/// <summary>The runes, in the order in which they were won.</summary>
[Keeps(ItemKind.Rune)]
public sealed class Runes : IKeeper
{
    public List<OwnedRune> owned = [];

    /// <summary>An id is given once in an account and never again.</summary>
    public int lastId;

    public void Add(Turn turn, int id, int number)
    {
        turn.Need(turn.Tables._RuneConfig.GetInfo(id) is not null, Code.UnknownId);
        for (var i = 0; i < number; i++)
            owned.Add(new OwnedRune { id = ++lastId, runeId = id });
    }
}
