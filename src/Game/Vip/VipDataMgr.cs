namespace Tovik.Game;

/// <summary>The VIP level's privileges.</summary>
public sealed class VipDataMgr
{
    /// <summary>The privileges in force, by their kind.</summary>
    public Dictionary<int, int> values = [];

    public static VipDataMgr Instance => Mirror.Of<VipDataMgr>();

    public Action? OnRefreshMaxVipNumAction;

    /// <summary>The VIP number that the player has reached.</summary>
    public int IsCheckMaxVipNum() => 0;

    public int GetVIPAddValue(int addId) => values.GetValueOrDefault(addId);
}
