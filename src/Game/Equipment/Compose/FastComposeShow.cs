namespace Tovik.Game;

/// <summary>What a quick merge has made: the kind of things, and their unique ids.</summary>
public sealed record FastComposeShow(int type, List<int> showList)
{
    public const int Equipment = 5;
    public const int Pets = 8;
    public const int Runes = 15;

    /// <summary>As the argument of its tip; null when nothing was made.</summary>
    public static Params? Of(int type, List<int> ids) => ids.Count > 0 ? Params.Factory.Create(new FastComposeShow(type, ids)) : null;
}
