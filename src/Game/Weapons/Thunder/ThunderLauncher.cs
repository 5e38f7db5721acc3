using System.Numerics;

namespace Tovik.Game;

/// <summary>Calls lightning down on enemies in the picture and around it.</summary>
public sealed class ThunderLauncher : VolleyLauncher
{
    private const int MoreStrikesRune = 11023;
    private const int WiderRune = 11024;

    /// <summary>How far beyond the edges of the screen it still sees somebody, as a share of the screen.</summary>
    private const float Beyond = 0.5f;

    private int thunderNum;
    private float damageDistancePre = 1;

    protected override int VolleySize => info.num + thunderNum;

    protected override void ReadPerks()
    {
        thunderNum = Player.Instance.perks.Value(MoreStrikesRune);
        damageDistancePre = Player.Instance.RuneEntry_CheckSkill(WiderRune) ? 2 : 1;
    }

    protected override void Begin() => StartVolley();

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        if (EnemySpawnerMgr.Instance.GetScreenEnemy(Beyond) is not { Count: > 0 } seen)
            return 0;
        Take<ThunderBullet>(Rand.Pick(seen).Position, Quaternion.Identity).InitData(info, damageDistancePre);
        PlayShot();
        return 1;
    }
}
