using System.Numerics;

namespace Tovik.Game;

/// <summary>Keeps a swarm of little bombs around the hero, and makes up for those that have left.</summary>
public sealed class BoomBoomLauncher : VolleyLauncher
{
    private const int Nearest = 3;
    private const int Farthest = 10;

    private int callBoomAddNum;

    protected override int VolleySize => info.num + callBoomAddNum;

    protected override void ReadPerks() => callBoomAddNum = Player.Instance.m_WeaponStruct.boomBoom_callNum;

    protected override void OnStep() => Tick(Clock.Step);

    /// <summary>All at once, and in the last form one after another.</summary>
    protected override int Shoot()
    {
        var count = IsRed ? 1 : VolleySize;
        for (var i = 0; i < count && Player.Instance.m_WeaponStruct.boomBoom_aliveBoomNum < VolleySize; i++)
        {
            var aside = Vector3.Transform(new(0, 0, Rand.Int(Nearest, Farthest)), Turn.About(Rand.Float(0, 360)));
            Take<RollingBomb>(Node.Position + aside, Node.Rotation).InitData(info, 1, false);
            Player.Instance.m_WeaponStruct.boomBoom_aliveBoomNum++;
        }
        PlayShot();
        return count;
    }
}
