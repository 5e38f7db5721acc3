/*
 * Plays 600 seconds of game time for each seed, with pauses of 0.1 to 1.1 seconds between random
 * deeds. Act looks at what is open, a window, the menu or the battle, and does something that
 * fits; GoOn leads from the menu into the next run. After each pause there must be no errors and
 * no long standstill. All battles of a case share one storage, so a new one finds what the last
 * one saved.
 */
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

/// <summary>Somebody who runs, taps, looks away, dies and kills the program as it comes to him.</summary>
[Trait("Category", "Slow")]
public sealed class RestlessPlayerTests
{
    private const float Session = 600;
    private const float LongestStandstill = 5;

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 5)]
    [InlineData(3, 9)]
    [InlineData(4, 14)]
    [InlineData(5, 21)]
    [InlineData(6, 30)]
    public void NothingFailsOrStandsStillForHim(int seed, int stage)
    {
        var random = new Random(seed);
        var storage = new Storage();
        var battle = new BattleWorld(stage, storage, (ulong)seed);
        var still = 0f;
        for (var time = 0f; time < Session;)
        {
            if (random.Next(200) == 0)
            {
                // Disposed without World.Quit, like a program that is killed. Stage 0 then starts
                // no run of its own, so he meets the menu or the question whether to continue.
                battle.Dispose();
                battle = new BattleWorld(0, storage, (ulong)seed);
            }
            Act(battle, random);
            var pause = 0.1f + random.NextSingle();
            battle.Play(pause);
            time += pause;
            Assert.Empty(battle.Errors);
            // An open window counts as going on, and so does a running game whose time is not
            // stopped; && binds before ||. Otherwise the pauses add up: at 0.9 seconds each, the
            // sixth makes 5.4 and fails.
            still = UIMgr.Instance.IsHaveDlgOrTip() || GameManager.Instance.IsPlaying && GameTime.Scale > 0 ? 0 : still + pause;
            Assert.True(still < LongestStandstill, $"nothing goes on after {time} s; {UIMgr.Instance.ReturnWindowsShowInfo()}");
        }
        battle.Dispose();
    }

    /// <summary>From wherever his taps have led him in the menu, into the next run.</summary>
    private static void GoOn(BattleWorld battle)
    {
        // Topped up so that the runs of a long session do not end for lack of stamina.
        if (PowMgr.Instance.curPow < 10)
            Samples.SampleAccount.Give((Tovik.Server.Stamina.Id, 30));
        // His taps may have left another page open, so the menu is opened anew when the start
        // button is out of sight.
        if (!battle.Sees("start"))
        {
            PlayerDataMgr.Instance.SelectChapter(PlayerDataMgr.Instance.curChapterId);
            Samples.SampleMenu.Open();
        }
        battle.Tap("start");
    }

    private static void Act(BattleWorld battle, Random random)
    {
        // Windows come first, because they can lie over the menu as well as over the battle.
        if (UIMgr.Instance.IsHaveDlgOrTip())
        {
            battle.Stand();
            var buttons = battle.World.Scene.Components().OfType<Button>().Where(b => b.usable).ToList();
            // A window without a usable button fails the test here, since indexing an empty list
            // throws.
            battle.Tap(buttons[random.Next(buttons.Count)].Node);
            return;
        }
        if (MainWindow.IsShown)
        {
            battle.Stand();
            GoOn(battle);
            return;
        }
        var hero = BattleWorld.Hero;
        // Of 100 draws 60 walk, 8 tap anywhere, 12 raise the level, 1 turns away, 1 wounds and 18
        // protect. The protection lets runs last longer.
        switch (random.Next(100))
        {
            case < 60:
                var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                battle.Walk(new(sin, cos));
                break;
            case < 68:
                battle.World.Input.Press(new(random.Next(-540, 540), random.Next(-960, 960)));
                break;
            case < 80:
                // One level. From whoever rises faster than anybody can, the server takes less than he reports.
                hero.AddExperienceValue(hero.nextLevelUpExperienceValue);
                break;
            case < 81:
                battle.World.Focus(false);
                break;
            case < 82:
                hero.CutHp(random.Next(3000), null, false);
                break;
            default:
                hero.StartInvincible(3);
                break;
        }
    }
}
