namespace Tovik.Server;

/// <summary>
/// The boards on which accounts see each other, as they are stored. Nobody takes a turn on another's account for that: two who
/// look at once would wait for each other.
/// </summary>
public sealed class Boards
{
    private readonly AccountStore store;

    internal Boards(AccountStore store) => this.store = store;

    /// <inheritdoc cref="AccountStore.Best"/>
    public List<BoardScore> Best(string board, int number) => store.Best(board, number);

    public BoardScore? ScoreOf(string board, long account) => store.ScoreOf(board, account);

    /// <inheritdoc cref="AccountStore.Above"/>
    public int Above(BoardScore score) => store.Above(score);

    /// <summary>All that a player lets others see.</summary>
    public PlayerCard CardOf(long account)
    {
        var document = store.Read(account).Document;
        var (role, heroes) = ((RoleCard?)document.Read(typeof(RoleCard)) ?? new(), (Heroes?)document.Read(typeof(Heroes)) ?? new());
        return new((int)account, role.name, role.avatar, role.frame, heroes.inUse);
    }
}
