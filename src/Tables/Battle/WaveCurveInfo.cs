using System.Numerics;

namespace Tovik.Tables;

/// <summary>How the waves of a stage grow. Each pair is a factor at its first wave and at its last.</summary>
public sealed record WaveCurveInfo : IKeyedRow<WaveCurveInfo>
{
    /// <summary>HP grow slowly at first, as the hero's weapons do.</summary>
    private const float HpBend = 1.5f;

    public int firstWave;
    public Vector2 hp;
    public Vector2 power;
    public Vector2 count;
    public Vector2 speed;

    /// <summary>On top of the curve, in the waves of the opening and in those with bosses. Only HP are eased in the opening:
    /// a touch costs much the same from the first second on, so that nobody learns that touching is harmless.</summary>
    public float openingHp;
    public float bossHp;
    public float bossPower;

    public int Key => firstWave;

    public static WaveCurveInfo Parse(Cells c) => new()
    {
        firstWave = c.Int(0),
        hp = new(c.Percent(2), c.Percent(3)),
        power = new(c.Percent(4), c.Percent(5)),
        count = new(c.Percent(6), c.Percent(7)),
        speed = new(1, c.Percent(8)),
        openingHp = c.Percent(9),
        bossHp = c.Percent(10),
        bossPower = c.Percent(11),
    };

    /// <summary>A wave as it is played, in a stage whose last wave starts at that second.</summary>
    public WaveEnemyInfo Shape(WaveEnemyInfo wave, float lastStart)
    {
        var along = wave.startRunTime / MathF.Max(1, lastStart);
        var (moreHp, morePower) = wave.IsOpening ? (openingHp, 1) : wave.HasBosses ? (bossHp, bossPower) : (1, 1);
        return wave with
        {
            hpIncreased = wave.hpIncreased * moreHp * At(hp, MathF.Pow(along, HpBend)),
            powIncreased = wave.powIncreased * morePower * At(power, along),
            speedIncreased = wave.speedIncreased * At(speed, along),
            ListEnemyNum = wave.ListEnemyNum.ConvertAll(number => Math.Max(1, (int)MathF.Round(number * At(count, along)))),
        };
    }

    private static float At(Vector2 ends, float along) => float.Lerp(ends.X, ends.Y, along);
}
