/*
 * Builds the requests for a season: its data, the start and result of a game, gifts, tasks and
 * ranking.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<SeasonReply> GetSeasonData(int power) => new(Op.GetSeasonData, ("power", power));

    /// <param name="item">1 for a mop-up.</param>
    public static Call<SeasonStartReply> SeasonStartGame(int item) => new(Op.SeasonStartGame, ("item", item));

    /// <summary>
    /// `pass` is sent as 1 or 0, not as a bool. The last three counts are ints in a row and travel
    /// under other names: `rNum` as `qiDaoCnt`, `sgNum` as `fuShiCnt`, `bcNum` as `yinBiShouCnt`.
    /// </summary>
    public static Call<ItemsReply> SeasonResult(long score, int time, bool isSuccess, int rNum, int sgNum, int bcNum) =>
        new(Op.SeasonResult, ("score", score), ("time", time), ("pass", isSuccess ? 1 : 0), ("qiDaoCnt", rNum), ("fuShiCnt", sgNum), ("yinBiShouCnt", bcNum));

    public static Call<SeasonGoodReply> SeasonActivityGift(int index) => new(Op.SeasonActivityGift, ("index", index));

    public static Call<ItemsReply> SeasonTaskReward(int mission, int taskId, int type) =>
        new(Op.SeasonTaskReward, ("mission", mission), ("taskId", taskId), ("type", type));

    public static Call<SeasonTasksReply> SeasonTaskData(int type) => new(Op.SeasonTaskData, ("type", type));

    public static Call<SeasonListReply> SeasonActivityRank() => new(Op.SeasonActivityRank);
}
