namespace Tovik.Game;

/// <summary>The shops' state. The server keeps it; this is what its last answers said.</summary>
public sealed partial class ShopDataMgr
{
    /// <summary>An offer leads to the panel that it advertises.</summary>
    public Action<int>? OnShowPropAction;

    public static ShopDataMgr Instance => Mirror.Of<ShopDataMgr>();

    /// <summary>Runs lost in a row since the login.</summary>
    public int M_ContinueTimes { get; set; }
}
