/*
 * Feeds stick and commands into a running battle and checks which button, if any, they reach.
 * Input is set on the world, and Play then runs the frames that handle it. The cases are a
 * repeated Confirm, a pause opened anew and a hero who dies with the stick held.
 */
using System.Numerics;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

/// <summary>Keys that were meant for a dialog, or for the hero, don't press the buttons of the run.</summary>
public sealed class RunKeyTests
{
    [Fact]
    public void A_card_that_is_confirmed_twice_starts_no_video_and_no_pause()
    {
        using var battle = new BattleWorld(5);
        battle.Play(1);
        battle.GetPast();
        (PlayerDataMgr.Instance.insideVedioLayerId, GameInsideData.Instance.TovikGradeUpTimes) = (3, 3);
        BattleWorld.Hero.LevelUpPlayerInfo(1);
        // The stick is held while the cards come up, as by a player who is still walking, and
        // released before the first Confirm.
        battle.World.Input.Stick = Vector2.UnitX;
        battle.Play(1.5f);
        battle.World.Input.Stick = Vector2.Zero;
        // The second press follows after only 0.15 seconds. It must neither reach a button of the
        // run nor start a video or a pause behind the closing cards.
        for (var press = 0; press < 2; press++)
        {
            battle.World.Input.Command = Command.Confirm;
            battle.Play(0.15f);
        }
        battle.Play(0.5f);
        Assert.Equal((false, false, 1), (UIMgr.Instance.IsHaveDlgOrTip(), SDKControl.Instance.isPlayAd, GameTime.Scale));
        Assert.Null(battle.World.Keys.Highlighted);
    }

    [Fact]
    public void Every_pause_begins_on_its_Continue()
    {
        using var battle = new BattleWorld(1);
        battle.Play(1);
        Press(Command.Back);
        battle.World.Input.Stick = -Vector2.UnitX;
        battle.Play(0.1f);
        battle.World.Input.Stick = Vector2.Zero;
        Assert.Equal("homeBtnGo", battle.World.Keys.Highlighted?.Name);
        // The first Back closes the pause with the home button still highlighted, the second opens
        // it again. The highlight must not be carried over.
        Press(Command.Back);
        Press(Command.Back);
        Assert.Equal((true, "continueBtnGo"), (UIMgr.Instance.IsShowByDlg(UIDlgId.Pause), battle.World.Keys.Highlighted?.Name));

        void Press(Command command)
        {
            battle.World.Input.Command = command;
            battle.Play(1);
        }
    }

    [Fact]
    public void The_stick_of_a_fallen_hero_lights_nothing()
    {
        using var battle = new BattleWorld(1);
        battle.World.Input.Stick = Vector2.UnitX;
        battle.Play(1);
        // Without dodging the blow is certain to land. The stick stays held through the death, so
        // any highlight afterwards would come from it.
        BattleWorld.Hero.m_Struct.dodge = 0;
        BattleWorld.Hero.CutHp(100_000, null, false);
        battle.Play(0.3f);
        Assert.True(BattleWorld.Hero.IsDie);
        Assert.Null(battle.World.Keys.Highlighted);
    }
}
