namespace Tovik.Tables;

/// <summary>Something that is bought with money.</summary>
public sealed record PayInfo : IKeyedRow<PayInfo>
{
    public int id;
    public int desLanguageId;
    public string des = "";
    public string price = ""; // dollars
    public List<AwardClassInfo> awardList = [];
    public bool isFirstDouble;

    public int Key => id;

    public static PayInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        desLanguageId = c.Int(1),
        des = c.Text(2),
        price = c.Text(3),
        awardList = c.GroupsOrZero<AwardClassInfo>(4),
        isFirstDouble = c.Flag(5),
    };
}
