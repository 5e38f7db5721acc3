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
    private int missing;

    protected override int VolleySize => missing;

    protected override bool IsRested => base.IsRested && Missing > 0;

    /// <summary>Who catches boomerangs keeps them flying: a volley only brings them up to what the level promises.</summary>
    private int Missing => info.num - (isResetCD && !IsRed ? ShotsInFlight.Instance.Count<BoomerangBullet>() : 0);

    protected override void ReadPerks()
    {
        isResetCD = Player.Instance.RuneEntry_CheckSkill(CatchRune);
        isCresteLightLine = Player.Instance.RuneEntry_CheckSkill(BeamRune);
    }

    protected override void Begin() => StartVolley();

    protected override void StartVolley()
    {
        base.StartVolley();
        missing = Missing;
    }

    protected override void OnEnable() => Player.Instance.OnBoomerangBulletReturn += CreateNewBullet;

    protected override void OnDisable() => Player.Instance.OnBoomerangBulletReturn -= CreateNewBullet;

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        PlayShot();
        if (!IsRed)
        {
            Take<BoomerangBullet>(Node.Position, Quaternion.Identity).InitData(info, isResetCD);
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
