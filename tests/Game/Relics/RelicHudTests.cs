/*
 * Plays real runs with relics and checks what the player sees and hears: the skill buttons, energy
 * text, shield, looping sounds and the layout of the play window. Tests start a run with Begin,
 * tap buttons and let the battle play on. Several begin a second run in the same world to show
 * that nothing of the first remains.
 */
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Relics;

/// <summary>Relics in a real run, pressed by touch.</summary>
public sealed class RelicHudTests : IDisposable
{
    private const int Sun = 81101, Crossbow = 81102, Bat = 81103, Roar = 81104;

    private readonly BattleWorld battle = new(26);

    private static UIRelicsSkillGroup Group => PlayWindow.Instance!.rsGroup.Get<UIRelicsSkillGroup>()!;
    private static List<UIRelicsSkillShowItem> Buttons => Group.Node.FindAll<UIRelicsSkillShowItem>().FindAll(button => button.Node.Active);

    public void Dispose()
    {
        // An error logged anywhere during the battle fails the test, even when its own assertions
        // hold.
        Assert.Empty(battle.Errors);
        battle.Dispose();
    }

    [Fact]
    public void A_button_shows_what_its_skill_does_and_the_next_run_begins_afresh()
    {
        Begin(1, 30, Sun, Crossbow, Roar);
        var (sun, crossbow) = (Buttons[0], Buttons[1]);
        // 40 energy is too little for the Sun, so it is dimmed, but enough for the crossbow.
        Assert.Equal(("40/148", true, false), (Group.blueText.ToString(), sun.dimGo.On, crossbow.dimGo.On));
        battle.Tap(sun.Node);
        battle.Tap(crossbow.Node);
        // The tap on the dimmed Sun did nothing; the crossbow took the 40.
        Assert.Equal(("0/148", false, true), (Group.blueText.ToString(), sun.activeGo.On, crossbow.activeGo.On));
        // 59 and 15 a minute.
        battle.PlayTo(10.4f);
        // 74 a minute for 10.4 seconds is 12.8, shown as 12. The skill itself is over by now, and
        // its cooldown runs.
        Assert.Equal(("12/148", false, true, "13"), (Group.blueText.ToString(), crossbow.activeGo.On, crossbow.cdMaskGo.Node.On, crossbow.timeText.ToString()));

        Begin(1, 30, Roar, Crossbow);
        // The buttons do not follow the order in which the relics were given, and the crossbow's
        // cooldown from the last run is gone.
        Assert.Equal([(Crossbow, false), (Roar, false)], Buttons.Select(button => (button.m_RelicsId, button.cdMaskGo.Node.On)));
        Begin(1, 30);
        Assert.False(Group.Node.On);
    }

    [Fact]
    public void Orb_and_buckler_are_there_from_the_start_and_gone_when_taken_off()
    {
        // The current cooldown as a share of the unmodified one, so 1 means that no relic speeds
        // the weapon up.
        static float Factor() => WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.Thunder, 1).cd / WeaponSkillManager.Instance.GetWeaponInfo(Enums.WeaponType.Thunder, 1)!.cd;
        Begin(5, 1, RelicId.ArcaneOrb, RelicId.Buckler);
        Assert.Equal(0.8, Factor(), 0.001);
        Assert.True(BattleWorld.Hero.farShield!.On);
        Begin(5, 1);
        Assert.Equal((1, false), (Factor(), BattleWorld.Hero.farShield!.On));
    }

    [Theory]
    [InlineData(Crossbow, "time")]
    [InlineData(Crossbow, "result")]
    [InlineData(Bat, "fall")]
    public void No_loop_outlasts_its_skill_the_hero_or_the_run(int relic, string end)
    {
        Begin(1, 1, relic);
        // A loop left playing on any channel would go on sounding, so it does not matter which one
        // it is.
        bool Hums() => SoundSys.Instance!.Node.Components.OfType<Channel>().Any(channel => channel is { loop: true, Playing: true });
        battle.Tap(Buttons[0].Node);
        Assert.True(Hums());
        // The skill runs out, the run is decided, or a hit far beyond his health fells the hero.
        if (end == "time")
            battle.PlayTo(4.5f);
        else if (end == "result")
            BattleWorld.Waves.ResultClick(true);
        else
            BattleWorld.Hero.CutHp(1_000_000, null, false);
        battle.Play(0.1f);
        Assert.False(Hums());
    }

    [Fact]
    public void Relics_items_and_the_pets_row_cover_neither_each_other_nor_the_hero()
    {
        PlayerDataMgr.Instance.insideVedioLayerId = 3;
        Begin(1, 30, Sun, Crossbow, Roar);
        var hud = PlayWindow.Instance!;
        // The item area and the pet row are switched on by hand so that the three areas are laid
        // out at the same time.
        hud.insidePropGo.On = true;
        foreach (var slot in hud.petSkillList)
            slot.Node.On = true;
        battle.Play(0.1f);
        // The areas are listed from the bottom up. Each must begin above the top of the one
        // before, which then becomes the new floor.
        var floor = float.MinValue;
        foreach (var area in (Area[])[hud.rsGroup.Area!, hud.insidePropGo.Area!, hud.petSkillList[0].Node.Area!])
        {
            Assert.True(area.Place.Y + area.Low.Y > floor);
            floor = area.Place.Y + area.High.Y;
        }
        // The hero has to stand at least 100 above the highest of them.
        Assert.True(floor < UIDynamicEffectMgr.Instance.WorldToScreen(BattleWorld.Hero.Node).Y - 100);
    }

    /// <summary>
    /// Clears the old run and its window, then sets the relics, since the new run takes up what is
    /// worn when InitData is called.
    /// </summary>
    private void Begin(int level, int altar, params int[] relics)
    {
        BattleWorld.Run.ClearScene();
        UIMgr.Instance.ChangeWindow(UIWindowID.None);
        RelicRun.Own(level, relics, altar, 26);
        BattleWorld.Run.InitData(1, Enums.StageType.Normal);
        battle.Play(0.2f);
    }
}
