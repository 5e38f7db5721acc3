/*
 * Tracks the highest stage open to a player and a record of results for each stage. Reach and Pass
 * move progress on, and the two chest operations check it before they grant a reward and remember
 * what was claimed. Fill first opens stages that have become available, then puts the progress
 * into the login reply.
 */
namespace Tovik.Server;

/// <summary>How far a player has come, and the chests of the stages and their challenges.</summary>
public sealed class Stages : IInLogin
{
    public int highest = 1;
    public SortedDictionary<int, StageRecord> records = [];

    public void Fill(Turn turn, LoginReply login)
    {
        // A later version may have brought more stages after the one that was the last.
        if (IsPassed(highest))
            Reach(turn, highest + 1);
        login.stage = new(highest, highest, List(turn).stageList);
    }

    public bool IsReached(int stageId) => stageId >= 1 && stageId <= highest;

    /// <summary>
    /// Looks without RecordOf, so that asking about a stage adds no empty record to the list sent
    /// to the game.
    /// </summary>
    public bool IsPassed(int stageId) => StageConfig.IsPassed(stageId, highest, records.GetValueOrDefault(stageId)?.markedPassed == true);

    public StageRecord RecordOf(int stageId) => records.TryGetValue(stageId, out var record) ? record : records[stageId] = new();

    /// <summary>Opens the stages up to this one, as far as there are any.</summary>
    public void Reach(Turn turn, int stageId) => highest = Math.Max(highest, Math.Min(stageId, turn.Tables._stageConfig.MaxStageNum()));

    public void Pass(Turn turn, int stageId)
    {
        // Pass receives both values by reference and may change them; the task counts only when it
        // returns true.
        if (turn.Tables._stageConfig.Pass(stageId, ref highest, ref RecordOf(stageId).markedPassed))
            turn.Count(Enums.TaskOverAllType.LevelPass_Main, stageId);
    }

    [Operation(Op.RoleChapterData)]
    public StagesReply List(Turn turn) => new(highest, [.. records.Select(record => record.Value.ToEntry(record.Key))]);

    [Operation(Op.GetChapterReward)]
    public ItemsReply OpenChest(Turn turn, int index)
    {
        var chest = turn.Tables._stageRewardConfig.GetInfo(index) ?? throw new Refusal(Code.UnknownId);
        var record = RecordOf(chest.chapterId);
        turn.Need(!record.chests.Contains(index), Code.AlreadyTaken);
        // Judged by the longest time survived and by whether the stage is passed.
        turn.Need(chest.IsEarned(record.maxSeconds, IsPassed(chest.chapterId)), Code.ConditionNotMet);
        record.chests.Add(index);
        return new(turn.Ledger.Grant(chest.passAward));
    }

    [Operation(Op.GetChapterChallengeAward)]
    public ItemsReply OpenChallengeChest(Turn turn, int stageId, int challenge)
    {
        turn.Need(challenge is >= 1 and <= StageInfo.ChallengeLevels, Code.UnknownId);
        var record = RecordOf(stageId);
        // Difficulties count from 1, so a record with 2 passed opens chests 1 and 2 but not 3.
        turn.Need(challenge <= record.challenge, Code.ConditionNotMet);
        turn.Need(!record.challengeChests.Contains(challenge), Code.AlreadyTaken);
        record.challengeChests.Add(challenge);
        return new(turn.Ledger.Grant(turn.Tables._stageConfig[stageId].ChallengeAward(challenge)));
    }
}
