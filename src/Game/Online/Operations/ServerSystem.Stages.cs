namespace Tovik.Game;

// Stages, challenges, the season, and what happens inside a run.
public sealed partial class ServerSystem
{
    /// <summary>The result of a run, or its start when the stage is 0.</summary>
    public static Call Result(RunInfo run) => Report(RunInfo.Event, run);

    public static Call Revive(int type) => Report(14, new { type });

    public static Call BoxResult(BoxRunInfo run) => Report(BoxRunInfo.Event, run);

    public static Call<ItemsReply> GetChapterReward(int index) => new(Op.GetChapterReward, ("index", index));

    public static Call<StagesReply> RoleChapterData() => new(Op.RoleChapterData);

    public static Call<ItemsReply> GetChapterChallengeAward(int stageId, int challenge) =>
        new(Op.GetChapterChallengeAward, ("stageId", stageId), ("challenge", challenge));

    public static Call<DailyChallengeReply> GetDailyChallengeData() => new(Op.GetDailyChallengeData);

    public static Call<ItemsReply> GetDailyChallengeAward(int id) => new(Op.GetDailyChallengeAward, ("id", id));

    /// <param name="times">How many he has taken so far, so that a repeat after a lost answer counts only once.</param>
    public static Call<PowerUpReply> InsidePowerUp(int times) => new(Op.InsidePowerUp, ("times", times));

    /// <param name="times">The same, within this run.</param>
    public static Call<PaidItemReply> InsideGradeUp(int num, int times) => new(Op.InsideGradeUp, ("num", num), ("times", times));

    public static Call SpendPropItem(int id, int num) => new(Op.SpendPropItem, ("id", id), ("num", num));

    public static Call<SeasonReply> GetSeasonData(int power) => new(Op.GetSeasonData, ("power", power));

    /// <param name="item">1 for a mop-up.</param>
    public static Call<SeasonStartReply> SeasonStartGame(int item) => new(Op.SeasonStartGame, ("item", item));

    public static Call<ItemsReply> SeasonResult(long score, int time, bool isSuccess, int rNum, int sgNum, int bcNum) =>
        new(Op.SeasonResult, ("score", score), ("time", time), ("pass", isSuccess ? 1 : 0), ("qiDaoCnt", rNum), ("fuShiCnt", sgNum), ("yinBiShouCnt", bcNum));

    public static Call<SeasonGoodReply> SeasonActivityGift(int index) => new(Op.SeasonActivityGift, ("index", index));

    public static Call<ItemsReply> SeasonTaskReward(int mission, int taskId, int type) =>
        new(Op.SeasonTaskReward, ("mission", mission), ("taskId", taskId), ("type", type));

    public static Call<SeasonTasksReply> SeasonTaskData(int type) => new(Op.SeasonTaskData, ("type", type));

    public static Call<SeasonListReply> SeasonActivityRank() => new(Op.SeasonActivityRank);
}
