/*
 * Checks how attack, health, speed and damage reduction are worked out from base values and
 * bonuses, by setting fields on one stats object and calling its getters.
 */
namespace Tovik.Tests.Game.Battle;

public sealed class HeroStatTests
{
    private readonly PlayerStruct stats = new() { attackPower = 100, totalHp = 1000, curHp = 1000, normalSpeed = 30 };

    [Fact]
    public void BonusesOfOneKindAddUpBeforeTheyMultiply()
    {
        (stats.powerUp_LevelUp, stats.powerUp_KillEnemy) = (0.5f, 0.2f);
        // The shares are summed before they multiply: 100 * (1 + 0.5 + 0.2 + 0.1) = 180, where one
        // after the other they would give 198.
        Assert.Equal(180, stats.GetAttackPower(Enums.EnemyType.Normal, 0.1f));
        (stats.hpUp_Tovik, stats.hpUp_ReviveTime, stats.hpUp_DailyHalfHp) = (0.1f, 0.15f, 0.5f);
        // The halving is a factor of its own: 1000 * (1 + 0.1 + 0.15) * 0.5 = 625.
        Assert.Equal(625, stats.GetTotalHp());
        (stats.speedUp_Prop, stats.speedUp_Tovik, stats.speedUp_Seckill, stats.speedDown_AloneSlown) = (10, 0.1f, 0.1f, 0.5f);
        // The flat 10 joins the base before the shares, and the slowing multiplies the result: (30
        // + 10) * 1.2 * 0.5 = 24.
        Assert.Equal(24, stats.GetMoveSpeed(), 3);
    }

    /// <summary>
    /// A boss counts for the 0.2 as a special enemy does, so at 199 health he takes 100 * (1 + 0.2
    /// + 0.3) = 150. Exactly 200 of 1000 is not yet low enough for the 0.3.
    /// </summary>
    [Theory]
    [InlineData(Enums.EnemyType.Normal, 1000, 100)]
    [InlineData(Enums.EnemyType.Special, 1000, 120)]
    [InlineData(Enums.EnemyType.Boss, 199, 150)]
    [InlineData(Enums.EnemyType.Normal, 200, 100)]
    public void SomeBonusesDependOnTheEnemyAndTheWounds(Enums.EnemyType enemy, float hp, int attack)
    {
        (stats.powerUp_SomeEnemyPowerUpPercent, stats.powerUp_HpLowerThanTweenty, stats.curHp) = (0.2f, 0.3f, hp);
        Assert.Equal(attack, stats.GetAttackPower(enemy));
    }

    /// <summary>
    /// The lasting 0.1 is joined by 0.5 at full health or by 0.2 at 499 of 1000; at 700 neither
    /// applies.
    /// </summary>
    [Theory]
    [InlineData(1000, 0.6f)]
    [InlineData(700, 0.1f)]
    [InlineData(499, 0.3f)]
    public void ReductionDependsOnTheWounds(float hp, float reduction)
    {
        (stats.reduction_Tovik, stats.reduction_HpFull, stats.reduction_HpLower, stats.curHp) = (0.1f, 0.5f, 0.2f, hp);
        Assert.Equal(reduction, stats.GetReductionFloat(), 3);
    }
}
