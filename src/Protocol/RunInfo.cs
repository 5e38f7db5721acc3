using System.Text.Json.Serialization;

namespace Tovik.Protocol;

/// <summary>The "info" of a run's report. With stage 0 it tells of a start, else of a result.</summary>
public sealed record RunInfo
{
    public const int Event = 13;

    // The fight types.
    public const int Normal = 1;
    public const int Challenge = 2;
    public const int Daily = 3;
    public const int Box = 4;
    public const int Season = 5;

    public int fightType = Normal;
    public int fightSecond;
    public int killCount;
    public int maxWave;
    public int stageId;
    public List<Item> items = [];
    /// <summary>The level of each option that was taken.</summary>
    public Dictionary<int, int> useSkill = [];
    public int isPass;
    /// <summary>The difficulty of a challenge.</summary>
    public int maxChallenge;
    public int killBossCount;
    // The levels of three weapons that tasks ask for.
    public int qiDaoCnt;
    public int fuShiCnt;
    public int yinBiShouCnt;

    [JsonIgnore]
    public bool IsPassed => isPass == 1;
}
