namespace Tovik.Game;

/// <summary>Who holds a place of the season's list.</summary>
public sealed record RankDataRecord(int rankIndex, int playerId, int avtarId, int avtarFarmeId, int heroId, string playerName, long score)
{
    private const int ChampionText = 9650056;

    /// <summary>The champions of the arena are named as such.</summary>
    public string ShownName => playerId < SeasonPlace.PlayersFrom ? LanguageMgr.Format(ChampionText, playerName) : playerName;
}
