namespace Tovik.Game;

/// <summary>Which red points are lit. The main window has them asked, once a frame at most.</summary>
public sealed partial class Markers
{
    /// <summary>A point on everything would say nothing.</summary>
    private const int MostCalls = 3;

    private readonly HashSet<Marker> lit = [];

    /// <summary>Those that the player has followed since they were lit.</summary>
    private readonly HashSet<Marker> followed = [];

    /// <summary>Those that are big.</summary>
    private readonly List<UIMarker> calling = [];

    internal static IEnumerable<(Enum, Enum)> Signs => Table.Select(line => ((Enum)line.Marker, line.LeadsTo.Id));

    public static Markers Instance => Global.Of<Markers>();

    /// <summary>Whatever else in the menu depends on the account looks again at this moment.</summary>
    public event Action? Refreshed;

    /// <summary>A chest of the shop waits for a key that he holds.</summary>
    private static bool HaveKey() => Holds(Enums.CurrencyType.WhiteKey) || Holds(Enums.CurrencyType.YellowKey) || Holds(Enums.CurrencyType.SBoxKey) ||
        Holds(Enums.CurrencyType.PetBoxKey) && Unlocking.Passed(GameParam.UnLockChapter_Pet) && UIMenuBar.Has(UIMenuBar.MenuType.Pet);

    /// <summary>All points of the menu as it is now.</summary>
    internal List<UIMarker> InSight { get; } = [];

    public bool IsLit(Marker marker) => lit.Contains(marker);

    /// <summary>It is one of the few that come first.</summary>
    public bool Calls(UIMarker point) => calling.Contains(point) && lit.Contains(point.of);

    /// <summary>The player goes to see what it is. Whatever he leaves there need not call again, until it is lit anew.</summary>
    public void Follow(Marker marker)
    {
        if (lit.Contains(marker) && followed.Add(marker))
            Choose();
    }

    internal void Refresh()
    {
        lit.Clear();
        foreach (var line in Table)
            if (Ask(line))
                lit.Add(line.Marker);
        followed.IntersectWith(lit);
        Refreshed.Raise();
        Choose();
    }

    /// <summary>Lets the first few call. What calls at home goes on while the player is on another tab.</summary>
    private void Choose()
    {
        if (UIMenuBar.Instance is { Shown: UIMenuBar.MenuType.Level })
        {
            calling.Clear();
            foreach (var line in Table)
                // The list of the chests stands in for one that is out of sight.
                if (calling.Count < MostCalls && !(line.Marker == Marker.Rewards && calling.Count > 0) && PointOf(line.Marker) is { } point)
                    calling.Add(point);
        }
        foreach (var point in InSight)
            point.Refresh();
    }

    /// <summary>The one of its kind that the player has not followed. Of several chests it is the last on the line, which he has just won.</summary>
    private UIMarker? PointOf(Marker marker)
    {
        if (!lit.Contains(marker) || followed.Contains(marker))
            return null;
        UIMarker? last = null;
        foreach (var point in InSight)
            if (point.of == marker && point.IsInSight && (last == null || point.Node.Position.X >= last.Node.Position.X))
                last = point;
        return last;
    }

    private static bool Ask(Line line)
    {
        try
        {
            return Unlocking.Passed(line.After) && line.LeadsTo.Exists && line.IsLit();
        }
        catch (Exception error)
        {
            World.Current.Log.Failure($"The marker {line.Marker}", error);
            return false;
        }
    }

    private static bool Holds(Enums.CurrencyType key) => CurrencyMgr.Instance.GetCurrencyByType(key) > 0;

    /// <param name="After">The stage that must be passed before.</param>
    private sealed record Line(Marker Marker, Destination LeadsTo, Func<bool> IsLit, int After = 0);
}
