namespace Tovik.Game;

/// <summary>Fires bursts at the nearest target. The gun that every hero starts with is one of these too.</summary>
public sealed class GunLauncher : VolleyLauncher
{
    private const int Fifth = 5;

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId;

    public Node m_firePos = null!;

    /// <summary>What each fifth bullet deals, with a perk; else 0.</summary>
    private int fifthPower;
    private int totalShootNum = 1;

    protected override void Reset()
    {
        base.Reset();
        totalShootNum = 1;
    }

    protected override void ReadPerks() => fifthPower = Player.Instance.m_WeaponStruct.gunFifthPower;

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        if (Player.Instance.GetCloseInEnemy(attackQueueId) is not { } target)
            return 0;
        var from = m_firePos.Position;
        var bullet = Take<Bullet>(from, Turn.Look(target.Position with { Y = from.Y } - from));
        var isFifth = totalShootNum % Fifth == 0;
        if (isFifth)
            bullet.Node.Scale *= 2;
        bullet.InitData(info, isFifth ? fifthPower : 1);
        PlayShot();
        if (fifthPower > 0)
            totalShootNum++;
        return 1;
    }
}
