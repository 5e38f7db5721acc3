/*
 * Pays a gift once after a purchase has been counted. Whether anything was paid is read from the
 * PayTimes total in Counts, so only the claim itself is kept here.
 */
namespace Tovik.Server;

/// <summary>The gift that follows the first purchase, once.</summary>
public sealed class FirstPurchase : IInLogin
{
    private const int NothingPaid = 0;
    private const int Waits = 1;
    private const int Taken = 2;

    public bool isTaken;

    /// <summary>
    /// A claimed gift goes before the count, as the total stays above 0 afterwards.
    /// </summary>
    public void Fill(Turn turn, LoginReply login) => login.firstRechargeState = isTaken ? Taken : HasPaid(turn) ? Waits : NothingPaid;

    [Operation(Op.GetFirstRechargeReward)]
    public ItemsReply Claim(Turn turn)
    {
        turn.Need(!isTaken, Code.AlreadyTaken);
        turn.Need(HasPaid(turn), Code.ConditionNotMet);
        isTaken = true;
        return new(turn.Ledger.Grant(turn.Constants.FristGift));
    }

    private static bool HasPaid(Turn turn) => turn.Of<Counts>().Total(Enums.TaskOverAllType.PayTimes) > 0;
}
