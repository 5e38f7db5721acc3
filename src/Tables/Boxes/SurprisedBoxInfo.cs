namespace Tovik.Tables;

/// <summary>A surprise box.</summary>
public sealed record SurprisedBoxInfo : IKeyedRow<SurprisedBoxInfo>
{
    /// <summary>The box of the day.</summary>
    public const int Daily = 701;

    /// <summary>The discount boxes, one after the other.</summary>
    public const int FirstTier = 702;
    public const int LastTier = 705;

    /// <summary>Two boxes follow each of them, a day and two days later.</summary>
    public const int Followers = 2;
    private const int Tiers = LastTier - FirstTier + 1;

    public int f_box_id;
    public SurpriseKind f_type;
    public int f_stage;
    public string f_price = "";
    public List<SurprisedBoxHave> surprisedBoxHaveToList = [];
    public List<SurprisedBoxHave> surprisedBoxRandomList = [];

    public int Key => f_box_id;

    /// <summary>All that it may hold, as its bubble lists it.</summary>
    public List<SurprisedBoxHave> Contents => f_type == SurpriseKind.Discount ? surprisedBoxHaveToList : surprisedBoxRandomList;

    /// <param name="days">After the purchase.</param>
    public static int FollowerOf(int tier, int days) => tier + Tiers * days;

    public static bool IsTier(int id) => id is >= FirstTier and <= LastTier;

    public static SurprisedBoxInfo Parse(Cells c) => new()
    {
        f_box_id = c.Int(0),
        f_type = (SurpriseKind)c.Int(1),
        f_stage = c.Int(2),
        f_price = c.Text(3),
        surprisedBoxHaveToList = c.GroupsOrZero<SurprisedBoxHave>(4),
        surprisedBoxRandomList = c.GroupsOrZero<SurprisedBoxHave>(5),
    };
}
