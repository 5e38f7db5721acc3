namespace Tovik.Game;

/// <summary>The altar and its relics.</summary>
public sealed class AltarDataMgr
{
    private readonly List<NewPropShowRecord> shown = [];

    public static AltarDataMgr Instance => Mirror.Of<AltarDataMgr>();

    /// <summary>Relics won since the last call.</summary>
    public List<NewPropShowRecord> GetPropShowList()
    {
        List<NewPropShowRecord> list = [.. shown];
        shown.Clear();
        return list;
    }

    public void AddRelicsShowId(int propId, bool isExchange) => shown.Add(new() { propId = propId, isExchange = isExchange });

    /// <summary>A relic that was won; exchanged for pieces when it was owned before.</summary>
    public sealed class NewPropShowRecord
    {
        public int propId;
        public bool isExchange;
    }
}
