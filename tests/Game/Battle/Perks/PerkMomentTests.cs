/*
 * Checks perks that act at a given moment or by chance. Fixed effects are compared exactly or as a
 * ratio between two enemies, while chances are repeated often enough for the share of successes to
 * settle within a tolerance.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle;

/// <summary>Perks that wait for a level, an arena, an attacker or luck.</summary>
public sealed class PerkMomentTests : PerkTest
{
    /// <summary>
    /// With 400 tries, the share for a chance of one half strays by about 0.025, so the tolerance
    /// of 0.08 is some three times that.
    /// </summary>
    private const int Tries = 400;

    [Fact]
    public void An_arena_heals_him()
    {
        Wear(6097);
        Stats.curHp = 500;
        Hero.Entry_EnterBossFire();
        Assert.Equal(800, Hp);
    }

    [Fact]
    public void Whoever_hits_him_creeps_for_a_second()
    {
        Wear(6047);
        var (attacker, other) = (Foes.Arena.Spawn("Zombie", 0, 70, 1000), Foes.Arena.Spawn("Zombie", 0, -70, 1000));
        Live(1);
        Hero.CutHp(1, attacker, false);
        Assert.Equal(0.2f, Share(0.9f), 0.05f);
        // Together with the 0.9 seconds just measured, this passes the end of the slow second.
        Live(0.2f);
        Assert.Equal(1, Share(0.9f), 0.2f);

        float Share(float seconds)
        {
            var (from, otherFrom) = (attacker.Node.Position, other.Node.Position);
            Live(seconds);
            return Vector3.Distance(from, attacker.Node.Position) / Vector3.Distance(otherFrom, other.Node.Position);
        }
    }

    [Fact]
    public void Two_kills_in_a_hundred_heal_a_hundredth()
    {
        Wear(6050);
        Stats.curHp = 100;
        for (var kill = 0; kill < 2000; kill++)
            Hero.AddEnemyKillNum();
        // Forty heals of 10 HP are expected from 2000 kills, which makes 500. The range allows 25
        // to 55 heals.
        Assert.InRange(Hp, 350, 650);
        Assert.Equal(0, Hp % 10);
    }

    [Theory]
    [InlineData(6063, 0.3f, 1)]
    [InlineData(8006, 0.5f, 500)]
    public void Luck_saves_him_again_and_again(int perk, float chance, float left)
    {
        Wear(perk);
        var saved = 0;
        for (var i = 0; i < Tries; i++)
        {
            Stats.curHp = 1;
            // The perk is asked first and the deadly hit follows only a yes, which must then hold
            // for that hit.
            foreach (var luck in Hero.perks)
                if (luck.Saves() || luck.Revives())
                {
                    saved++;
                    Hit(Deadly);
                    Assert.Equal((false, left), (Hero.IsDie, Hp));
                }
        }
        Assert.Equal(chance, (float)saved / Tries, 0.08f);
    }
}
