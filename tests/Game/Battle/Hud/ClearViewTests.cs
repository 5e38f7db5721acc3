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
        game.Live(0.3f, () => shot.Position = Under(buttons));
        Assert.InRange(Alpha(), 0.2f, 0.5f);
        game.Live(0.3f, () => shot.Position = BattleWorld.Hero.Node.Position + new Vector3(0, 0, 10));
        Assert.Equal(1, Alpha());

        float Alpha() => buttons.Get<Tovik.Runtime.Widgets.Group>()!.alpha;
    }

    /// <summary>The place on the ground that a widget hides.</summary>
    private static Vector3 Under(Node widget)
    {
        var camera = World.Current.Drawn.Camera!;
        var ray = camera.Ray(widget.Area!.Middle / World.Current.Display.Canvas + new Vector2(0.5f));
        return camera.Node.Position - ray * (camera.Node.Position.Y / ray.Y);
    }
}
