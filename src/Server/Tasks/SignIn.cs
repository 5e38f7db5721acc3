/*
 * Keeps a player's place in the sign-in: Claim pays the row of the current day once, and NewDay
 * moves on only after a claim, so an unclaimed day is still there tomorrow.
 */
namespace Tovik.Server;

/// <summary>The seven days of the sign-in. Whoever misses a day loses nothing.</summary>
public sealed class SignIn : IInLogin, IDaily
{
    private const int MultiplierPrivilege = 7;

    public int day = 1;
    public bool isClaimed;

    public void NewDay(Turn turn, Day last)
    {
        // The remainder is taken before 1 is added, so with 7 rows day 6 leads to 7 and day 7 back
        // to 1.
        if (isClaimed)
            day = day % turn.Tables._signInConfig.KeyCount + 1;
        isClaimed = false;
    }

    public void Fill(Turn turn, LoginReply login) => (login.dayNum, login.state) = (day, isClaimed ? 1 : 0);

    [Operation(Op.SignInData)]
    public SignInReply Tell(Turn turn) => new(day, isClaimed ? 1 : 0);

    [Operation(Op.SignInGetReward)]
    public ItemsReply Claim(Turn turn)
    {
        turn.Need(!isClaimed, Code.AlreadyTaken);
        isClaimed = true;
        // The privileges of all standings add up; a sum of 0 still pays the award once.
        var times = Math.Max(1, turn.All<IStanding>().Sum(standing => standing.Privilege(turn, MultiplierPrivilege)));
        return new(turn.Ledger.Grant(turn.Tables._signInConfig[day].awardList.Select(award => new Item(award.itemId, award.number * times))));
    }
}
