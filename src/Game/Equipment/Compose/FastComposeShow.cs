namespace Tovik.Game;

/// <summary>What a quick merge has made: the kind of things, and their unique ids.</summary>
public sealed record FastComposeShow(int type, List<int> showList)
{
    public const int Equipment = 5;
    public const int Runes = 15;
}
