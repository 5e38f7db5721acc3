namespace Tovik.Bake.Check;

/// <summary>What every main stage owes a player of the expected strength: a fair opening, and a chest.</summary>
internal static class PaceRules
{
    private const int GoodChest = 405;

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
            if (growth.KeyCount > 0)
                foreach (var wave in waves.Where(wave => wave.IsOpening))
                    Opening(c, stage, wave, growth.PowerAt(stage.stageId) * (stage.stageId > 1 ? WeakestHit(c) : 100) / 100);
        });
    }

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
