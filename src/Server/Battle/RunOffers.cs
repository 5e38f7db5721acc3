namespace Tovik.Server;

/// <summary>What a run offers for a video or for diamonds.</summary>
public sealed class RunOffers : IInLogin
{
    private const int FirstPowerUpStage = 4;

    /// <summary>Never reset: the constants cap what it adds.</summary>
    public int powerUps;

    public void Fill(Turn turn, LoginReply login) => login.temporaryEnhance = new(powerUps);

    [Operation(Op.InsidePowerUp)]
    public PowerUpReply TakePowerUp(Turn turn)
    {
        turn.Need(turn.Of<Stages>().IsReached(FirstPowerUpStage), Code.NotOpenYet);
        return new(++powerUps);
    }

    /// <summary>The game names the price that it has shown, so nobody pays another.</summary>
    [Operation(Op.InsideGradeUp)]
    public static PaidItemReply BuyGradeUp(Turn turn, int num)
    {
        turn.Need(num == turn.Constants.ExtraSkillCost, Code.ConditionNotMet);
        return new(turn.Ledger.Pay(Ledger.Diamond, num));
    }
}
