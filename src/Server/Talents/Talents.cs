/*
 * Learn sells a talent once its conditions hold and counts the task events tied to it; Fill sends
 * the learned list at login.
 */
namespace Tovik.Server;

/// <summary>The talents that a role has learned.</summary>
public sealed class Talents : IInLogin
{
    public List<int> learned = [];

    public void Fill(Turn turn, LoginReply login) => login.talent = learned;

    [Operation(Op.UnlockedRoleTalent)]
    public Reply Learn(Turn turn, int f_index)
    {
        var talent = turn.Tables._talentConfig.GetInfo(f_index) ?? throw new Refusal(Code.UnknownId);
        turn.Need(!learned.Contains(f_index), Code.AlreadyTaken);
        // A beforeId of 0 marks a talent with no forerunner; any other must have its forerunner in
        // learned already.
        turn.Need(talent.beforeId == 0 || learned.Contains(talent.beforeId), Code.ConditionNotMet);
        turn.Need(turn.Of<Role>().level >= talent.levelLimit, Code.ConditionNotMet);
        turn.Ledger.Pay(talent.itemId, talent.price);
        learned.Add(f_index);
        foreach (var task in talent.TaskEvents)
            turn.Count(task);
        return Reply.Done;
    }
}
