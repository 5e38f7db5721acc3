/*
 * Tracks which equipment rows an account has ever owned and pays diamonds once for each completed
 * goal. Equipment.Add and the merging of pieces fill everHeld, and StateOf works out a goal's
 * state from it on demand.
 */
namespace Tovik.Server;

/// <summary>The collection of equipment: a goal is ready once each of its targets was owned at some time.</summary>
public sealed class EquipmentGoals : ISection
{
    /// <summary>Rows of the equipment table.</summary>
    public HashSet<int> everHeld = [];
    public List<int> claimed = [];

    public List<GoalEntry> List(Turn turn) => [.. turn.Tables._collectionConfig.Rows.Select(goal => StateOf(turn, goal))];

    [Operation(Op.GetCollectionReward)]
    public ItemsReply Claim(Turn turn, int index)
    {
        var goal = turn.Tables._collectionConfig.GetInfo(index) ?? throw new Refusal(Code.UnknownId);
        // StateOf would also stop a claimed goal, but as ConditionNotMet; this check gives the
        // more exact refusal.
        turn.Need(!claimed.Contains(index), Code.AlreadyTaken);
        turn.Need(StateOf(turn, goal).statue == GoalEntry.Ready, Code.ConditionNotMet);
        claimed.Add(index);
        return new([turn.Ledger.Grant(Ledger.Diamond, goal.rewardNum)]);
    }

    private GoalEntry StateOf(Turn turn, CollectionInfo goal)
    {
        // Ids without a row in the table are passed over. One piece may meet several targets, and
        // a goal with two of three targets met stays Open.
        var met = goal.targetList.FindAll(target => everHeld.Any(id => turn.Tables._equipmentConfig.GetInfo(id) is { } piece && goal.IsMetBy(target, piece)));
        return new(goal.index, claimed.Contains(goal.index) ? GoalEntry.Claimed : met.Count == goal.targetList.Count ? GoalEntry.Ready : GoalEntry.Open, met);
    }
}
