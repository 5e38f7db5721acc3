namespace Tovik.Tables;

/// <summary>Items that are shown in a way of their own.</summary>
public enum ItemKind
{
    Other,
    Hero,
    AvatarFrame,
    Pet,
    Relic,
    Rune,
    Equipment,
}
