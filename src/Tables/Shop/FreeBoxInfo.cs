namespace Tovik.Tables;

/// <summary>A free box: how long one waits for it, and what it holds.</summary>
public sealed record FreeBoxInfo : IKeyedRow<FreeBoxInfo>
{
    public int place;
    public int seconds;
    public List<RandomParams> awardList = []; // a choice with its weights
    public int number;
    public int goldPercent; // of the gold that a victory pays in the stage reached

    public int Key => place;

    public static FreeBoxInfo Parse(Cells c) => new()
    {
        place = c.Int(0),
        seconds = c.Int(1),
        awardList = c.Groups<RandomParams>(3),
        number = c.Int(4),
        goldPercent = c.Int(5),
    };
}
