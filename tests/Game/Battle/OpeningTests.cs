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
        using var battle = new BattleWorld(stage, seed: (ulong)stage + seed, isGrown: true);
        const float Owed = 30;
        battle.Until(() => BattleWorld.Hero.IsDie || BattleWorld.Waves.timer >= Owed, 120, () => battle.GetPast());
        Assert.False(BattleWorld.Hero.IsDie, $"fell at {BattleWorld.Waves.timer:0} s");
    });

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [Trait("Category", "Slow")]
    public void Who_moves_at_all_sees_the_first_boss(ulong seed)
    {
        using var battle = new BattleWorld(seed: seed);
        battle.Until(() => BattleWorld.Hero.IsDie || BattleWorld.Waves.isBossTime, 400, () =>
        {
            battle.GetPast();
            // He strolls in circles and dodges nobody.
            var (x, z) = MathF.SinCos(BattleWorld.Waves.timer * 0.25f * seed);
            battle.World.Input.Stick = new Vector2(x, z);
        });
        Assert.False(BattleWorld.Hero.IsDie, $"fell at {BattleWorld.Waves.timer:0} s");
    }
}
