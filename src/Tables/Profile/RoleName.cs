namespace Tovik.Tables;

/// <summary>What a player may call himself, and when.</summary>
public static class RoleName
{
    /// <summary>An ideograph takes two places, anything else one.</summary>
    public const int MostPlaces = 24;

    /// <summary>From one change to the next.</summary>
    public static readonly TimeSpan Wait = TimeSpan.FromDays(1);

    public static bool IsValid(string name) =>
        name.Length > 0 && name.All(IsAllowed) && name.Length + name.Count(IsIdeograph) <= MostPlaces;

    /// <summary>In diamonds; the first change is free.</summary>
    public static int Price(CommonInfo constants, int changesSoFar) => changesSoFar > 0 ? constants.NameChangeCost : 0;

    public static bool IsAllowed(char letter) => IsIdeograph(letter) || char.IsAsciiLetter(letter) || char.IsDigit(letter) || letter is '_' or '.';

    private static bool IsIdeograph(char letter) => letter is >= '\u4e00' and <= '\u9fa5';
}
