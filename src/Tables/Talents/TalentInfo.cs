namespace Tovik.Tables;

/// <summary>A talent.</summary>
public sealed record TalentInfo : IKeyedRow<TalentInfo>
{
    /// <summary>The two kinds of <see cref="talentType"/>.</summary>
    public const int Normal = 1;
    public const int Special = 2;

    public int index;
    public int attributeType;
    public int addValue;
    public int beforeId; // the one before it
    public int levelLimit; // the role level that opens it
    public int positionId;
    public int talentType;
    public int sortId; // its place within the line
    public string spriteName = "";
    public string m_Name = "";
    public string destribe = "";
    public int nameLanguageId;
    public int desLanguageId;
    public int itemId; // what is paid: 5 talent points, 2 gold
    public int price;

    public int Key => index;

    public bool IsSpecial => talentType == Special;

    /// <summary>What tasks count when it is learned.</summary>
    public IReadOnlyList<Enums.TaskOverAllType> TaskEvents =>
        [Enums.TaskOverAllType.Talent_LvUp, IsSpecial ? Enums.TaskOverAllType.Talent_LvUp_High : Enums.TaskOverAllType.Talent_LvUp_Normal];

    /// <summary>It costs talent points or gold; the game watches no other balance for it.</summary>
    public bool HasKnownCurrency => itemId is (int)Enums.CurrencyType.Talent or (int)Enums.CurrencyType.Gold;

    public static TalentInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        attributeType = c.Int(1),
        addValue = c.Int(2),
        beforeId = c.Int(3),
        levelLimit = c.Int(4),
        positionId = c.Int(5),
        talentType = c.Int(6),
        sortId = c.Int(7),
        spriteName = c.Text(8),
        m_Name = c.Text(9),
        destribe = c.Text(10),
        nameLanguageId = c.Int(11),
        desLanguageId = c.Int(12),
        itemId = c.Int(13),
        price = c.Int(14),
    };
}
