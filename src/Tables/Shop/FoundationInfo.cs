namespace Tovik.Tables;

/// <summary>A level of the growth fund with its three rewards.</summary>
public sealed record FoundationInfo : IKeyedRow<FoundationInfo>
{
    public const int Free = 1;
    public const int Silver = 2;
    public const int Gold = 3;

    /// <summary>The tracks that are bought.</summary>
    public static readonly IReadOnlyList<int> Sold = [Silver, Gold];

    public int index;
    public int roleLv; // the role level that opens it
    public AwardClassInfo freeAward = new();
    public AwardClassInfo silverAward = new();
    public AwardClassInfo goldAward = new();
    public int roundId;
    public int silverPayId; // the first row of a round counts
    public int goldPayId;

    public int Key => index;

    public AwardClassInfo AwardOf(int track) => track switch { Free => freeAward, Silver => silverAward, _ => goldAward };

    public int PayIdOf(int track) => track == Silver ? silverPayId : goldPayId;

    public static FoundationInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        roleLv = c.Int(1),
        freeAward = c.Group<AwardClassInfo>(2),
        silverAward = c.Group<AwardClassInfo>(3),
        goldAward = c.Group<AwardClassInfo>(4),
        roundId = c.Int(5),
        silverPayId = c.Int(6),
        goldPayId = c.Int(7),
    };
}
