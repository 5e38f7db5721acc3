namespace Tovik.Tables;

/// <summary>A skin of a hero.</summary>
public sealed record HeroSkinInfo : IKeyedRow<HeroSkinInfo>
{
    public int skinId;
    public int heroId;
    public int skinTab; // 1: the one to show with the hero
    public int skinPieceId;
    public int costNum; // pieces
    public int mesId;
    public List<int> entryList = [];
    public int nameId;

    public int Key => skinId;

    public static HeroSkinInfo Parse(Cells c) => new()
    {
        skinId = c.Int(0),
        heroId = c.Int(1),
        skinTab = c.Int(2),
        skinPieceId = c.Int(3),
        costNum = c.Int(4),
        mesId = c.Int(5),
        entryList = c.IntsOrZero(6, '/'),
        nameId = c.Int(7),
    };
}
