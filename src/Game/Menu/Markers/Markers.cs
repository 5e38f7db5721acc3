namespace Tovik.Game;

/// <summary>Which red points are lit. The main window has them asked, once a frame at most.</summary>
public sealed partial class Markers
{
    private readonly HashSet<Marker> lit = [];

    /// <summary>Those that the player has followed since they were lit.</summary>
    private readonly HashSet<Marker> followed = [];

    internal static IEnumerable<IMenuLine> Lines => Table;

    public static Markers Instance => Global.Of<Markers>();

    /// <summary>Whatever else in the menu depends on the account looks again at this moment.</summary>
    public event Action? Refreshed;

    public static bool HaveKey() => Holds(Enums.CurrencyType.WhiteKey) || Holds(Enums.CurrencyType.YellowKey) || Holds(Enums.CurrencyType.SBoxKey) ||
        Holds(Enums.CurrencyType.PetBoxKey) && Unlocking.Passed(GameParam.UnLockChapter_Pet) && UIMenuBar.Has(UIMenuBar.MenuType.Pet);

    public bool IsLit(Marker marker) => lit.Contains(marker);

    public bool IsNew(Marker marker) => lit.Contains(marker) && !followed.Contains(marker);

    /// <summary>The player goes to see what it is. Whatever he leaves there need not call again, until it is lit anew.</summary>
    public void Follow(Marker marker)
    {
        if (lit.Contains(marker) && followed.Add(marker))
            Refreshed.Raise();
    }

    /// <summary>What comes first when several call.</summary>
    public static int PlaceOf(Marker marker) => Array.FindIndex(Table, line => line.Marker == marker);

    internal void Refresh()
    {
        lit.Clear();
        foreach (var line in Table)
            if (Ask(line))
                lit.Add(line.Marker);
        followed.IntersectWith(lit);
        Refreshed.Raise();
    }

    private static bool Ask(Line line)
    {
        try
        {
            return line.IsLit != null && Unlocking.Passed(line.After) && line.LeadsTo.Exists && line.IsLit();
        }
        catch (Exception error)
        {
            World.Current.Log.Failure($"The marker {line.Marker}", error);
            return false;
        }
    }

    private static bool Holds(Enums.CurrencyType key) => CurrencyMgr.Instance.GetCurrencyByType(key) > 0;

    /// <param name="IsLit">Null while its feature is still to come.</param>
    /// <param name="After">The stage that must be passed before.</param>
    private sealed record Line(Marker Marker, Destination LeadsTo, Func<bool>? IsLit = null, int After = 0) : IMenuLine
    {
        public string? Lacks => IsLit == null ? $"nothing says when the marker {Marker} is lit: {nameof(Markers)}.{nameof(Table)}.cs" : null;
    }
}
