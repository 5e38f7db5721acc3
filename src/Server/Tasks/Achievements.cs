/*
 * Reports and pays out achievement steps, which form lines by taskType: Tell groups the table into
 * lines, Claim pays one step, and both measure progress through DoneOf.
 */
namespace Tovik.Server;

/// <summary>The achievements that were claimed. How far each line is follows from all that the account has ever done.</summary>
public sealed class Achievements : ISection
{
    public HashSet<int> claimed = [];

    [Operation(Op.AchievementData)]
    public AchievementsReply Tell(Turn turn) => new(
    [
        .. turn.Tables._achievementConfig.Rows.GroupBy(step => step.taskType)
            .Select(line => new AchievementEntry(line.Key, DoneOf(turn, line.Key), [.. line.Select(step => step.id).Where(claimed.Contains)])),
    ]);

    [Operation(Op.GetAchievemeAward)]
    public ItemsReply Claim(Turn turn, int taskId)
    {
        var step = turn.Tables._achievementConfig.GetInfo(taskId) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!claimed.Contains(taskId), Code.AlreadyTaken);
        // Steps of a line share one count and claiming uses none of it: a count of 30 meets steps
        // of 10 and 30, in either order.
        turn.Need(DoneOf(turn, step.taskType) >= step.value, Code.ConditionNotMet);
        claimed.Add(taskId);
        return new(turn.Ledger.Grant([step.award]));
    }

    private static int DoneOf(Turn turn, int line) => new Tally().Since(turn, TaskList.Achievements, line);
}
