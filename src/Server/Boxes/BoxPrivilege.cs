namespace Tovik.Server;

/// <summary>Thirty days of help in the box stages, with a box each day.</summary>
public sealed class BoxPrivilege : ISeller, IDaily, IDated
{
    /// <summary>The moment of the last purchase.</summary>
    public DateTimeOffset? paid;

    /// <summary>Today's box is taken.</summary>
    public bool isPicked;

    /// <summary>The account has it today.</summary>
    public static bool Of(Turn turn) => turn.Of<BoxPrivilege>().paid is { } paid && turn.Today.Number - Day.Of(paid).Number < BoxPrivilegeReply.Days;

    public void NewDay(Turn turn, Day last) => isPicked = false;

    public void Move(int days) => paid = paid?.AddDays(days);

    [Operation(Op.PetPrivilegeData)]
    public BoxPrivilegeReply Tell(Turn turn) => new(Of(turn), isPicked, paid?.ToUnixTimeMilliseconds() ?? 0);

    [Operation(Op.PetPrivilege_Reward)]
    public ItemsReply TakeDaily(Turn turn)
    {
        turn.Need(Of(turn), Code.ConditionNotMet);
        turn.Need(!isPicked, Code.AlreadyTaken);
        isPicked = true;
        return new(BoxStages.Empty(turn, BoxRules.DailyBox));
    }

    public bool IsOwned(Turn turn, PayInfo product) => product.id == BoxRules.Privilege && Of(turn);

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (product.id == BoxRules.Privilege)
            (paid, isPicked) = (turn.Of<Calendar>().right is { } day ? turn.StartOf(day) : turn.Now, false);
    }
}
