namespace Tovik.Tables;

/// <summary>A box that is called with its own keys.</summary>
public sealed record CallBoxInfo : IKeyedRow<CallBoxInfo>
{
    public const int Heroes = 811;
    public const int Runes = 821;
    public const int Relics = 831;
    public const int Gear = 841;

    public int callBoxId;
    public int typeId;
    public string name = "";
    public int nameId;
    public int keyId;
    public int probalityId;
    public List<string> showProbabilyList = []; // for each quality, from the lowest up
    public int mesId;
    public int childTitleId;

    public int Key => callBoxId;

    /// <summary>The stage that must be passed before it can be called.</summary>
    public int OpensAfter => callBoxId switch
    {
        Heroes => GameParam.UnLockChapter_Hero,
        Runes => GameParam.UnLockChapter_Rune,
        Relics => GameParam.UnLockChapter_Relics,
        _ => 1,
    };

    public static CallBoxInfo Parse(Cells c) => new()
    {
        callBoxId = c.Int(0),
        typeId = c.Int(1),
        name = c.Text(2),
        nameId = c.Int(3),
        keyId = c.Int(4),
        probalityId = c.Int(5),
        showProbabilyList = c.Texts(6, '/'),
        mesId = c.Int(7),
        childTitleId = c.Int(8),
    };
}
