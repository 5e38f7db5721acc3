using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// Flings boomerangs at the nearest enemy; in its last form pairs of blades that spiral away. With runes the hero catches
/// boomerangs and throws them again, and a beam joins the blades of a pair.
/// </summary>
public sealed class BoomerangLauncher : VolleyLauncher
{
    private const int CatchRune = 11009;
    private const int BeamRune = 11010;
    private const float BeamHurt = 0.5f;

    /// <summary>The beam between two blades.</summary>
    public Template monthLinePrefab = null!;

    private bool isResetCD;
    private bool isCresteLightLine;

    /// <summary>As many as a volley has keep coming back to him. The others fly on as without the rune.</summary>
    private bool ComesBack => isResetCD && ShotsInFlight.Instance.Count<BoomerangBullet>(static shot => shot.ComesBack) < info.num;

    protected override void ReadPerks()
    {
        isResetCD = Player.Instance.RuneEntry_CheckSkill(CatchRune);
        isCresteLightLine = Player.Instance.RuneEntry_CheckSkill(BeamRune);
    }

    protected override void Begin() => StartVolley();

    protected override void OnEnable() => Player.Instance.OnBoomerangBulletReturn += CreateNewBullet;

    protected override void OnDisable() => Player.Instance.OnBoomerangBulletReturn -= CreateNewBullet;

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        PlayShot();
        if (!IsRed)
        {
            Take<BoomerangBullet>(Node.Position, Quaternion.Identity).InitData(info, ComesBack);
            return 1;
        }
        var (left, right) = (Blade(-90), Blade(90));
        if (isCresteLightLine)
            PoolManager.Instance.GetObject(monthLinePrefab).Get<MothLightLine>()!.InitData(info, BeamHurt, left, right);
        return 1;
    }

    /// <summary>The hero caught one, and it flies again.</summary>
    private void CreateNewBullet()
    {
        if (isResetCD && !IsRed)
            Shoot();
    }

    private Node Blade(float degrees)
    {
        var blade = Take<BoomerangBullet_Red>(Node.Position, Turn.About(degrees));
        blade.InitData(info);
        return blade.Node;
    }
}
