using System.Numerics;

namespace Tovik.Game;

/// <summary>Lets the tombstones that were called fall on enemies, one after another.</summary>
internal sealed class Tombstones : Perk
{
    private const float deathTombstoneInterival = 0.125f;
    private const int tomnstonePower = 100;
    private const int Queue = 1;
    private const int LevelsAStep = 10;

    private int curQueueTomstoneNum;
    private float tomstoneCd;

    /// <summary>So many more with every call.</summary>
    public int Extra { get; set; }

    /// <summary>Shares of more power: once, and for every ten levels of the hero.</summary>
    public float PowerUp { get; set; }
    public float PowerByLevels { get; set; }

    /// <summary>The chance that a kill of the abyss staff calls one, and how many its closing pit calls.</summary>
    public int StaffKillChance { get; set; }
    public int AfterPit { get; set; }

    public void CreateDeathTombstone(int num)
    {
        if (num > 0)
            curQueueTomstoneNum += num + Extra;
    }

    public override void OnStaffKill() => CreateDeathTombstone(Rolls(StaffKillChance) ? 1 : 0);

    public override void OnStaffHide() => CreateDeathTombstone(AfterPit);

    public override void OnFrame(float delta)
    {
        if (curQueueTomstoneNum == 0 || (tomstoneCd += delta) < deathTombstoneInterival)
            return;
        tomstoneCd -= deathTombstoneInterival;
        curQueueTomstoneNum--;
        var at = Hero.GetEnyoneEnemy(Queue)?.Position ??
            Hero.Node.Position + Vector3.Transform(new(0, 0, Hero.m_AttackQueues[Queue].m_attackRadius), Turn.About(Rand.Float(0, 360)));
        PerkLooks.Play(Looks.tombstone, at with { Y = 1 }).Get<DeathTombstone>()!.InitData(CalculateTomnstonePower());
    }

    private int CalculateTomnstonePower() => (int)MathF.Round(
        (1 + PowerUp + PowerByLevels * (Hero.curLevel / LevelsAStep)) * tomnstonePower * TovikOptionsMgr.Instance.GetAddValue(Enums.AttributeType.AddPower));
}
