namespace Tovik.Server;

/// <summary>Purchases for money or store credit: opened, paid, given out. One that is given out is gone, so it never is twice.</summary>
public sealed class Orders : IInLogin
{
    /// <summary>Each cancelled payment leaves an order behind.</summary>
    private const int MostUnpaid = 50;
    private const int MostRemembered = 10;

    public List<Order> open = [];
    public List<string> lastGiven = [];

    /// <summary>Pushed since the game was last heard on its payment line, which can be dead without a word. It takes each order once.</summary>
    public List<OrderPush> pushed = [];

    /// <summary>How often each product was given out.</summary>
    public Dictionary<int, int> given = [];

    /// <summary>The account that he gets now has all of it.</summary>
    public void Fill(Turn turn, LoginReply login) => pushed = [];

    [Operation(Op.CreatePayOrder)]
    public OrderReply Create(Turn turn, int index, PayWith type)
    {
        turn.Need(Enum.IsDefined(type), Code.NotUnderstood);
        Allowed(turn, index);
        if (open.Count(order => !order.isPaid) >= MostUnpaid)
            open.Remove(open.First(order => !order.isPaid));
        open.Add(new Order { id = Secrets.Make(24), payId = index, type = type });
        return new(open[^1].id);
    }

    [Operation(Op.FinishOrder)]
    public OrderPush PayWithCredit(Turn turn, string orderId)
    {
        var order = Find(orderId, PayWith.Tokens);
        // Asked again: two orders may have been opened for what is sold only once.
        var paid = turn.Ledger.Pay(PayInfo.Token, Allowed(turn, order.payId).Cents);
        return GiveOut(turn, order) with { paid = [paid] };
    }

    /// <summary>Gives out all that is paid, and tells again of what may not have arrived.</summary>
    [Operation(Op.RepairOrder)]
    public RepairReply Deliver(Turn turn)
    {
        var missed = pushed;
        pushed = [];
        return new([.. missed, .. GiveOutPaid(turn)]);
    }

    /// <summary>The same for the payment line. Only a new one tells again.</summary>
    public RepairReply Push(Turn turn, bool isNewLine)
    {
        var (missed, paid) = (pushed, GiveOutPaid(turn));
        pushed = [.. missed, .. paid];
        return new(isNewLine ? pushed : paid);
    }

    /// <summary>Notes the store's word that the money has come.</summary>
    public void MarkPaid(Turn turn, PayNotice notice)
    {
        // A store says it again when it has missed the answer.
        turn.Need(!lastGiven.Contains(notice.orderId), Code.AlreadyTaken);
        var order = Find(notice.orderId, PayWith.Money);
        turn.Need(notice.alias == turn.Tables._payConfig[order.payId].Alias, Code.ConditionNotMet);
        turn.Need(!order.isPaid, Code.AlreadyTaken);
        order.isPaid = true;
    }

    private List<OrderPush> GiveOutPaid(Turn turn) => open.FindAll(order => order.isPaid).ConvertAll(order => GiveOut(turn, order));

    private static PayInfo Allowed(Turn turn, int payId)
    {
        var product = turn.Tables._payConfig.GetInfo(payId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!IsOwned(turn, product), Code.AlreadyTaken);
        foreach (var seller in turn.All<ISeller>())
            seller.Allow(turn, product);
        return product;
    }

    private static bool IsOwned(Turn turn, PayInfo product) => turn.All<ISeller>().Any(seller => seller.IsOwned(turn, product));

    private Order Find(string orderId, PayWith type) => open.Find(order => order.id == orderId && order.type == type) ?? throw new Refusal(Code.UnknownId);

    private OrderPush GiveOut(Turn turn, Order order)
    {
        var product = turn.Tables._payConfig[order.payId];
        var isReturned = IsOwned(turn, product);
        List<Item> items;
        if (isReturned)
            items = [turn.Ledger.Grant(PayInfo.Token, product.Cents)];
        else
        {
            items = turn.Ledger.Grant(product.awardList);
            foreach (var seller in turn.All<ISeller>())
                seller.GiveOut(turn, product, items);
            given[product.id] = given.GetValueOrDefault(product.id) + 1;
            // Money that comes back as credit counts when that is spent.
            turn.Count(Enums.TaskOverAllType.PayTimes);
            turn.Count(Enums.TaskOverAllType.PayAmount, (int)MathF.Round(product.Dollars));
        }
        open.Remove(order);
        lastGiven = [.. lastGiven.Append(order.id).TakeLast(MostRemembered)];
        return new(order.id, items, order.payId, isReturned: isReturned ? true : null, buyDayGiftCount: turn.Of<GiftPages>().PaidDaysAfter(turn, product));
    }
}
