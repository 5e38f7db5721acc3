namespace Tovik.Protocol;

/// <summary>The "info" of a box stage's result. It has neither a fight type nor items: only gold is taken from that field.</summary>
public sealed record BoxRunInfo
{
    public const int Event = 32;

    public int fightSecond;
    public int killCount;
    public int maxWave;
    public int stageId;
    public int isPass;
    public int goldNum;
    public Dictionary<int, int> useSkill = [];
    public int killBossCount;
    public int qiDaoCnt;
    public int fuShiCnt;
    public int yinBiShouCnt;

    /// <summary>The same as the result of any other run.</summary>
    public RunInfo ToRun(int goldId) => new()
    {
        fightType = RunInfo.Box,
        fightSecond = fightSecond,
        killCount = killCount,
        maxWave = maxWave,
        stageId = stageId,
        isPass = isPass,
        items = [new(goldId, goldNum)],
        useSkill = useSkill,
        killBossCount = killBossCount,
        qiDaoCnt = qiDaoCnt,
        fuShiCnt = fuShiCnt,
        yinBiShouCnt = yinBiShouCnt,
    };
}
