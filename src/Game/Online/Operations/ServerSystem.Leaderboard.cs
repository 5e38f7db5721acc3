/*
 * Builds two requests without arguments: the spending board and its box.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<SpendBoardReply> GetPaidLeaderboardData() => new(Op.GetPaidLeaderboardData);

    public static Call<ItemsReply> GetPaidLeaderboardBox() => new(Op.GetPaidLeaderboardBox);
}
