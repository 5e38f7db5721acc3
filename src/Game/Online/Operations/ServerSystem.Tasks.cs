/*
 * Builds the requests for sign-in, tasks, achievements and the events built on them. A screen
 * loads its state with a data call and claims with a separate call, most of which answer with
 * `ItemsReply`. Claims name their target by task id, index, or a mix of stage, mission, day and
 * level. The `NewSeven` calls all carry `stage`, which the older `SevenDay` calls lack.
 */
namespace Tovik.Game;

// Sign-in, tasks, achievements and the events that are made of them.
public sealed partial class ServerSystem
{
    public static Call<SignInReply> SignInData() => new(Op.SignInData);

    public static Call<ItemsReply> SignInGetReward() => new(Op.SignInGetReward);

    public static Call<AchievementsReply> AchievementData() => new(Op.AchievementData);

    public static Call<ItemsReply> GetAchievemeAward(int taskId) => new(Op.GetAchievemeAward, ("taskId", taskId));

    public static Call<DailyTasksReply> DailyTaskData() => new(Op.DailyTaskData);

    public static Call<ItemsReply> GetDailyTaskAward(int taskId) => new(Op.GetDailyTaskAward, ("taskId", taskId));

    /// <summary>
    /// Claims by `fIndex`, not by the `taskId` that `GetDailyTaskAward` uses.
    /// </summary>
    public static Call<ItemsReply> GetDailyTaskRecordAward(int fIndex) => new(Op.GetDailyTaskRecordAward, ("fIndex", fIndex));

    public static Call<EventGiftsReply> ActivityGiftData() => new(Op.ActivityGiftData);

    public static Call<EventTasksReply> ActivityTaskData() => new(Op.ActivityTaskData);

    public static Call<EventGoodsReply> ActivityExchangeData() => new(Op.ActivityExchangeData);

    public static Call<ItemsReply> GetActivityTaskAward(int taskId) => new(Op.GetActivityTaskAward, ("taskId", taskId));

    /// <summary>
    /// Takes an index where the task award of the same event takes a task id.
    /// </summary>
    public static Call<ItemsReply> BuyActivityExchangeAward(int index) => new(Op.BuyActivityExchangeAward, ("index", index));

    public static Call<SevenDaysReply> SevenDayData() => new(Op.SevenDayData);

    public static Call<ItemsReply> GetSevenDayAward(int index) => new(Op.GetSevenDayAward, ("index", index));

    public static Call<ItemsReply> GetScoreAward(int index) => new(Op.GetScoreAward, ("index", index));

    public static Call<SevenTargetsReply> GetSevenDayTargetData(int type) => new(Op.GetSevenDayTargetData, ("type", type));

    /// <summary>
    /// The parameters run type, then item; `NewSevenOtherTaskReward` takes item before type. All
    /// are ints, so copying a call from one to the other can swap them unnoticed.
    /// </summary>
    public static Call<ItemsReply> GetSevenDayTargetReward(int type, int item) => new(Op.GetSevenDayTargetReward, ("item", item), ("type", type));

    public static Call<FestivalReply> NewSevenNormalData(int stage) => new(Op.NewSevenNormalData, ("stage", stage));

    /// <summary>
    /// Mission comes before day, and both are ints.
    /// </summary>
    public static Call<ItemsReply> NewSevenTaskReward(int stage, int mission, int day) =>
        new(Op.NewSevenTaskReward, ("stage", stage), ("mission", mission), ("day", day));

    public static Call<ItemsReply> NewSevenScoreReward(int stage, int level) => new(Op.NewSevenScoreReward, ("stage", stage), ("level", level));

    public static Call<ItemsReply> NewSevenOtherTaskReward(int stage, int item, int type) =>
        new(Op.NewSevenOtherTaskReward, ("stage", stage), ("item", item), ("type", type));

    /// <summary>
    /// Shares `SevenTargetsReply` with `GetSevenDayTargetData`, so both target lists can be read
    /// alike.
    /// </summary>
    public static Call<SevenTargetsReply> NewSevenOtherTaskData(int stage, int type) => new(Op.NewSevenOtherTaskData, ("stage", stage), ("type", type));

    public static Call<ActivitiesReply> GeneralRaffleActivityData() => new(Op.GeneralRaffleActivityData);
}
