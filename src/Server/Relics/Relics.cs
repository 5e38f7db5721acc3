namespace Tovik.Server;

/// <summary>The altar and the relics. Their shards are tokens and lie in the wallet.</summary>
[Keeps(ItemKind.Relic)]
public sealed class Relics : IKeeper, IInLogin
{
    public int altarLevel = 1;
    public Dictionary<int, OwnedRelic> owned = [];

    public void Add(Turn turn, int id, int number)
    {
        turn.Need(turn.Tables._RelicsConfig.GetInfo(id, 1) is not null, Code.UnknownId);
        turn.Ledger.Exchange(id, owned.TryAdd(id, new()) ? number - 1 : number);
    }

    public void Fill(Turn turn, LoginReply login) => login.altarLevel = altarLevel;
}
