namespace Tovik.Game;

/// <summary>Throws a fan of sickles; in its last form one after another, in a full turn.</summary>
public sealed class SickleLauncher : VolleyLauncher
{
    private const float Grown = 1.3f;
    private const int ForBigOne = 20;

    private static readonly int[] Fan = [0, 180, -90, 90, -45, 45, -135, 135];

    /// <summary>With a perk one of these follows every twentieth sickle.</summary>
    public Template bigBullet = null!;

    private bool isSickleDamageUp;
    private bool isCreateBigSickle;
    private float dirAngle;
    private int thrown;
    private int sickleNum;

    protected override void Reset()
    {
        base.Reset();
        sickleNum = 0;
    }

    protected override void ReadPerks() =>
        (isSickleDamageUp, isCreateBigSickle) = (Player.Instance.Entry_SickleDamageUp(), Player.Instance.Entry_BigDesthSickle());

    protected override void Begin() => StartVolley();

    protected override void StartVolley()
    {
        base.StartVolley();
        (dirAngle, thrown) = (Turn.Angle(System.Numerics.Vector3.UnitZ, Player.Instance.Node.Forward), 0);
    }

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        PlayShot();
        if (IsRed)
        {
            Throw(Math.Min(thrown, Fan.Length - 1) * 45);
            return 1;
        }
        while (thrown < info.num)
            Throw(Fan[Math.Min(thrown, Fan.Length - 1)]);
        return info.num;
    }

    private void Throw(float degrees)
    {
        thrown++;
        Take<Sickle>(Node.Position, Turn.About(dirAngle + degrees)).InitData(info, isSickleDamageUp ? Grown : 1);
        Player.Instance.Entry_DeathPossession();
        if (!isCreateBigSickle || ++sickleNum < ForBigOne)
            return;
        sickleNum = 0;
        Take<Sickle>(bigBullet, Node.Position, Player.Instance.Node.Rotation).InitData(info, 1);
    }
}
