namespace Tovik.Game;

public sealed partial class ServerSystem
{
    /// <param name="times">How many he has taken so far, so that a repeat after a lost answer counts only once.</param>
    public static Call<PowerUpReply> InsidePowerUp(int times) => new(Op.InsidePowerUp, ("times", times));

    /// <param name="times">The same, within this run.</param>
    public static Call<PaidItemReply> InsideGradeUp(int num, int times) => new(Op.InsideGradeUp, ("num", num), ("times", times));
}
