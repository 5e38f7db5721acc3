namespace Tovik.Bake.Check;

/// <summary>What every main stage owes a player of the expected strength: a fair opening, no sudden wall, and a chest.</summary>
internal static class PaceRules
{
    private const int GoodChest = 405;

    /// <summary>He learns what a touch costs, so it must not cost so many times as much a minute later, or a stage later.</summary>
    private const float Cliff = 2;
    private const float Step = 1.5f;

    public static void Look(Inspection c)
    {
        var (stages, growth) = (c.Tables._stageConfig, c.Tables._growthConfig);
        c.At(growth, "all").Need(
            growth.GetInfo(1) != null && growth.GetInfo(stages.KeyCount) != null,
            "needs rows for the first stage and the last");
        foreach (var (before, row) in growth.lists.Zip(growth.lists.Skip(1)))
            c.At(growth, row.Stage).Need(
                row.Stage > before.Stage && row.Power > before.Power && row.Hp > before.Hp && before is { Power: > 0, Hp: > 0 },
                "stages, power and HP rise from row to row");
        c.Each(stages, (stage, at) =>
        {
            var waves = c.Tables._waveEnemyConfig.WavesOf(stage);
            // The last boss leaves nothing: the run is over.
            at.Need(
                waves.SkipLast(1).SelectMany(wave => Enemies(c, wave.specialEnemyIdList)).Any(enemy => enemy.dropList.Contains(GoodChest)),
                "no elite or boss leaves a chest before the last wave");
            Ramp(c, stage, waves);
            if (growth.KeyCount > 0)
                foreach (var wave in waves.Where(wave => wave.IsOpening))
                    Opening(c, stage, wave, growth.PowerAt(stage.stageId) * (stage.stageId > 1 ? WeakestHit(c) : 100) / 100);
        });
    }

    private static void Ramp(Inspection c, StageInfo stage, List<WaveEnemyInfo> waves)
    {
        var curves = c.Tables._waveCurveConfig;
        var at = c.At(curves, stage.startWaveId);
        foreach (var wave in waves)
            at.Need(
                waves.All(later => later.startRunTime <= wave.startRunTime || later.startRunTime > wave.startRunTime + 60 || later.powIncreased < wave.powIncreased * Cliff),
                $"within a minute of wave {wave.id} a touch costs {Cliff} times as much");
        // The first stage of all is for finding out how to walk.
        if (stage.stageId > 2 && c.Tables._stageConfig.GetInfo(stage.stageId - 1) is { } before
            && curves.GetInfo(before.startWaveId) is { } old && curves.GetInfo(stage.startWaveId) is { } fresh)
            at.Need(
                Gap(old.power.X, fresh.power.X) <= Step && Gap(old.power.Y, fresh.power.Y) <= Step,
                $"its power is more than {Step} times that of the stage before, or the other way round");
    }

    private static float Gap(float one, float other) => MathF.Max(one / other, other / one);

    private static void Opening(Inspection c, StageInfo stage, WaveEnemyInfo wave, int power)
    {
        foreach (var enemy in Enemies(c, wave.ListEnemyId))
            c.At(c.Tables._waveCurveConfig, stage.startWaveId).Need(
                MathF.Round(enemy.hp * stage.hpGrowp * wave.hpIncreased) <= power,
                $"enemy {enemy.index} takes more than one hit of {power} in the opening wave {wave.id}");
    }

    /// <summary>After his first chest a player may begin with any weapon of the gear: this is the weakest one's hit, in per cent of his attack.</summary>
    private static int WeakestHit(Inspection c) => c.Tables._equipmentConfig.Rows
        .Where(piece => !piece.isSuperEquipment)
        .Min(piece => c.Tables._weaponSkillConfig.GetInfo((Enums.WeaponType)piece.tovikSkillId, 1)?.attactPower) ?? 100;

    private static IEnumerable<EnemyInfo> Enemies(Inspection c, List<int> ids) => ids.Select(c.Tables._enemyConfig.GetInfo).OfType<EnemyInfo>();
}
