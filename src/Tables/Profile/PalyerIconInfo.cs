namespace Tovik.Tables;

/// <summary>An avatar or a frame, and what unlocks it.</summary>
public sealed record PalyerIconInfo : IKeyedRow<PalyerIconInfo>
{
    public int itemId;
    public Enums.AvatarType type;
    public int lockedType; // 1 an item, 2 a VIP level, 3 a stage, 4 a form of a pet
    public int lockValue;
    public int languageId; // takes lockValue

    public int Key => itemId;

    public static PalyerIconInfo Parse(Cells c) => new()
    {
        itemId = c.Int(0),
        type = (Enums.AvatarType)c.Int(1),
        lockedType = c.Int(2),
        lockValue = c.Int(3),
        languageId = c.Int(4),
    };
}
