namespace Tovik.Server;

/// <summary>The golden egg. Every opened box fills it, and once a week a pet comes out.</summary>
public sealed class GoldEgg : IDaily
{
    [Passing]
    public int score;

    /// <summary>This week's.</summary>
    [Passing]
    public int opened;

    public static int SecondsLeft(Turn turn) => (int)(turn.StartOf(new Day(turn.Today.Date.AddDays(Day.InWeek - turn.Today.Number % Day.InWeek))) - turn.Now).TotalSeconds;

    /// <summary>On Monday it is empty again, unless it is full and waits.</summary>
    public void NewDay(Turn turn, Day last)
    {
        if (last.Week == turn.Today.Week)
            return;
        if (opened == 0 && IsFull(turn))
            return;
        if (!turn.Of<Bygones>().Change(this, last.Week, turn.Today.Week))
            (score, opened) = (0, 0);
    }

    public void SetBack(Turn turn, Day last) => NewDay(turn, last);

    [Operation(Op.OpenGoldEgg)]
    public EggReply Open(Turn turn)
    {
        turn.Need(opened == 0, Code.AlreadyTaken);
        turn.Need(IsFull(turn), Code.ConditionNotMet);
        turn.Of<Pets>().NeedRoom(turn, 1);
        opened++;
        var pets = turn.Tables.PetsInEgg();
        return new(turn.Ledger.Grant(pets[turn.Chance.Between(0, pets.Count)], 1));
    }

    private bool IsFull(Turn turn) => score >= turn.Constants.PetEggMax;
}
