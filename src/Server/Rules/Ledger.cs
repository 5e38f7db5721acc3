namespace Tovik.Server;

/// <summary>The only way to charge and to grant. Both return the list for the reply: positive numbers, without the empty entries.</summary>
public sealed class Ledger(Turn turn)
{
    public const int Diamond = (int)Enums.CurrencyType.Diamond;
    public const int Gold = (int)Enums.CurrencyType.Gold;

    public int Held(int id) => KeeperOf(id).Held(turn, id);

    public bool CanPay(IEnumerable<AwardClassInfo> price) => CanPay(Listed(price));

    public Item Pay(int id, int number)
    {
        Pay([new Item(id, number)]);
        return new Item(id, number);
    }

    public List<Item> Pay(IEnumerable<AwardClassInfo> price) => Pay(Listed(price));

    /// <summary>Checks everything, then takes everything.</summary>
    public List<Item> Pay(IEnumerable<Item> price)
    {
        var items = Real(price);
        turn.Need(CanPay(items), Code.NotEnough);
        foreach (var (id, number) in items)
        {
            KeeperOf(id).Add(turn, id, -number);
            if (id == Diamond)
                turn.Count(Enums.TaskOverAllType.DiamondCut, number);
            else if (Items.KindOf(id) == ItemKind.Stamina)
                turn.Count(Enums.TaskOverAllType.PowCut, number);
        }
        return items;
    }

    public Item Grant(int id, int number)
    {
        Grant([new Item(id, number)]);
        return new Item(id, number);
    }

    public List<Item> Grant(IEnumerable<AwardClassInfo> award) => Grant(Listed(award));

    /// <summary>A second hero, skin or relic is listed as itself: the game turns it into the same pieces, and shows that.</summary>
    public List<Item> Grant(IEnumerable<Item> award)
    {
        var items = Real(award);
        foreach (var (id, number) in items.Where(item => Items.KindOf(item.id) != ItemKind.Sign))
        {
            KeeperOf(id).Add(turn, id, number);
            turn.Of<Counts>().won.Add(id);
        }
        return items;
    }

    /// <summary>For the keepers of what is owned only once: grants what further copies turn into.</summary>
    public void Exchange(int id, int copies)
    {
        if (SecondCopy.Of(turn.Tables, id) is { } worth)
            Grant(worth.itemId, Balances.Add(0, (long)worth.number * copies));
    }

    /// <summary>Moves what was won before its feature existed from the wallet to that feature. What this refuses stays, since the login must go on.</summary>
    internal void HandOver()
    {
        var balances = turn.Of<Wallet>().balances;
        foreach (var item in balances.List().Where(item => Sections.KeeperOf(item.id) != typeof(Wallet)))
        {
            try
            {
                Grant([item]);
                balances.Remove(item.id);
            }
            catch (Refusal refusal)
            {
                turn.Complain($"{item.num} of item {item.id} must stay in the wallet: {refusal.Code}.");
            }
        }
    }

    private static IEnumerable<Item> Listed(IEnumerable<AwardClassInfo> rows) => rows.Select(row => new Item(row.itemId, row.number));

    /// <summary>The tables write "nothing" as item 0 or number 0. A negative number is a fault of the rule that asks.</summary>
    private static List<Item> Real(IEnumerable<Item> items) =>
        [.. items.Where(item => item.num >= 0 ? item.id > 0 && item.num > 0 : throw new ArgumentException($"{item.num} of item {item.id} can be neither paid nor granted."))];

    private bool CanPay(IEnumerable<Item> price) => price.GroupBy(item => item.id).All(same => Held(same.Key) >= same.Sum(item => (long)item.num));

    private IKeeper KeeperOf(int id) => (IKeeper)turn.Of(Sections.KeeperOf(id));
}
