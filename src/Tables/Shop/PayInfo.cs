namespace Tovik.Tables;

/// <summary>Something that is bought with money.</summary>
public sealed record PayInfo : IKeyedRow<PayInfo>
{
    /// <summary>The item that stands for a cent.</summary>
    public const int Token = 99;

    public int id;
    public int desLanguageId;
    public string des = "";
    public string price = ""; // dollars
    public List<AwardClassInfo> awardList = [];
    public bool isFirstDouble;

    public int Key => id;

    /// <summary>Its name in the store.</summary>
    public string Alias => $"iap_{id}";

    public float Dollars => Common.ParseFloat(price);

    /// <summary>What it costs in tokens.</summary>
    public int Cents => (int)Math.Round(decimal.Parse(price, System.Globalization.CultureInfo.InvariantCulture) * 100);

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
