namespace Tovik.Game;

/// <summary>Which red points are lit. The main window has them asked, once a frame at most.</summary>
public sealed partial class Markers
{
    private readonly HashSet<Marker> lit = [];

    public static Markers Instance => Global.Of<Markers>();

    /// <summary>Whatever else in the menu depends on the account looks again at this moment.</summary>
    public event Action? Refreshed;

    public static bool HaveKey() => Holds(Enums.CurrencyType.WhiteKey) || Holds(Enums.CurrencyType.YellowKey) || Holds(Enums.CurrencyType.SBoxKey) ||
        Holds(Enums.CurrencyType.PetBoxKey) && Unlocking.Passed(GameParam.UnLockChapter_Pet);

    public bool IsLit(Marker marker) => lit.Contains(marker);

    internal void Refresh()
    {
        lit.Clear();
        foreach (var line in Table)
            if (Ask(line))
                lit.Add(line.Marker);
        Refreshed.Raise();
    }

    private static bool Ask(Line line)
    {
        try
        {
            return line.LeadsTo.Exists && line.IsLit();
        }
        catch (Exception error)
        {
            World.Current.Log.Failure($"The marker {line.Marker}", error);
            return false;
        }
    }

    private static bool Holds(Enums.CurrencyType key) => CurrencyMgr.Instance.GetCurrencyByType(key) > 0;

    private sealed record Line(Marker Marker, Destination LeadsTo, Func<bool> IsLit);
}
