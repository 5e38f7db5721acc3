namespace Tovik.Tables;

/// <summary>The three rewards of a weapon in the collection.</summary>
public static class CollectReward
{
    public const int NormalForm = 0;
    public const int RedForm = 1;
    public const int Whole = 2;
}
