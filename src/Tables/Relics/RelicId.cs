namespace Tovik.Tables;

/// <summary>The passive relics, which the battle knows by their number. An active one is named by its skill's object.</summary>
public static class RelicId
{
    public const int Buckler = 81221;
    public const int DewFlask = 81222;
    public const int Notebook = 81231;
    public const int HuntersBadge = 81232;
    public const int Compass = 81241;
    public const int LuckyDie = 81242;
    public const int ArcaneOrb = 81243;
    public const int ThirstyAxe = 81251;

    public static readonly IReadOnlyList<int> Passive = [Buckler, DewFlask, Notebook, HuntersBadge, Compass, LuckyDie, ArcaneOrb, ThirstyAxe];
}
