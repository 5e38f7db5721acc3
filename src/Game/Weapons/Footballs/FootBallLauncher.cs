namespace Tovik.Game;

/// <summary>Kicks balls at anybody in reach, or anywhere when there is nobody.</summary>
public sealed class FootBallLauncher : VolleyLauncher
{
    private const int MoreBallsRune = 11013;
    private const int MoreHitsRune = 11014;

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId;

    private int shootAddNum;
    private int penetrateAddNum;

    protected override int VolleySize => info.num + shootAddNum;

    protected override void ReadPerks()
    {
        shootAddNum = Player.Instance.perks.Value(MoreBallsRune);
        penetrateAddNum = Player.Instance.perks.Value(MoreHitsRune);
    }

    protected override void Begin() => StartVolley();

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        var from = Node.Position;
        var way = Player.Instance.GetEnyoneEnemy(attackQueueId) is { } target
            ? Turn.Look((target.Position - from) with { Y = 0 })
            : Turn.About(Rand.Int(0, 360));
        Take<FootBall>(from, way).InitData(info, penetrateAddNum);
        PlayShot();
        return 1;
    }
}
