/*
 * Gives the hero a pet by kind and value through the inherited helpers, then lets time pass,
 * wounds him or rolls chances, and compares health, stats and counters with what that kind must
 * yield. The value changes its meaning with the kind: a factor for healing, a chance in percent,
 * or seconds of guarding. The constructor subscribes a list to the release event, and since xUnit
 * builds a new instance per test case, that list begins empty.
 */
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Battle;

public sealed class PetSkillTests : PerkTest
{
    private readonly List<int> announced = [];

    public PetSkillTests() => GameInsideData.Instance.OnSkillReleaseClickAction += announced.Add;

    [Theory]
    [InlineData(1, "PetSkillRecovery", 1)]
    [InlineData(2, "PetSkillRecoveryTwo", 5)]
    public void The_pet_tends_only_a_hero_below_half(int kind, string countdown, int heals)
    {
        Pet(kind, 3);
        // Leaves 500 of 1000, which is exactly half and not below it, so after 104 seconds nothing
        // is healed.
        Hit(500);
        Live(104);
        Assert.Equal((500, 6), (Hp, MathF.Round(Hero.GetCDTime(countdown))));
        Hit(400);
        Live(300, () => announced.Count > 0);
        // The second kind heals in five portions, so it needs this time to add 5 * 3 * PetLevel.
        Live(8);
        Assert.Equal((kind, 100 + heals * 3 * Outfit.PetLevel), (Assert.Single(announced), Hp));
    }

    [Theory]
    [InlineData(3, 100, 1050, 100)]
    [InlineData(4, 100, 1000, 105)]
    [InlineData(3, 0, 1000, 100)]
    public void A_better_blessing_comes_more_often(int kind, int chance, int hp, int attack)
    {
        Pet(kind, chance);
        Assert.Equal((hp, attack), (Stats.GetTotalHp(), Stats.GetAttackPower()));
    }

    [Theory]
    [InlineData(5, 100, 0, 0)]
    [InlineData(6, 0, 1000, 0)]
    [InlineData(11, 0, 0, 1000)]
    public void Gems_count_in_thousandths_and_the_other_chances_in_hundredths(int kind, int gems, int coins, int picks)
    {
        Pet(kind, 100);
        // At 100 the gem chance is 100 in 1000, so 1000 rolls may give 70 to 130. For the other
        // kinds the range shrinks to exactly 0.
        Assert.InRange(Times(Hero.CheckOrangeExpDrop), gems * 0.7, gems * 1.3);
        Assert.Equal((coins, picks), (Times(Hero.CheckOneGoldDrop), Times(Hero.CheckSelectSkillAgain)));

        static int Times(Func<bool> roll) => Enumerable.Range(0, 1000).Count(_ => roll());
    }

    [Fact]
    public void Under_the_flower_enemies_fall_at_the_first_hit()
    {
        Pet(8, 100, 6016);
        Live(60.1f);
        var (first, second) = (Proving.Dummy(0, 20), Proving.Dummy(0, -20));
        Strike(first);
        Assert.Equal((Enemy.EnemyState.Die, true, 1), (first.m_State, Hero.Looks.forgetMe.IsShown, CoolDown()));
        Live(15);
        Strike(second);
        Assert.Equal((100, false), (Proving.Loss(second), Hero.Looks.forgetMe.IsShown));
    }

    [Fact]
    public void The_guard_lasts_for_its_seconds()
    {
        Pet(10, 5);
        Live(60.1f);
        Hit(100);
        Live(5);
        Hit(100);
        // Two full hits would leave 800.
        Assert.Equal(802, Hp);
    }
}
