using System.Numerics;

namespace Tovik.Tables;

/// <summary>A wave: who comes, how many are kept alive, how strong they are.</summary>
public sealed record WaveEnemyInfo : IKeyedRow<WaveEnemyInfo>
{
    /// <summary>Seconds at the start of a run in which the hero finds his feet.</summary>
    public const float OpeningTime = 40;

    public int id;
    public float interval; // seconds to the first enemies
    public float startRunTime; // seconds into the run
    public List<int> ListEnemyId = [];
    public List<int> ListEnemyNum = []; // kept alive, not a total
    public float hpIncreased;
    public float powIncreased;
    public float speedIncreased;
    public List<int> specialEnemyIdList = [];
    public List<int> specialEnemyNumList = [];
    public int behaviorId; // how the special ones come: 1 and 2 in bursts, 3 in a ring, 4 and 5 as bosses of an arena
    public float specialInterval; // seconds after the first enemies
    public int cameraParamId; // 0: as before
    public int warningId; // 1 a big wave, 2 a boss
    public Vector2 spawnerVector2; // nearest and farthest
    public float checkInterval; // seconds until the gaps are filled
    public float pullEnemyDistance;
    public float pullEnemyIntervial;
    public List<AwardClassInfo> expCreateList = [];
    public List<int> expUpdateList = []; // gems on the ground: nearest, farthest, seconds

    public int Key => id;
    public bool IsOpening => startRunTime < OpeningTime;
    public bool HasBosses => behaviorId is 4 or 5;

    public static WaveEnemyInfo Parse(Cells c) => new()
    {
        id = c.Int(0),
        interval = c.Float(1),
        startRunTime = c.Float(2),
        ListEnemyId = Kinds(c, 3),
        ListEnemyNum = Kinds(c, 4),
        hpIncreased = Share(c, 5),
        powIncreased = Share(c, 6),
        speedIncreased = Share(c, 7),
        specialEnemyIdList = Kinds(c, 8),
        specialEnemyNumList = Kinds(c, 9),
        behaviorId = c.Int(10),
        specialInterval = c.Float(11),
        cameraParamId = c.Int(12),
        warningId = c.Int(13),
        spawnerVector2 = new Vector2(c.Ints(14, ',')[0], c.Ints(14, ',')[1]),
        checkInterval = c.Float(15),
        pullEnemyDistance = c.Float(16),
        pullEnemyIntervial = c.Float(17),
        expCreateList = c.GroupsOrZero<AwardClassInfo>(18),
        expUpdateList = c.Ints(19, ','),
    };

    /// <summary>Only a wave that leaves the curve of its stage says anything.</summary>
    private static float Share(Cells c, int column) => c.Has(column) ? c.Percent(column) : 1;

    private static List<int> Kinds(Cells c, int column) =>
        [.. c.Text(column).Split([',', ' '], StringSplitOptions.RemoveEmptyEntries).Select(kind => Common.ParseInt(kind))];
}
