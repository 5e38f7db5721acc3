/*
 * Fires volleys of sickles around the angle the hero faces when the volley starts. StartVolley
 * fixes dirAngle and zeroes thrown; Shoot then throws the whole fan in one call, or a single
 * sickle per call when IsRed. Throw raises thrown, which both picks the next angle and ends the
 * fan's loop.
 */
namespace Tovik.Game;

/// <summary>Throws a fan of sickles; in its last form one after another, in a full turn.</summary>
public sealed class SickleLauncher : VolleyLauncher
{
    private static readonly int[] Fan = [0, 180, -90, 90, -45, 45, -135, 135];

    /// <summary>With a perk one of these follows every so many sickles.</summary>
    public Template bigBullet = null!;

    private float grown;
    private int forBigOne;
    private float dirAngle;
    private int thrown;
    private int sickleNum;

    protected override void Reset()
    {
        base.Reset();
        sickleNum = 0;
    }

    protected override void ReadPerks() =>
        (grown, forBigOne) = (1 + Player.Instance.perks.Share(Perks.SickleGrows), Player.Instance.perks.Value(Perks.BigSickle));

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
            // Gives 0, 45, 90 and so on up to 315 degrees, where the index is capped.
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
        Take<Sickle>(Node.Position, Turn.About(dirAngle + degrees)).InitData(info, grown);
        Player.Instance.Entry_DeathPossession();
        // Zero turns the big ones off. With 3, each third sickle brings one, counted across
        // volleys until Reset; its factor is 1, so its damage does not grow.
        if (forBigOne == 0 || ++sickleNum < forBigOne)
            return;
        sickleNum = 0;
        Take<Sickle>(bigBullet, Node.Position, Player.Instance.Node.Rotation).InitData(info, 1);
    }
}
