namespace Tovik.Tables;

/// <summary>What the privilege of the box stages gives: the numbers of its rows.</summary>
public enum BoxPerk
{
    MopUps = 1,
    BoxesAtOnce = 2,
    Strength = 3,
    Discount = 4,
}
