using System.Numerics;

namespace Tovik.Game;

/// <summary>The pit of an abyss staff speeds him up.</summary>
internal sealed class StaffStride(float speed) : TimedPerk("RaycastAbyssStaffSpeedUp", 3)
{
    public override void OnStaffPit(Vector3 pos, float distance)
    {
        if (Vector3.DistanceSquared(Hero.Node.Position, pos) <= distance * distance)
            Begin();
    }

    protected override void Give(bool on) => Stats.speedUp_AbyssStaff = on ? speed : 0;
}
