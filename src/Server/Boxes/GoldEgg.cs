namespace Tovik.Server;

/// <summary>The golden egg. Every opened box fills it, and once a week a pet comes out. A full one waits beyond its week, while the next is filled.</summary>
public sealed class GoldEgg : IDaily
{
    /// <summary>Those of this week's egg.</summary>
    [Passing]
    public int score;

    /// <summary>This week's.</summary>
    [Passing]
    public int opened;

    /// <summary>One of an earlier week is full.</summary>
    public bool waits;

    /// <summary>So many more of later weeks.</summary>
    public int behind;

    public void NewDay(Turn turn, Day last)
    {
        if (last.Week == turn.Today.Week)
            return;
        // It has left its week, also if the date was wrong and that one comes again.
        if (opened == 0 && IsFull(turn))
        {
            behind += waits ? 1 : 0;
            (waits, opened) = (true, 1);
        }
        if (!turn.Of<Bygones>().Change(this, last.Week, turn.Today.Week))
            (score, opened) = (0, 0);
    }

    public void SetBack(Turn turn, Day last) => NewDay(turn, last);

    [Operation(Op.OpenGoldEgg)]
    public EggReply Open(Turn turn)
    {
        turn.Need(waits || opened == 0, Code.AlreadyTaken);
        turn.Need(waits || IsFull(turn), Code.ConditionNotMet);
        turn.Of<Pets>().NeedRoom(turn, 1);
        if (behind > 0)
            behind--;
        else if (waits)
            waits = false;
        else
            opened++;
        var pets = turn.Tables.PetsInEgg();
        return new(turn.Ledger.Grant(pets[turn.Chance.Between(0, pets.Count)], 1));
    }

    /// <summary>The points and openings that the game shows: those of the egg that waits, with the points that the next one has by then.</summary>
    public (int Score, int Opened) Shown(Turn turn) => waits ? (turn.Constants.PetEggMax + score, 0) : (score, opened);

    private bool IsFull(Turn turn) => score >= turn.Constants.PetEggMax;
}
