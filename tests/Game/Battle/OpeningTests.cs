/*
 * Plays many seeded battles with simple movement to check that openings are survivable. The first
 * test leaves the hero standing on thirty stages, the second walks him in circles until a boss
 * comes.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle;

/// <summary>No stage begins with a massacre.</summary>
public sealed class OpeningTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    [Trait("Category", "Slow")]
    public void Who_stands_still_has_time_to_look_around(ulong seed) => Assert.All(Enumerable.Range(1, 30), stage =>
    {
        // The seed differs by stage, and the second case adds 100, so no battle is repeated.
        using var battle = new BattleWorld(stage, seed: (ulong)stage + seed, isGrown: true);
        const float Owed = 30;
        battle.Until(() => BattleWorld.Hero.IsDie || BattleWorld.Waves.timer >= Owed, 120, () => battle.GetPast());
        Assert.False(BattleWorld.Hero.IsDie, $"fell at {BattleWorld.Waves.timer:0} s");
    });

    /// <summary>He strolls in circles and dodges nobody, so bad luck may bring him down now and then.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [Trait("Category", "Slow")]
    public void Who_moves_at_all_sees_the_first_boss(ulong pace)
    {
        var falls = new List<string>();
        for (var life = 0ul; life < 10; life++)
        {
            // Seeds run from 10 to 19 for pace 1, 20 to 29 for pace 2 and so on, without overlap.
            using var battle = new BattleWorld(seed: 10 * pace + life);
            battle.Until(() => BattleWorld.Hero.IsDie || BattleWorld.Waves.isBossTime, 400, () =>
            {
                battle.GetPast();
                // The stick stays at full length and only turns: a circle takes about 25 seconds
                // at pace 1 and 6 at pace 4.
                var (x, z) = MathF.SinCos(BattleWorld.Waves.timer * 0.25f * pace);
                battle.World.Input.Stick = new Vector2(x, z);
            });
            if (BattleWorld.Hero.IsDie)
                falls.Add($"{BattleWorld.Waves.timer:0} s");
        }
        Assert.True(falls.Count <= 2, $"fell at {string.Join(", ", falls)}");
    }
}
