/*
 * Plays whole runs in a BattleWorld, from owned gear through fights, falls, restarts and resumed
 * games. Begin makes a world and starts a run in the gear, while Continue builds a second world on
 * the same Storage and resumes the run. Gear given by Outfit.Own counts from the next run on, so
 * it is set before the run starts; Outfit.Wear acts on the hero already in the field. Fall brings
 * him down and lets time pass for a revive, and the test then checks whether he got up.
 */
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

/// <summary>Perks in real runs: from the player's gear into the fight, and through a restart.</summary>
public sealed class PerkRunTests
{
    private const int Deadly = 1_000_000;
    private const int BestGuardian = 35;

    /// <summary>Revives under a holy shield, after which he rests and has more HP.</summary>
    private const int HolyVest = 1040314;

    /// <summary>
    /// Looked up at each use, so after a restart or in a second world it gives the hero of that
    /// moment.
    /// </summary>
    private static Player Hero => Player.Instance;
    private static PlayerStruct Stats => Hero.m_Struct;

    [Fact]
    public void Gear_gets_him_up_under_a_shield()
    {
        using var battle = Begin(null, HolyVest);
        // Taken before the fall, because the revive changes both for a while.
        var (hp, attack) = (Stats.GetTotalHp(), Stats.GetAttackPower());
        Fall(battle);
        Assert.Equal((false, hp, (int)MathF.Round(attack * 1.2f)), (Hero.IsDie, (int)Stats.curHp, Stats.GetAttackPower()));
        battle.Play(2.1f);
        // This hit breaks the shield. The one 0.9 seconds later must still do nothing, while after
        // 1.1 seconds he can fall for good.
        Hero.CutHp(Deadly, null, false);
        battle.Play(0.9f);
        Hero.CutHp(Deadly, null, false);
        // The maximum grows by 4 percent, but his current HP stay at the old full value.
        Assert.Equal((hp, (int)MathF.Round(hp * 1.04f), attack), ((int)Stats.curHp, Stats.GetTotalHp(), Stats.GetAttackPower()));
        battle.Play(0.2f);
        Fall(battle);
        Assert.True(Hero.IsDie);
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void A_level_heals_him_and_makes_him_stronger_for_five_seconds_after_the_cards()
    {
        using var battle = Begin(null);
        Outfit.Wear(6004, 6045);
        // Keeps hits away from his HP, which the check of the heal needs unchanged.
        Hero.StartInvincible(100);
        Stats.curHp = 1;
        Hero.AddExperienceValue(Hero.nextLevelUpExperienceValue);
        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions));
        Assert.Equal(1 + Stats.GetTotalHp() * 0.1f, Stats.curHp, 1f);
        // Stops further experience, so that no second level opens new cards during the wait.
        Stats.exp_skin = -1;
        // Longer than the five seconds, yet the bonus must still be there afterwards: its time
        // does not run while the cards are open.
        battle.Play(6);
        battle.GetPast();
        battle.Play(3);
        Assert.Equal(0.5f, Stats.powerUp_LevelUp);
        // Makes 5.5 seconds since the cards.
        battle.Play(2.5f);
        Assert.Equal(0, Stats.powerUp_LevelUp);
    }

    [Theory]
    [InlineData(6005, 0.5f)]
    [InlineData(6061, 1)]
    public void Gear_revives_first_and_once_and_then_the_pet(int gear, float share)
    {
        using var battle = Begin(null);
        Outfit.Pet(7, 100, gear);
        Fall(battle);
        // The gear's revive is counted and the pet's is not yet. The second fall uses the pet's,
        // and the third finds neither.
        Assert.Equal((share, 1, 0), (Hero.GetHpPercent(), Record().eqReviveNum, Record().petSkillReviveNum));
        battle.Play(2.1f);
        Fall(battle);
        Assert.Equal((0.5f, 1, 1), (Hero.GetHpPercent(), Record().eqReviveNum, Record().petSkillReviveNum));
        battle.Play(2.1f);
        Fall(battle);
        Assert.True(Hero.IsDie);
    }

    [Fact]
    public void A_resumed_hero_has_no_more_than_all_HP_and_no_revive_back()
    {
        var storage = new Storage();
        using (var battle = Begin(storage, HolyVest))
        {
            Fall(battle);
            // No touch spends his new shield while nothing can hurt him.
            Hero.CutHp(1, null, false);
            Assert.False(Stats.curHp > Stats.totalHp);
            battle.Play(2.1f);
            Hero.CutHp(1, null, false);
            Hero.RecoveryHp(1, false);
            // totalHp is the bare value without the bonus, so HP above it are right here, after
            // the shield has broken and the maximum has grown.
            Assert.True(Stats.curHp > Stats.totalHp);
            // Neither a hit nor a card may change his HP meanwhile.
            Hero.StartInvincible(30);
            Stats.exp_skin = -1;
            battle.PlayTo(25);
        }
        using var again = Continue(storage, HolyVest);
        // If his HP came back with the bonus but the maximum without it, this would be about 1.04.
        Assert.Equal(1, Hero.GetHpPercent());
        Fall(again);
        Assert.True(Hero.IsDie);
    }

    /// <summary>The Spirit Robe, the Prizefighter's Glove and the Blue-Eyed Charm.</summary>
    [Fact]
    public void What_his_gear_has_built_up_goes_on_with_him()
    {
        int[] gear = [1040414, 1030214, 1020214];
        var storage = new Storage();
        (int Shield, float Power, float Hardened, float CoolDown) bare, built;
        using (var battle = Begin(storage, gear))
        {
            // Measured before anything is built up, to compare the cool-down with.
            bare = Built();
            (Stats.dodge, Stats.seckill, Stats.exp_skin) = (0, 0, -1);
            for (var hits = 0; hits < 4; hits++)
                Hero.CutHp(1, null, false);
            Hero.RecoveryHp(1, false);
            // Tells the perks of an instant kill directly, as the chance for a real one was set to
            // zero.
            foreach (var perk in Hero.perks)
                perk.OnInstantKill();
            Hero.StartInvincible(30);
            // What an instant kill gives for a while is over.
            battle.Play(6);
            built = Built();
            // All four must have changed, or the comparison after resuming could pass with nothing
            // carried over.
            Assert.True(built.Shield > 0 && built.Power > 0 && built.Hardened > 0 && built.CoolDown < bare.CoolDown);
            battle.World.Quit();
        }
        using var again = Continue(storage, gear);
        Assert.Equal(built, Built());

        static (int, float, float, float) Built() => (Stats.hpShieldNum, Stats.powerUp_HpShieldUp, Stats.reduction_TowBeHurt,
            MathF.Round(WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.Rocket, 1).cd, 3));
    }

    /// <summary>The Rope Belt and the Leather Gloves count to two hundred, again and again.</summary>
    [Fact]
    public void His_holy_shield_and_the_kills_towards_the_next_one_go_on_with_him()
    {
        int[] gear = [1050114, 1030114];
        var storage = new Storage();
        using (var battle = Begin(storage, gear))
        {
            // The kill number 200 gives a shield and 0.015 speed, and 199 more count towards the
            // next. One kill after resuming makes 400, which shows that the count was kept.
            for (var kills = 0; kills < 399; kills++)
                Hero.AddEnemyKillNum();
            battle.World.Quit();
        }
        using var again = Continue(storage, gear);
        Assert.Equal((true, 3, 0.015f), (Hero.Looks.holyShield.IsShown, Stats.speedUp_ShieldKeep, Stats.speedUp_KillTwoHandredEnemy));
        // The resumed shield takes this hit whole, so his HP stay full.
        Hero.CutHp(Deadly, null, false);
        Assert.Equal((1, false), (Hero.GetHpPercent(), Hero.Looks.holyShield.IsShown));
        Hero.AddEnemyKillNum();
        Assert.Equal((true, 0.03f), (Hero.Looks.holyShield.IsShown, Stats.speedUp_KillTwoHandredEnemy));
    }

    [Fact]
    public void A_record_of_an_older_version_still_counts()
    {
        PlayerStruct stats = new() { Lasting = [0.1f, 0, 0, 0, 0.2f, 0, 2, 1, 1] };
        // Nine values go in and seventeen come out: the eight that the short record lacks are read
        // as zero.
        Assert.Equal([0.1f, 0, 0, 0, 0.2f, 0, 2, 1, 1, .. new float[8]], stats.Lasting);
    }

    [Fact]
    public void With_more_HP_by_the_privilege_he_enters_a_box_stage_unhurt()
    {
        using var battle = new BattleWorld();
        // Set before InitData starts the run, which is why the test does not use Begin.
        BoxStageDataMgr.Instance.priRecord.isOpen = true;
        GameInsideData.Instance.ClearScene();
        GameInsideData.Instance.InitData(1, Enums.StageType.BoxStage);
        Assert.Equal(((int)MathF.Round(Stats.totalHp * 1.2f), 1f), (Stats.GetTotalHp(), Hero.GetHpPercent()));
    }

    [Fact]
    public void The_day_counts_only_in_its_challenge_and_a_pet_only_while_it_fights()
    {
        using var battle = new BattleWorld();
        PlayerDataMgr.Instance.buffEntryList = [9004, 8002];
        Assert.Contains(9004, Loadout.Owned(Enums.StageType.DailyChallenge).Entries);
        Assert.Equal(PlayerDataMgr.Instance.GetHeroEntryList(), Loadout.Owned(Enums.StageType.Normal).Entries);
        Outfit.OwnPet(BestGuardian);
        Assert.Equal([BestGuardian], Loadout.Owned(Enums.StageType.Normal).PetSkills);
        // The pet is still in petDic; without a fighting id its skills do not count.
        PetDataMgr.Instance.curFightId = 0;
        Assert.Empty(Loadout.Owned(Enums.StageType.Normal).PetSkills);
    }

    [Fact]
    public void Another_hero_learns_only_the_spells_that_the_witch_knows()
    {
        using var battle = new BattleWorld();
        PlayerDataMgr.Instance.LoadingHeroData(new(new() { [401] = new(401, 1, 1, "1", "40101", 40101), [402] = new(402, 1, 100, "1", "40201", 40201) }, [], 401, 0));
        Assert.Equal([7021], Loadout.Owned(Enums.StageType.Normal).Entries.Where(id => id is > 7020 and < 7030));
    }

    [Fact]
    public void A_stage_can_be_played_with_all_gear_at_once_and_the_next_run_has_nothing_of_it()
    {
        using var battle = Begin(null);
        // Range takes a start and a count, so this is 6001 to 6108.
        Outfit.Wear([.. Enumerable.Range(6001, 108), 14001]);
        battle.PlayTo(45);
        // Restarts without gear in the same world, so anything left on the hero or his looks would
        // show below.
        Restart(battle);
        Assert.Equal((30, 0), (Stats.GetMoveSpeed(), Hero.farDamageDownPercent));
        Assert.False(Hero.Node.Find<PerkLooks>()!.mindField.Node.On);
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void The_range_shows_every_perk_and_its_hero_always_gets_up()
    {
        using var battle = new BattleWorld(scene: "ShootingRange");
        battle.Play(1);
        var rack = battle.World.Scene.Components().OfType<PerkRack>().Single();
        battle.Tap(rack.perkText.Node);
        Assert.Equal(33, Stats.GetMoveSpeed());
        for (var i = 0; i < 300; i++)
            rack.Btn_OnPerkClick(-1);
        rack.Btn_OnDangerClick();
        Assert.True(Hero.IsDie);
        battle.Play(1);
        Assert.False(Hero.IsDie);
        Assert.Empty(battle.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_pause_draws_the_spell_anew_only_with_the_perk(bool withPerk)
    {
        using var battle = Begin(null);
        Outfit.Wear(withPerk ? [7021, 7022, 7023] : [7021, 7022]);
        Weapons.Arsenal.Own((int)Enums.WeaponType.MagicalSpell, 6);
        var launcher = Hero.Node.Find<MagicalSpellLauncher>()!;
        // Holds the different spells seen. A new draw can bring the same one again, so there are
        // ten pauses; without the perk the set must keep its single entry.
        var cast = new HashSet<int> { launcher.curLevel };
        for (var i = 0; i < 10; i++)
        {
            UIMgr.Instance.ShowDlg(UIDlgId.Pause);
            battle.Play(0.5f);
            battle.World.Scene.Find("Screens")!.Find<PauseDlg>()!.Btn_OnContinueClick();
            Assert.Equal(TovikOptionsMgr.Instance.SpellRow(), launcher.curLevel);
            cast.Add(launcher.curLevel);
            battle.Play(0.4f);
        }
        Assert.Equal(withPerk, cast.Count > 1);
    }

    private static BattleWorld Begin(Storage? storage, params int[] gear)
    {
        var battle = new BattleWorld(3, storage);
        // The gear can only be given once the world exists, so a fresh run is started for it to
        // count.
        Restart(battle, gear);
        return battle;
    }

    private static BattleWorld Continue(Storage storage, params int[] gear)
    {
        var battle = new BattleWorld(0, storage);
        // The gear is put on again before the run is resumed.
        Outfit.Own(gear);
        battle.Play(1);
        battle.Through("continue");
        battle.Play(0.3f);
        return battle;
    }

    private static void Restart(BattleWorld battle, params int[] gear)
    {
        Outfit.Own(gear);
        GameInsideData.Instance.ClearScene();
        GameInsideData.Instance.InitData(3, Enums.StageType.Normal);
        battle.Play(0.5f);
    }

    private static void Fall(BattleWorld battle)
    {
        // Without this he could dodge the hit and the test would depend on luck.
        Stats.dodge = 0;
        Hero.CutHp(Deadly, null, false);
        Assert.True(Hero.IsDie);
        // Time enough for a revive to take effect. Whether he is up again is left to the caller.
        battle.Play(0.6f);
    }

    private static GameInsideData.PlayerInsideData Record()
    {
        var data = new GameInsideData.PlayerInsideData();
        Hero.RecordInsideData(data);
        return data;
    }
}
