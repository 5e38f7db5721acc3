namespace Tovik.Tables;

/// <summary>An avatar or a frame, and what unlocks it.</summary>
public sealed record PalyerIconInfo : IKeyedRow<PalyerIconInfo>
{
    public int itemId;
    public Enums.AvatarType type;
    public int lockedType; // an AvatarLock
    public int lockValue;
    public int languageId; // takes lockValue

    public int Key => itemId;

    /// <summary>Whether its condition holds for a player. An unlocked hero counts as an item that was won.</summary>
    public bool IsUnlocked(Func<int, bool> hasWonItem, int vipLevel, int highestStage, Func<int, bool> hasPetForm) => lockedType switch
    {
        AvatarLock.Item => hasWonItem(lockValue),
        AvatarLock.VipLevel => vipLevel >= lockValue,
        AvatarLock.Stage => highestStage >= lockValue,
        AvatarLock.PetForm => hasPetForm(lockValue),
        _ => false,
    };

    public static PalyerIconInfo Parse(Cells c) => new()
    {
        itemId = c.Int(0),
        type = (Enums.AvatarType)c.Int(1),
        lockedType = c.Int(2),
        lockValue = c.Int(3),
        languageId = c.Int(4),
    };
}
