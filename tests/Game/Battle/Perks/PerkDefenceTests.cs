/*
 * Sends hits at a dressed hero and checks what absorbs, answers or survives them. Hit names no
 * attacker, so the test about hitting back calls CutHp itself. HP start at 1000 after Wear, which
 * lets the expected numbers be read as plain subtraction. Many checks come in pairs, one while an
 * effect lasts and one after Live has run past its end.
 */
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Battle;

/// <summary>What a hit meets, and in which order.</summary>
public sealed class PerkDefenceTests : PerkTest
{
    [Fact]
    public void A_hit_on_the_holy_shield_breaks_the_mind_field_and_sets_off_nothing_else()
    {
        Wear(6007, 6027, 6029, 6049, 6071);
        Live(30.1f);
        var (near, far) = (Proving.Dummy(0, 12), Proving.Dummy(0, 20));
        Hero.EatChicken(0);
        // Both must be up before the hit, or the checks after it would prove nothing.
        Assert.True(Hero.Looks.mindField.IsShown && Hero.Looks.holyShield.IsShown);
        Hit(100);
        // The shield takes all 100. The burst of the mind field reaches the dummy at 12 but not
        // the one at 20.
        Assert.Equal((1000, 100, 0), (Hp, Proving.Loss(near), Proving.Loss(far)));
        Assert.Equal(30 * 1.15f, Stats.GetMoveSpeed(), 0.01f);
        Live(0.5f);
        Assert.False(Hero.Looks.mindField.Node.On || Hero.Looks.holyShield.Node.On);
        // The ice blast is still waiting, so a hit that the shield takes does not set it off.
        Assert.True(Hero.Looks.iceReady.Node.On);
    }

    [Fact]
    public void Only_what_the_HP_shield_lets_through_opens_the_mind_field()
    {
        Wear(6025, 6098, 6099);
        Hero.RecoveryHpReal(500, false);
        Assert.Equal((130, 0.7f), (Stats.GetAttackPower(), MathF.Round(CoolDown(), 2)));
        Hit(350);
        // The HP shield takes 200 of the 350, and 150 get through. That is too little for the mind
        // field; the next 50 make it 200 and open it.
        Assert.Equal((850, 100, 1, false), (Hp, Stats.GetAttackPower(), CoolDown(), Hero.Looks.mindField.IsShown));
        Hit(50);
        Assert.True(Hero.Looks.mindField.IsShown);
    }

    [Fact]
    public void An_open_mind_field_bursts_and_heals()
    {
        Wear(6025, 6028, 6030);
        var enemy = Proving.Dummy(0, 12);
        Hit(200);
        Live(10.2f);
        Assert.Equal((830, 100), (Hp, Proving.Loss(enemy)));
    }

    [Fact]
    public void The_ice_blast_hurts_everybody_once_a_minute_also_from_a_deadly_hit()
    {
        Wear(6071, 6072);
        var enemy = Proving.Dummy(0, 70);
        Hit(1);
        Hit(1);
        // The second hit adds nothing: one blast of 2000, and the next only after a minute.
        Assert.Equal((2000, 120), (Proving.Loss(enemy), Stats.GetAttackPower()));
        Live(60.1f);
        Assert.Equal((100, true), (Stats.GetAttackPower(), Hero.Looks.iceReady.IsShown));
        Hit(Deadly);
        Assert.Equal((true, 4000), (Hero.IsDie, Proving.Loss(enemy)));
    }

    [Fact]
    public void The_talent_is_spent_before_the_spirit_and_each_only_as_often_as_he_has_it()
    {
        Wear(6089, 6090, 106);
        var enemy = Proving.Dummy(0, 20);
        Hit(Deadly);
        Assert.Equal((1, false), (Hp, Hero.Looks.spirit.IsShown));
        Live(2.1f);
        for (var charge = 0; charge < 2; charge++)
        {
            Hit(Deadly);
            // A second deadly hit right after the first must neither hurt him nor use up another
            // charge.
            Hit(Deadly);
            Strike(enemy);
            Assert.Equal((21, 200, 0.5f), (Hp, Stats.GetAttackPower(), MathF.Round(CoolDown(), 2)));
            Assert.NotEmpty(Proving.Field("GreenSpark"));
            Live(5.1f);
            Strike(enemy);
            // HP are 21 in both rounds, so a rescue does not add to what he had. Power and
            // cool-down fall back after five seconds.
            Assert.Equal((21, 100, 1), (Hp, Stats.GetAttackPower(), CoolDown()));
        }
        Hit(Deadly);
        Assert.True(Hero.IsDie);
    }

    [Fact]
    public void Whoever_hits_him_is_hit_back_and_only_the_strong_rouse_him()
    {
        Wear(6054, 6014);
        var (plain, elite) = (Proving.Dummy(0, 20), Proving.Dummy(20, 0, "Elite_Goblin"));
        Hero.CutHp(1, plain, false);
        // The plain one loses 300 for its hit, but his attack stays at 100; only the elite raises
        // it to 120.
        Assert.Equal((300, 100), (Proving.Loss(plain), Stats.GetAttackPower()));
        Hero.CutHp(1, elite, false);
        Live(0.1f);
        Assert.Equal((120, true, true), (Stats.GetAttackPower(), Hero.Looks.hands.IsShown, Hero.Looks.dust.IsShown));
        Live(5);
        Assert.Equal((100, 30, false), (Stats.GetAttackPower(), Stats.GetMoveSpeed(), Hero.Looks.hands.IsShown));
    }

    [Fact]
    public void The_fifth_shot_makes_him_invincible_and_hits_harden_him_up_to_a_limit()
    {
        Wear(6060, 6053);
        for (var i = 0; i < 7; i++)
            Hit(1, isFar: true);
        // Five shots cost a point each, and the sixth and seventh cost nothing.
        Assert.Equal(995, Hp);
        Live(3.1f);
        for (var i = 0; i < 60; i++)
            Hit(1);
        Hit(100);
        // Sixty hits of one point bring 995 down to 935. The hit of 100 then costs only 80, so the
        // hardening ends at a fifth.
        Assert.Equal(855, Hp);
    }

    [Theory]
    [InlineData(6057, 300)]
    [InlineData(6070, 500)]
    public void Low_HP_heal_up_to_the_mark_and_no_further(int perk, int mark)
    {
        Wear(perk, 6058);
        Hit(720);
        // Stops as soon as he has 300 HP, from 280 after the hit. With perk 6057 he still has 300
        // at the end, so there the cool-down returns with time and not with HP.
        Live(10, () => Hp >= 300);
        Assert.Equal(0.8f, CoolDown(), 0.001f);
        Live(50);
        Assert.Equal((mark, 1), (Hp, CoolDown()));
    }

    [Fact]
    public void He_heals_by_the_clock_and_by_standing_but_not_in_a_dialog()
    {
        Wear(6011, 6020);
        Hit(500);
        Hero.StartRecoveryHpByIdle();
        Live(4.2f);
        Hero.EndRecoveryHpByIdle();
        Live(2.2f);
        GameManager.Instance.PauseGame();
        Live(10);
        // The 40 HP come from the 6.4 seconds before the pause; the ten seconds in it add nothing.
        Assert.Equal(540, Hp);
    }

    [Fact]
    public void Nothing_heals_the_dead()
    {
        Wear(8005);
        var enemy = Proving.Dummy(0, 20);
        Hit(500);
        Strike(enemy, 2000);
        Assert.Equal(510, Hp);
        Hit(510);
        // The same strike gave him 10 HP while he lived.
        Strike(enemy, 2000);
        Assert.Equal(0, Hp);
    }
}
