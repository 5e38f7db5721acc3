using System.Numerics;

namespace Tovik.Game;

/// <summary>Swings the club into the quarters around the hero, each followed by its opposite.</summary>
public sealed class ClubLauncher : VolleyLauncher
{
    /// <summary>From the hero to the near corner of a swing.</summary>
    public Vector3 localStepVec3;

    private float dizzyDamageUp = 1;
    private int quadrantIndex = 1;

    protected override void ReadPerks() => dizzyDamageUp = Player.Instance.m_WeaponStruct.club_dizzyDamageMu_all;

    protected override void Begin() => StartVolley();

    protected override void StartVolley()
    {
        base.StartVolley();
        quadrantIndex = 1;
    }

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        var side = Club.Side(quadrantIndex);
        var step = new Vector3(localStepVec3.X * side.X, 0, localStepVec3.Z * side.Z);
        Take<Club>(Node.Position + step, Quaternion.Identity).InitData(info, quadrantIndex, step * info.size, dizzyDamageUp);
        PlayShot();
        quadrantIndex = quadrantIndex switch { 1 => 3, 2 => 4, 3 => 2, _ => 1 };
        return 1;
    }
}
