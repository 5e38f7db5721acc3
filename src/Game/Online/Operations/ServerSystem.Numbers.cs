/*
 * Builds the requests of the number-merging game: load the board, report a move, use a tool, claim
 * a task and buy goods.
 */
namespace Tovik.Game;

// The game of merging numbers.
public sealed partial class ServerSystem
{
    /// <summary>
    /// `level` goes through `Numbers`, then both scores follow under their own keys; `nowScore` and
    /// `score` aren't interchangeable.
    /// </summary>
    public static Call<BoardMoveReply> Synthesis2048(Synthesis2048Data data) =>
        new(Op.Synthesis2048, ("level", Numbers(data.level)), ("nowScore", data.nowScore), ("score", data.score));

    public static Call<BoardReply> Get2048Data() => new(Op.Get2048Data);

    public static Call<BoardToolReply> UseSkill2048(int itemId) => new(Op.UseSkill2048, ("itemId", itemId));

    public static Call<BoardItemsReply> Task2048(int mission, int taskId) => new(Op.Task2048, ("mission", mission), ("taskId", taskId));

    public static Call<BoardItemsReply> BuyAD2048(int goodsId) => new(Op.BuyAD2048, ("goodsId", goodsId));
}
