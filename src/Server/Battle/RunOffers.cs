namespace Tovik.Server;

/// <summary>What a run offers for a video or for diamonds.</summary>
public sealed class RunOffers : IInLogin
{
    private const int FirstPowerUpStage = 4;

    /// <summary>Never reset: the constants cap what it adds.</summary>
    public int powerUps;

    /// <summary>In the present run.</summary>
    public int gradeUps;

    /// <summary>What the last grade-up has cost, until a login has told of it.</summary>
    public int untold;

    public void Fill(Turn turn, LoginReply login) => (login.temporaryEnhance, untold) = (new(powerUps), 0);

    public void BeginRun() => gradeUps = 0;

    [Operation(Op.InsidePowerUp)]
    public PowerUpReply TakePowerUp(Turn turn, int times)
    {
        turn.Need(turn.Of<Stages>().IsReached(FirstPowerUpStage), Code.NotOpenYet);
        // Whoever names fewer asks again after a lost answer.
        if (times >= powerUps)
            powerUps++;
        return new(powerUps);
    }

    /// <summary>The game names the price that it has shown, so nobody pays another.</summary>
    [Operation(Op.InsideGradeUp)]
    public PaidItemReply BuyGradeUp(Turn turn, int num, int times)
    {
        turn.Need(num == turn.Constants.ExtraSkillCost, Code.ConditionNotMet);
        if (times < gradeUps)
            return new(new(Ledger.Diamond, untold));
        (gradeUps, untold) = (times + 1, num);
        return new(turn.Ledger.Pay(Ledger.Diamond, num));
    }
}
