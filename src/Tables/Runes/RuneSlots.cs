namespace Tovik.Tables;

/// <summary>The places in which runes are worn, counted from 1: first those for attack, then those for HP.</summary>
public static class RuneSlots
{
    public const int Count = 6;

    public static IEnumerable<int> All => Enumerable.Range(1, Count);

    public static bool Exists(int slot) => slot is >= 1 and <= Count;

    public static Enums.RuneType TypeOf(int slot) => slot <= Count / 2 ? Enums.RuneType.Power : Enums.RuneType.Hp;
}
