/*
 * Spreads the bottles of a volley evenly over a full circle. StartVolley fixes the first direction
 * and resets the counter, and each Shoot throws one bottle and moves on by one step.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Throws burning bottles all around, one after another.</summary>
public sealed class BurnBottleLauncher : VolleyLauncher
{
    private const int SpreadRune = 11017;

    private bool isSpread;
    private float angle;
    private int thrown;

    protected override void ReadPerks() => isSpread = Player.Instance.RuneEntry_CheckSkill(SpreadRune);

    protected override void Begin() => StartVolley();

    protected override void StartVolley()
    {
        base.StartVolley();
        // The hero's direction is read once for a volley, so his turning between two throws
        // doesn't upset the even gaps.
        var ahead = Player.Instance.Node.Forward;
        (angle, thrown) = (Turn.Angle(Vector3.UnitZ, ahead), 0);
    }

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        // With four bottles the turns are 0, 90, 180 and 270 degrees, added to the starting angle.
        var way = Turn.About(360f / info.num * thrown++ + angle);
        Take<BurnBottle>(Node.Position, Quaternion.Identity).InitData(info, Vector3.Transform(Vector3.UnitZ, way), isSpread);
        PlayShot();
        return 1;
    }
}
