namespace Tovik.Tables;

/// <summary>A size of the piggy bank.</summary>
public sealed record PiggyBankInfo : IKeyedRow<PiggyBankInfo>
{
    public int id; // what buys it
    public int initialValue;
    public int targetValue;
    public int addValue; // diamonds a minute of a run

    public int Key => id;

    public static PiggyBankInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        initialValue = c.Int(1),
        targetValue = c.Int(2),
        addValue = c.Int(3),
    };
}
