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

    public static Call<ItemsReply> GetDailyTaskRecordAward(int fIndex) => new(Op.GetDailyTaskRecordAward, ("fIndex", fIndex));

    public static Call ActivityGiftData() => new(Op.ActivityGiftData);

    public static Call ActivityTaskData() => new(Op.ActivityTaskData);

    public static Call ActivityExchangeData() => new(Op.ActivityExchangeData);

    public static Call GetActivityTaskAward(int taskId) => new(Op.GetActivityTaskAward, ("taskId", taskId));

    public static Call BuyActivityExchangeAward(int index) => new(Op.BuyActivityExchangeAward, ("index", index));

    public static Call SevenDayData() => new(Op.SevenDayData);

    public static Call GetSevenDayAward(int index) => new(Op.GetSevenDayAward, ("index", index));

    public static Call GetScoreAward(int index) => new(Op.GetScoreAward, ("index", index));

    public static Call GetSevenDayTargetData(int type) => new(Op.GetSevenDayTargetData, ("type", type));

    public static Call GetSevenDayTargetReward(int type, int item) => new(Op.GetSevenDayTargetReward, ("item", item), ("type", type));

    public static Call NewSevenNormalData(int stage) => new(Op.NewSevenNormalData, ("stage", stage));

    public static Call NewSevenTaskReward(int stage, int mission, int day) =>
        new(Op.NewSevenTaskReward, ("stage", stage), ("mission", mission), ("day", day));

    public static Call NewSevenScoreReward(int stage, int level) => new(Op.NewSevenScoreReward, ("stage", stage), ("level", level));

    public static Call NewSevenOtherTaskReward(int stage, int item, int type) =>
        new(Op.NewSevenOtherTaskReward, ("stage", stage), ("item", item), ("type", type));

    public static Call NewSevenOtherTaskData(int stage, int type) => new(Op.NewSevenOtherTaskData, ("stage", stage), ("type", type));
}
