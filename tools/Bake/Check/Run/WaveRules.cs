/*
 * Checks the waves by themselves and then as the course of each stage. Wave judges every row of
 * the wave table, whether or not a stage uses it, and looks up its enemies through Type. Stage
 * then takes the waves of one stage and checks their number, times, arenas, strength and room.
 * Seasons follow rules of their own there, so Look passes along which table a stage comes from.
 */
namespace Tovik.Bake.Check;

/// <summary>The waves of each stage, in their order.</summary>
internal static class WaveRules
{
    /// <summary>
    /// Wave compares with &lt; Arena and &lt;= OpenArena, so the two arenas must stay the highest
    /// patterns; a new one above them would change what these checks mean.
    /// </summary>
    private const int Arena = 4;
    private const int OpenArena = 5;
    private const int BossWarning = 2;

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        // The shorter of the lists sets the limit, as a number has to fit both: 4 and 3 entries
        // give 3. Without any list DefaultIfEmpty makes it 0 instead of letting Min throw.
        var cameras = c.Names.Values("services", "cameraSizeList").Concat(c.Names.Values("services", "fogDistance"))
            .Select(list => list.Split('/').Length).DefaultIfEmpty().Min();
        c.Each(t._waveEnemyConfig, Wave);
        foreach (var stages in new[] { t._stageConfig, t._dailyStageConfig, t._boxStageConfig, t._SeasonStageConfig })
            c.Each(stages, (stage, at) => Stage(c, stage, at, isSeason: stages == t._SeasonStageConfig));

        void Wave(WaveEnemyInfo wave, Place at)
        {
            at.Need(wave.ListEnemyId.Count == wave.ListEnemyNum.Count, "has not one number for each enemy");
            at.Need(wave.specialEnemyIdList.Count == wave.specialEnemyNumList.Count, "has not one number for each special enemy");
            at.Need(wave.expUpdateList.Count == 3, "gems need nearest, farthest and seconds");
            at.Need(wave.behaviorId is >= 0 and <= OpenArena, $"there is no pattern {wave.behaviorId}");
            at.Need(wave.cameraParamId >= 0 && wave.cameraParamId <= cameras, $"there is no camera {wave.cameraParamId}");
            at.Need(wave.interval > 0 && wave.checkInterval > 0, "its intervals are above 0");
            at.Need(wave.hpIncreased > 0 && wave.speedIncreased > 0, "its enemies need HP and speed");
            at.Need(wave.spawnerVector2.X > 0 && wave.spawnerVector2.X <= wave.spawnerVector2.Y, "the spawn ring goes from near to far");
            foreach (var id in wave.ListEnemyId)
                at.Need(
                Type(id) is not (null or Enums.EnemyType.Boss),
                $"enemy {id} cannot come in a crowd");
            foreach (var id in wave.specialEnemyIdList)
                at.Need(Type(id) != null, $"there is no enemy {id}");
            var bosses = wave.specialEnemyIdList.Count(id => Type(id) == Enums.EnemyType.Boss);
            // Below an arena no special enemy may be a boss; in an arena all must be. Two bosses
            // among three special enemies fail with 2 against 3. An arena without special enemies
            // passes here with 0 against 0, which is why the next check asks for one boss at
            // least.
            at.Need(bosses == (wave.behaviorId < Arena ? 0 : wave.specialEnemyIdList.Count), "bosses come into arenas, and only they");
            at.Need(
                wave.behaviorId < Arena || bosses > 0 && wave.warningId == BossWarning,
                "an arena needs a boss, and a boss is announced");
        }

        Enums.EnemyType? Type(int id) => t._enemyConfig.GetInfo(id)?.type;
    }

    private static void Stage(Inspection c, StageInfo stage, Place at, bool isSeason)
    {
        var waves = c.Tables._waveEnemyConfig.WavesOf(stage);
        // Both ends count: waves 11 to 15 are 5.
        at.Need(waves.Count == stage.endWaveId - stage.startWaveId + 1, "misses some of its waves");
        at.Need(c.Tables._waveCurveConfig.GetInfo(stage.startWaveId) != null, $"has no curve that begins at wave {stage.startWaveId}");
        at.Need(waves.Count >= 2, "has fewer than two waves");
        // The checks below take the first and the last wave, which an empty list does not have.
        if (waves.Count < 2)
            return;

        at.Need(waves[0].startRunTime == 0, "its first wave starts late");
        at.Need(
            waves.Zip(waves.Skip(1)).All(pair => pair.First.startRunTime < pair.Second.startRunTime),
            "its waves are not in the order of their times");
        at.Need(waves[^1].startRunTime % 60 == 0, "its last wave starts on a full minute, which the player is told");
        at.Need(isSeason || waves[^1].behaviorId == Arena, "ends without a boss arena");
        at.Need(
            waves.All(wave => wave.behaviorId != (isSeason ? Arena : OpenArena)),
            isSeason ? "bosses of a season never die: none may be waited for" : "open arenas are for seasons");
        // The limits lie a little outside 0.03 and 0.2, so that float rounding does not reject a
        // product meant to be exactly on them.
        at.Need(
            !isSeason || waves.All(wave => stage.powerGrowp * wave.powIncreased is >= 0.0299f and <= 0.2001f),
            "a hit in a season takes 3 to 20 percent of the hero's HP");
        var shorterSide = Math.Min(stage.bounds_x, stage.bounds_z);
        // Half a side is the distance from the middle to the wall: with 80, a ring that begins at
        // 39 passes and one at 40 does not.
        at.Need(
            shorterSide <= 0 || waves.All(wave => wave.spawnerVector2.X < shorterSide / 2f),
            "enemies have no room to appear within its walls");
    }
}
