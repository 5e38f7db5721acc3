namespace Tovik.Server;

/// <summary>The list of a league: the players of this server, and the champions of the arena.</summary>
public static class SeasonList
{
    public static string NameOf(int week, int league) => $"season {week} {league}";

    /// <summary>0 for whoever has not played.</summary>
    public static int PlaceOf(Turn turn, int league) => Place(turn, turn.Today.Week, league, DayOfWeek(turn));

    /// <summary>The place that counted when a week was over.</summary>
    public static int PlaceAtEnd(Turn turn, int week, int league) => Place(turn, week, league, Day.InWeek);

    [Operation(Op.SeasonActivityRank)]
    public static SeasonListReply Tell(Turn turn)
    {
        var league = turn.Of<Season>().league;
        var board = NameOf(turn.Today.Week, league);
        // Of equals the player stands first: the order of what is joined stays.
        var places = turn.Boards.Best(board, SeasonPlace.Shown).Select(score => EntryOf(turn, score))
            .Concat(turn.Champions.champions.Select((champion, at) => new SeasonPlace(
                0, at + 1, champion.avatar, champion.frame, champion.hero, champion.name, turn.Champions.ScoreOf(at + 1, league, DayOfWeek(turn)))))
            .OrderByDescending(place => place.score)
            .Take(SeasonPlace.Shown)
            .Select((place, at) => place with { ranking = at + 1 })
            .ToList();
        var own = PlaceOf(turn, league);
        if (own > places.Count)
            places.Add(EntryOf(turn, turn.Boards.ScoreOf(board, turn.AccountId)!) with { ranking = own });
        return new(own, places);
    }

    private static int DayOfWeek(Turn turn) => turn.Today.Number % Day.InWeek;

    private static int Place(Turn turn, int week, int league, int day)
    {
        if (turn.Boards.ScoreOf(NameOf(week, league), turn.AccountId) is not { } own)
            return 0;
        return 1 + turn.Boards.Above(own) + turn.Champions.champions.Where((_, at) => turn.Champions.ScoreOf(at + 1, league, day) > own.Score).Count();
    }

    private static SeasonPlace EntryOf(Turn turn, BoardScore score)
    {
        var card = turn.Boards.CardOf(score.Account);
        return new(0, card.playerId, card.avatarId, card.avatarFrame, card.heroId, card.playerName, score.Score);
    }
}
