/*
 * Shoots one cross along the hero's facing, or, when IsRed holds, info.num crosses spread evenly
 * over a circle. StartVolley stores the facing for the ring, while a single cross reads it anew at
 * each shot. Both ways pass through Throw, which hands the bullet the trail flag that ReadPerks
 * keeps.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Throws crosses where the hero looks; in its last form a whole ring of them at once.</summary>
public sealed class CrossLauncher : VolleyLauncher
{
    private const float FirstScale = 0.5f;
    private const float GrowTime = 1.5f;

    private bool isFireTrail;
    private Vector3 spawnerDir;

    protected override bool IsRested => RestTime > info.cd;

    protected override void ReadPerks() => isFireTrail = Player.Instance.m_WeaponStruct.isCrossTrail;

    protected override void Begin() => StartVolley();

    protected override void StartVolley()
    {
        base.StartVolley();
        spawnerDir = Player.Instance.Node.Forward;
    }

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        PlayShot();
        if (!IsRed)
        {
            Throw(Player.Instance.Node.Forward, 0);
            return 1;
        }
        for (var i = 0; i < info.num; i++)
        {
            // With info.num at 4 the crosses leave at 0, 90, 180 and 270 degrees from spawnerDir.
            var cross = Throw(spawnerDir, 360f * i / info.num);
            cross.Scale = new(FirstScale);
            cross.Motion().ScaleTo(info.size, GrowTime);
        }
        return info.num;
    }

    private Node Throw(Vector3 direction, float degrees)
    {
        var cross = Take<Bullet_Cross>(Node.Position, Turn.About(degrees) * Turn.Look(direction));
        cross.InitData(info, isFireTrail);
        return cross.Node;
    }
}
