namespace Tovik.Game;

/// <summary>The passes that run, and how far the player is in them.</summary>
public sealed class PassDataMgr
{
    public Dictionary<int, PassRecord> passDic = [];

    public static PassDataMgr Instance => Mirror.Of<PassDataMgr>();

    /// <summary>A pass runs, so its button and its tasks are there.</summary>
    public bool CheckButtonShow() => passDic.Count > 0;

    /// <summary>The player has bought the golden track of one of them.</summary>
    public bool CheckEveryOneGoldPass()
    {
        foreach (var pass in passDic.Values)
            if (pass.isGold)
                return true;
        return false;
    }

    /// <summary>The points of a daily task are experience for each pass.</summary>
    public void AddExp(int num)
    {
        foreach (var pass in passDic.Values)
            pass.exp += num;
    }

    public sealed class PassRecord
    {
        public bool isGold;
        public int exp;
    }
}
