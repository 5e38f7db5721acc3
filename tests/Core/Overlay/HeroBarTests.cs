/*
 * Checks the bar over the hero and the arrows that point to boxes. The constructor builds a hero
 * and gives him a bar, the tests push new values through the overlay, and Bar looks up the visible
 * bar afresh each time.
 */
using System.Numerics;

namespace Tovik.Tests.Core.Overlay;

public sealed class HeroBarTests : OverlayWorld
{
    private readonly Node hero;

    public HeroBarTests()
    {
        hero = Put(default);
        hero.Add<Body>();
        hero.Add<Circle>();
        hero.Add<Player>();
        UI.CreatePlayerHP(Player.Instance.Node);
    }

    [Fact]
    public void The_bar_keeps_to_the_hero_while_he_and_the_camera_move()
    {
        // Moves in the last step of the frame, as the battle's camera does.
        Camera.Add<Drifting>();
        for (var i = 0; i < 20; i++)
        {
            hero.Position += new Vector3(0.3f, 0, -0.2f);
            Live(0.02f);
            // Drifting moves the camera late in the frame, so the two are equal only if the bar is
            // placed after that. Placed earlier, it would be one camera step behind.
            Assert.Equal(UI.WorldToScreen(hero), Bar.Node.Area!.Offset);
        }
    }

    [Fact]
    public void It_fills_while_the_game_stands_still()
    {
        GameTime.Scale = 0;
        UI.UpdatePlayerHp(0.4f);
        Live(0.3f);
        // The fill runs on real time, since the game's time scale is zero here.
        Assert.Equal(0.4f, Bar.fillImage.fill, 0.001);
    }

    [Fact]
    public void It_follows_hits_that_come_in_every_frame()
    {
        var left = 1f;
        RoutineHost.Instance.Run(Hits());
        Live(0.8f);
        // After 0.8 seconds of 0.02 frames the value has dropped to about 0.2. The bar may trail
        // it by up to ten hits, but a fill that began anew with each hit and got nowhere would
        // still be near 1.
        Assert.InRange(Bar.fillImage.fill, left, left + 0.2f);
        Assert.InRange(Bar.fillImage_Shield.fill, left, left + 0.2f);

        IEnumerator<Wait> Hits()
        {
            for (; ; left -= 0.02f)
            {
                UI.UpdatePlayerHp(left);
                UI.UpdatePlayerHpShield(left);
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void The_shield_shows_while_there_is_one()
    {
        Assert.False(Bar.fillImage_Shield.Node.On);
        UI.UpdatePlayerHpShield(0.5f);
        Assert.True(Bar.fillImage_Shield.Node.On);
        UI.UpdatePlayerHpShield(0);
        Assert.False(Bar.fillImage_Shield.Node.On);
    }

    [Fact]
    public void The_end_of_a_run_takes_the_bar_and_the_arrows_away()
    {
        var arrow = UI.CreateBoxHint(new(400, 0), new(0, 90, 0));
        UI.RemoveBox(arrow);
        // Removing the same arrow a second time must do no harm: the next arrow still shows, and
        // it is the only one.
        UI.RemoveBox(arrow);
        UI.CreateBoxHint(new(400, 0), new(0, 90, 0));
        Assert.Single(Seen<UIBoxHint>());
        UI.ClearBox();
        // Values that arrive after ClearBox must neither throw nor bring the bar back.
        UI.UpdatePlayerHp(0.1f);
        UI.UpdatePlayerHpShield(0.1f);
        Live(0.1f);
        Assert.Empty(Seen<UIBoxHint>());
        Assert.Empty(Seen<PlayerHP>());
    }

    /// <summary>
    /// Throws when no bar is visible, so it can't be used after ClearBox.
    /// </summary>
    private static PlayerHP Bar => Seen<PlayerHP>()[0];

    private sealed class Drifting : Component
    {
        protected override void OnLateFrame() => Node.Position += new Vector3(0.1f, 0, 0.2f);
    }
}
