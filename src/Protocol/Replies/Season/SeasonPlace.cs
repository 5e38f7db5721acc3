namespace Tovik.Protocol;

/// <summary>A place of the season's list. Its holder is a champion of the arena when his id is below <see cref="PlayersFrom"/>.</summary>
public sealed record SeasonPlace(int ranking, int playerId, int avatarId, int avatarFrame, int heroId, string playerName, long score)
{
    public const int PlayersFrom = 1000;

    /// <summary>So many places are shown.</summary>
    public const int Shown = 30;
}
