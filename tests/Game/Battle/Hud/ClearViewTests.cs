/*
 * Checks that the buttons over the battlefield turn translucent while an enemy shot is beneath
 * them and opaque again once it has gone.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle.Hud;

public sealed class ClearViewTests
{
    [Fact]
    public void Buttons_over_the_field_fade_while_a_shot_is_under_them()
    {
        using var game = new BattleWorld(6);
        PlayWindow.Instance!.rsGroup.On = true;
        game.Play(0.3f);
        var buttons = PlayWindow.Instance.Node.Find<ClearView>()!.Node;
        Assert.Equal(1, Alpha());

        var shot = EnemyBulletSpawner.Instance.CreateBullet(Library.Template("BoneShot"));
        // The shot is put back in every frame, so its own flight can't carry it away. Dividing by
        // the canvas and adding a half turns a position measured from the centre into a share of
        // the screen from 0 to 1, which the camera then projects onto the ground.
        game.Live(0.3f, () => shot.Position = game.World.Drawn.Camera!.ToGround(buttons.Area!.Middle / game.World.Display.Canvas + new Vector2(0.5f)));
        Assert.InRange(Alpha(), 0.2f, 0.5f);
        game.Live(0.3f, () => shot.Position = BattleWorld.Hero.Node.Position + new Vector3(0, 0, 10));
        Assert.Equal(1, Alpha());

        float Alpha() => buttons.Get<Tovik.Runtime.Widgets.Group>()!.alpha;
    }
}
