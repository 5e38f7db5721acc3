/*
 * Keeps stamina that refills with time and sells more of it a limited number of times a day. Grown
 * works out the present value from value and since, and Held, Add and Tell all go through it. Buy
 * takes diamonds, grants the stamina through the ledger and counts the purchase, which NewDay
 * clears.
 */
namespace Tovik.Server;

/// <summary>Stamina: a value and the moment at which it was true. What has grown since is worked out.</summary>
[Keeps(ItemKind.Stamina)]
public sealed class Stamina : IKeeper, IInLogin, IDaily
{
    public const int Id = 6;

    public int value;
    public DateTimeOffset since;

    /// <summary>Today's purchases, by the type of the offer.</summary>
    public Stock bought = [];

    public void Begin(Turn turn) => (value, since) = (turn.Constants.maxStrength, turn.Now);

    public void NewDay(Turn turn, Day last) => bought.Clear();

    public int Held(Turn turn, int id) => Grown(turn).Value;

    public void Add(Turn turn, int id, int number)
    {
        (value, since) = Grown(turn);
        // Added to the grown value, not the stored one, or the points since then would be lost.
        // The maximum isn't applied here, so Tell has to expect more than that.
        value = Balances.Add(value, number);
    }

    public void Fill(Turn turn, LoginReply login)
    {
        (login.maxStrength, login.strength, login.strengthSeconds) = Tell(turn);
        (login.buyStrengthAdCnt, login.buyDiamondCnt) = Left(turn);
    }

    [Operation(Op.RedPointCheck)]
    public StaminaReply Tell(Turn turn)
    {
        var (most, (now, from)) = (turn.Constants.maxStrength, Grown(turn));
        // Rounded up, so that the game never has a point before the server.
        return new(most, now, now >= most ? 0 : (int)Math.Ceiling((from + Step(turn) - turn.Now).TotalSeconds));
    }

    [Operation(Op.PowerExchange)]
    public StaminaPurchasesReply Buy(Turn turn, int type)
    {
        var offer = StaminaOffer.Of(turn.Constants, type) ?? throw new Refusal(Code.NotUnderstood);
        turn.Need(Left(turn, type) > 0, Code.UsedUpToday);
        turn.Ledger.Pay(Ledger.Diamond, offer.Diamonds);
        turn.Ledger.Grant(Id, offer.Amount);
        bought.Change(type, 1);
        if (type == StaminaOffer.Video)
            turn.Count(Enums.TaskOverAllType.Video);
        return Left(turn);
    }

    private static TimeSpan Step(Turn turn) => TimeSpan.FromSeconds(turn.Constants.strengthRecoverTime);

    private StaminaPurchasesReply Left(Turn turn) => new(Left(turn, StaminaOffer.Video), Left(turn, StaminaOffer.ForDiamonds));

    /// <summary>
    /// An unknown type would throw at Value, so Buy checks the offer before it asks here.
    /// </summary>
    private int Left(Turn turn, int type) => Math.Max(0, StaminaOffer.Of(turn.Constants, type)!.Value.TimesADay - bought.Held(type));

    /// <summary>
    /// One point for each strengthRecoverTime seconds, with maxStrength as the limit.
    /// </summary>
    private (int Value, DateTimeOffset Since) Grown(Turn turn) =>
        Growing.Until(turn.Now, value, ref since, turn.Constants.strengthRecoverTime, 1, turn.Constants.maxStrength);
}
