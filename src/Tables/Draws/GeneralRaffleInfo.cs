namespace Tovik.Tables;

/// <summary>An event raffle.</summary>
public sealed record GeneralRaffleInfo : IKeyedRow<GeneralRaffleInfo>
{
    public int index;
    public int raffleSeriesId;
    public int keyId; // the ticket
    public int probabilityId;
    public List<RegularAward> targetAward = [];
    public List<AwardClassInfo> awardList_1 = [];
    public List<AwardClassInfo> awardList_2 = [];
    public List<AwardClassInfo> awardList_3 = [];
    public int integralId; // the score
    public List<string> showProbabilyList = [];
    public int nameId;
    public string iconName = "";
    public RegularAward bigAward = new();

    public int Key => index;

    /// <summary>The sure prizes that are reached after so many draws and were not before. The grand prize may also stand among the others.</summary>
    public IEnumerable<RegularAward> SureBetween(int before, int draws) =>
        targetAward.Append(bigAward).DistinctBy(sure => (sure.targetNum, sure.awardId)).Where(sure => sure.targetNum > before && sure.targetNum <= draws);

    public static GeneralRaffleInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        raffleSeriesId = c.Int(1),
        keyId = c.Int(2),
        probabilityId = c.Int(3),
        targetAward = c.Groups<RegularAward>(4),
        awardList_1 = c.Groups<AwardClassInfo>(5),
        awardList_2 = c.Groups<AwardClassInfo>(6),
        awardList_3 = c.Groups<AwardClassInfo>(7),
        integralId = c.Int(8),
        showProbabilyList = c.Texts(9, '/'),
        nameId = c.Int(10),
        iconName = c.Text(11),
        bigAward = c.Group<RegularAward>(12),
    };
}
