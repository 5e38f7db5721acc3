namespace Tovik.Game;

/// <summary>Looses fans of arrows where it points itself; it turns with the hero.</summary>
public sealed class BowLauncher : VolleyLauncher
{
    /// <summary>Degrees from one arrow of a fan to the next.</summary>
    public float shootAngle = 15;

    private bool isThroughAll;

    /// <summary>A volley is so many fans.</summary>
    protected override int VolleySize => (IsRed ? 2 : 1) + Player.Instance.m_WeaponStruct.bow_ShootNumAdd;

    protected override void ReadPerks() => isThroughAll = Player.Instance.m_WeaponStruct.isBowThrough;

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        for (var i = 0; i < info.num; i++)
            Take<BowArrow>(Node.Position, Turn.About(shootAngle * (i - info.num / 2f)) * Node.Rotation).InitData(info, isThroughAll);
        PlayShot();
        return 1;
    }
}
