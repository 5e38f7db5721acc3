namespace Tovik.Tables;

/// <summary>A box earned by surviving in the season.</summary>
public sealed record SeasonBoxInfo : IKeyedRow<SeasonBoxInfo>
{
    public int index;
    public int time; // seconds into the run
    public int probabilityId;

    public int Key => index;

    public static SeasonBoxInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        time = c.Int(1),
        probabilityId = c.Int(2),
    };
}
