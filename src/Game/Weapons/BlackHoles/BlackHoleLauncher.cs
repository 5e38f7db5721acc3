using System.Numerics;

namespace Tovik.Game;

/// <summary>Opens black holes under enemies at some distance; in its last form right beside the hero.</summary>
public sealed class BlackHoleLauncher : VolleyLauncher
{
    private const int FasterRune = 11003;
    private const int HarderRune = 11004;
    private const float FirstScale = 0.5f;
    private const float GrowTime = 0.5f;

    /// <summary>Least and greatest distance from the hero.</summary>
    public Vector2 spawnerVec = new(40, 60);

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId;

    private float addSpeedPercent = 1;
    private int hurtMul = 1;

    protected override void ReadPerks()
    {
        addSpeedPercent = Player.Instance.RuneEntry_CheckSkill(FasterRune) ? 2 : 1;
        hurtMul = Player.Instance.RuneEntry_CheckSkill(HarderRune) ? 2 : 1;
    }

    protected override void Begin() => StartVolley();

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        var hole = Take<BlackHole>(IsRed ? Node.Position : Place(), Turn.About(180) * Player.Instance.Node.Rotation);
        hole.InitData(info, addSpeedPercent, hurtMul);
        hole.Node.Scale = new(FirstScale);
        hole.Node.Motion().ScaleTo(info.size, GrowTime);
        PlayShot();
        return 1;
    }

    private Vector3 Place() => Player.Instance.GetDistanceEnemy(spawnerVec, attackQueueId) is { } target
        ? target.Position with { Y = Node.Position.Y }
        : Node.Position + Vector3.Transform(new(0, 0, Rand.Float(spawnerVec.X, spawnerVec.Y)), Turn.About(Rand.Int(-180, 180)));
}
