namespace Tovik.Protocol;

/// <summary>The record of a stage. The last stage has no next one to show that it is passed, so it is marked with "isPass".</summary>
public sealed record StageEntry(
    int stageId, int maxWave, int maxFightSecond, int killCount, List<int> pickWaveRewardList,
    int maxChallenge, List<int> challengeReward, bool isBuyStageGift, bool isPass = false);
