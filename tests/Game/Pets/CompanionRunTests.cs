/*
 * Checks the pet inside whole runs: that it appears, shows its skills at work, raises the hero's
 * health and reacts to his fall. Each test gives the server's record a fighting pet through the
 * has argument, so the battle starts with it. It then plays some seconds and reads the pet, the
 * skill icons of the play window and the hero's values.
 */
using Tovik.Tests.Game.Battle;
using Bag = Tovik.Server.Pets;

namespace Tovik.Tests.Game.Pets;

/// <summary>The pet in the runs of a player who has one.</summary>
public sealed class CompanionRunTests
{
    private const int FirstAid = 1;
    private const int HealingHerbs = 6;
    private const int FinestStoutHeart = 15;
    private const int FinestFox = 20115;

    [Fact]
    public void The_pet_that_fights_comes_into_the_run_and_leaves_with_it()
    {
        using var battle = new BattleWorld(13, has: turn => turn.Of<Bag>().owned[0].fights = true);
        battle.Play(2);
        var pet = PetBehaviour.Instance!;
        Assert.Equal(20102, pet.Info!.petId);
        Assert.True(pet.Node.Active);
        var from = pet.Node.Position;
        battle.Walk(new(0, 1));
        battle.Play(1.5f);
        // The hero walks along Z, so the pet must have followed him by more than 5 units in 1.5 s.
        Assert.True(pet.Node.Position.Z > from.Z + 5);
        Assert.Equal("Walk", pet.Node.Find<PetSkinMode>()!.Anim.Current);

        BattleWorld.Run.ClearScene();
        Assert.False(pet.Node.Active);
    }

    [Fact]
    public void A_skill_that_works_lets_its_icon_glow_and_light_rise_from_the_pet()
    {
        using var battle = new BattleWorld(13, has: turn =>
        {
            var pet = turn.Of<Bag>().owned[0];
            (pet.fights, pet.skills) = (true, [FirstAid, HealingHerbs]);
        });
        // Unhurt, he needs no first aid.
        BattleWorld.Hero.StartInvincible(60);
        battle.Play(2);
        var icons = PlayWindow.Instance!.petSkillList;
        var pet = PetBehaviour.Instance!;
        Assert.Equal([true, true, false], icons.Take(3).Select(icon => icon.Node.On));
        Assert.DoesNotContain(pet.Node.Children, child => child.Name == "PetSkillLight" && child.On);

        BattleWorld.Run.OnSkillReleaseClickAction.Raise(2);
        battle.Play(3);
        // The second release comes 3 s after the first and starts the glow anew: it is still there
        // 4.8 s later, which is 7.8 s after the first, and gone at 5.2 s. The first icon stays
        // dark because first aid had nothing to do.
        BattleWorld.Run.OnSkillReleaseClickAction.Raise(2);
        Assert.Contains(pet.Node.Children, child => child.Name == "PetSkillLight" && child.On);
        battle.Play(4.8f);
        Assert.Equal([false, true], icons.Take(2).Select(icon => icon.effectKeepGo.On));
        battle.Play(0.4f);
        Assert.False(icons[1].effectKeepGo.On);

        // The 4.6 s left are shown rounded up, as 5. The pause comes before the single frame, so
        // this also shows that the icon is drawn while the game stands still.
        BattleWorld.Hero.StartTimer("PetSkillRecovery", 4.6f, () => { });
        GameManager.Instance.PauseGame();
        battle.Play(GameWorld.Frame);
        Assert.Equal("5", icons[0].fillText.ToString());
        Assert.Equal(0.54f, icons[0].fillImage.fill, 0.005f);
    }

    /// <summary>
    /// Whether the skill works is drawn for each run, so twenty seeds are tried and at least 17
    /// must be blessed. In each run the icon and the light must agree with the health.
    /// </summary>
    [Fact]
    public void A_finest_pet_with_a_stout_heart_gives_a_tenth_more_hp_in_nearly_every_run_and_says_so()
    {
        var blessed = 0;
        for (var seed = 1ul; seed <= 20; seed++)
        {
            using var battle = new BattleWorld(13, seed: seed, has: turn =>
            {
                var pet = turn.Of<Bag>().owned[0];
                (pet.fights, pet.petId, pet.skills) = (true, FinestFox, [FinestStoutHeart]);
            });
            var hero = BattleWorld.Hero.m_Struct;
            // The health is read with the bonus first, then the bonus is cleared and the rest is
            // the base. A base of 1000 would have to give 1100 or exactly 1000; anything between
            // fails.
            var hp = hero.GetTotalHp();
            hero.hpUp_PetSkill = 0;
            var isBlessed = hp == MathF.Round(1.1f * hero.GetTotalHp());
            Assert.True(isBlessed || hp == hero.GetTotalHp());
            battle.Play(1);
            Assert.Equal(isBlessed, PlayWindow.Instance!.petSkillList[0].effectKeepGo.On);
            Assert.Equal(isBlessed, PetBehaviour.Instance!.Node.Children.Any(child => child.Name == "PetSkillLight" && child.On));
            blessed += isBlessed ? 1 : 0;
        }
        Assert.InRange(blessed, 17, 20);
    }

    /// <summary>
    /// The record says that the pet had drawn nothing. Since this skill works in nearly every run,
    /// a new draw on parsing would most likely show up in one of the three seeds, as a bonus or as
    /// a glowing icon.
    /// </summary>
    [Fact]
    public void When_a_run_goes_on_its_icon_shows_what_the_pet_had_drawn_and_not_what_it_draws_then()
    {
        for (var seed = 1ul; seed <= 3; seed++)
        {
            using var battle = new BattleWorld(13, seed: seed, has: turn =>
            {
                var pet = turn.Of<Bag>().owned[0];
                (pet.fights, pet.petId, pet.skills) = (true, FinestFox, [FinestStoutHeart]);
            });
            var record = new GameInsideData.PlayerInsideData();
            BattleWorld.Hero.m_Struct.hpUp_PetSkill = 0;
            // The bonus must be cleared before recording, because the record is what the hero is
            // restored from.
            BattleWorld.Hero.RecordInsideData(record);
            BattleWorld.Hero.ParseInsideData(record);
            Assert.Equal((0f, false), (BattleWorld.Hero.m_Struct.hpUp_PetSkill, PlayWindow.Instance!.petSkillList[0].effectKeepGo.On));
        }
    }

    [Fact]
    public void It_hangs_its_head_while_the_hero_lies_there()
    {
        using var battle = new BattleWorld(13, has: turn => turn.Of<Bag>().owned[0].fights = true);
        battle.Play(2);
        var moves = PetBehaviour.Instance!.Node.Find<PetSkinMode>()!.Anim;
        // The damage is far more than he has, so that he falls at once.
        BattleWorld.Hero.CutHp(1_000_000, null, false);
        battle.Play(0.2f);
        Assert.Equal("Mourn", moves.Current);
        BattleWorld.Hero.Revive(1);
        battle.Play(0.2f);
        Assert.Equal("Greet", moves.Current);
    }
}
