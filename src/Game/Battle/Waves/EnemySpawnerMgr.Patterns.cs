using System.Numerics;

namespace Tovik.Game;

// The special enemies of a wave: in bursts from four sides, in a ring, or as bosses.
public sealed partial class EnemySpawnerMgr
{
    private const int Indent = 5;
    private const int RingSlack = 5;
    private const int Bursts = 4;
    private const float BurstEvery = 5;

    /// <summary>Calls the special enemies for later; true when they are bosses who stop the wave until they are beaten.</summary>
    private bool StartPattern(WaveEnemyInfo wave)
    {
        if (wave.specialEnemyIdList.Count == 0)
            return false;
        Func<IEnumerator<Wait>>? pattern = wave.behaviorId switch
        {
            1 => () => FourBursts(wave, -45),
            2 => () => FourBursts(wave, -90),
            3 => () => Ring(wave),
            4 => () => BossArena(true),
            5 => () => BossArena(false),
            _ => null,
        };
        if (pattern != null)
            Delay.DelayInvoke(this, () => Run(pattern()), wave.specialInterval, true);
        return wave.behaviorId == 4;
    }

    /// <summary>They may reach into the next wave, and stay those of the wave that began them.</summary>
    private IEnumerator<Wait> FourBursts(WaveEnemyInfo wave, float startAngle)
    {
        for (var burst = 0; burst < Bursts; burst++)
        {
            KeepAway();
            for (var kind = 0; kind < wave.specialEnemyIdList.Count; kind++)
                for (var i = 0; i < wave.specialEnemyNumList[kind]; i++)
                    Spawn(wave, wave.specialEnemyIdList[kind], BurstPlace(startAngle, burst, kind, i, wave.specialEnemyNumList[kind]), SpawnerType.Special);
            yield return Wait.Seconds(BurstEvery);
        }
    }

    private Vector3 BurstPlace(float startAngle, int burst, int kind, int i, int count)
    {
        var hero = m_PlayerTrans.Position;
        var ahead = (spawnVector2.X * spawnSize + kind) * Side(burst);
        if (bounds.IsAlongX)
            return new(hero.X + ahead, hero.Y, Row(bounds.Z, i, count) * Side(i));
        if (bounds.IsAlongZ)
            return new(Row(bounds.X, i, count) * Side(i), hero.Y, hero.Z + ahead);
        return hero + StageBounds.Direction(startAngle + 90 * burst + Rand.Int(-10, 10)) * (Rand.Float(spawnVector2.X - 2, spawnVector2.X) * spawnSize);
    }

    private IEnumerator<Wait> Ring(WaveEnemyInfo wave)
    {
        var total = wave.specialEnemyNumList.Sum();
        var number = 0;
        KeepAway();
        for (var kind = 0; kind < wave.specialEnemyIdList.Count; kind++)
            for (var i = fallen.GetValueOrDefault(wave.id, []).Count(wave.specialEnemyIdList[kind].Equals); i < wave.specialEnemyNumList[kind]; i++)
                Spawn(wave, wave.specialEnemyIdList[kind], RingPlace(kind, i, number++, total), SpawnerType.Special);
        yield break;
    }

    private Vector3 RingPlace(int kind, int i, int number, int total)
    {
        var hero = m_PlayerTrans.Position;
        var away = spawnVector2.X * spawnSize;
        if (bounds.IsClosed)
            return RandomPlace();
        if (bounds.IsAlongX)
            return new(hero.X + away * Side(i), hero.Y, Row(bounds.Z, number, total) * Side(kind));
        if (bounds.IsAlongZ)
            return new(Row(bounds.X, number, total) * Side(kind), hero.Y, hero.Z + away * Side(i));
        return hero + StageBounds.Direction(number * 360f / total - 180) * away;
    }

    private static int Side(int number) => number % 2 == 0 ? 1 : -1;

    private static float Row(int extent, int number, int count) => (extent - Indent) * 0.5f * number / count;
}
