/*
 * Keeps one record for each bought card product and works out from its dates what the card still
 * gives. GiveOut writes the record on a purchase, and DaysLeft and IsTaken read it for the
 * replies, claims, perks and sale checks. A card that has run out stays in the dictionary and
 * simply counts 0 days.
 */
namespace Tovik.Server;

/// <summary>The month and week cards: diamonds from day to day, and perks for which others ask.</summary>
public sealed class Cards : ISeller, IStanding, IDated
{
    /// <summary>By their products.</summary>
    public Dictionary<int, Card> owned = [];

    /// <summary>
    /// Shifts only the ends, so the day of the last claim stays as it was.
    /// </summary>
    public void Move(int days)
    {
        foreach (var card in owned.Values)
            card.ends = After(card.ends, days);
    }

    [Operation(Op.MonthCardStatue)]
    public CardsReply Tell(Turn turn)
    {
        var (month, royal, week) = (DaysLeft(turn, MonthInfo.Month), DaysLeft(turn, MonthInfo.Royal), DaysLeft(turn, MonthInfo.Week));
        return new(month > 0, month, IsTaken(turn, MonthInfo.Month), royal > 0, royal, IsTaken(turn, MonthInfo.Royal), week > 0, week);
    }

    /// <summary>The day's diamonds.</summary>
    [Operation(Op.GetMothlyCardAward)]
    public ItemsReply Claim(Turn turn, int mothType)
    {
        var card = turn.Tables._monthConfig.GetInfo(mothType) ?? throw new Refusal(Code.UnknownId);
        // Week cards are refused here whatever their days. The check for days left also proves
        // that the record exists, on which the write to taken below relies.
        turn.Need(!card.IsWeek && DaysLeft(turn, card.payId) > 0, Code.ConditionNotMet);
        turn.Need(!IsTaken(turn, card.payId), Code.AlreadyTaken);
        owned[card.payId].taken = turn.Today;
        return new([turn.Ledger.Grant(Ledger.Diamond, card.diamondAward)]);
    }

    public int CardPerk(Turn turn, int perk) => turn.Tables._monthConfig.Rows.Where(card => DaysLeft(turn, card.payId) > 0)
        .SelectMany(card => card.awardList).Where(award => award.itemId == perk).Sum(award => award.number);

    public bool IsOwned(Turn turn, PayInfo product) => DaysLeft(turn, product.id) > 0;

    /// <summary>The royal card has all that the week card has.</summary>
    public void Allow(Turn turn, PayInfo product) => turn.Need(product.id != MonthInfo.Week || DaysLeft(turn, MonthInfo.Royal) == 0, Code.ConditionNotMet);

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._monthConfig.GetInfoByPayId(product.id) is not { } card)
            return;
        // Here card is the royal row, so a running week card is put off by the royal card's
        // length. With 3 days left and a royal card of 30 days, it ends 33 days from today.
        if (product.id == MonthInfo.Royal && DaysLeft(turn, MonthInfo.Week) > 0)
            owned[MonthInfo.Week].ends = After(owned[MonthInfo.Week].ends, card.Days);
        // A new record replaces any earlier one, and with it the note of the last claim.
        owned[product.id] = new() { ends = After(turn.Of<Calendar>().FirstPaid, card.Days) };
    }

    private static Day After(Day day, int days) => new(day.Date.AddDays(days));

    /// <summary>
    /// The end day itself is not covered: on the day before it 1 day is left, on it and later 0.
    /// </summary>
    private int DaysLeft(Turn turn, int payId) => owned.TryGetValue(payId, out var card) ? Math.Max(0, card.ends.Number - turn.Today.Number) : 0;

    private bool IsTaken(Turn turn, int payId) => owned.TryGetValue(payId, out var card) && card.taken == turn.Today;
}
