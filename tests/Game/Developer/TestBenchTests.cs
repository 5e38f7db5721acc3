/*
 * Runs the TestBench scene and judges its buttons mainly by the lines they write to the log. The
 * constructor subscribes to that log, and xUnit makes a new instance for each case, so no lines
 * carry over from one to another. Dispose ends the scene after each case.
 */
using System.Numerics;
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Developer;

public sealed class TestBenchTests : IDisposable
{
    private readonly BattleWorld game = new(scene: "TestBench");
    private readonly List<string> log = [];

    public TestBenchTests() => game.World.Log.Line += (_, text) => log.Add(text);

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_platforms_answers_are_logged_without_the_accounts_name()
    {
        foreach (var button in new[] { "Login", "Switch", "Bind", "Delete", "Event", "Level", "Vibrate", "Review", "Share", "Device" })
            game.Tap(button);
        game.Play(0.1f);

        Assert.All(["登陆成功", "绑定成功", "删除失败", "Share tmp:0,", "Get Device UUID:"], start => Assert.Contains(log, line => line.StartsWith(start)));
        // The value stored under the account key must not appear in any line, whichever button
        // wrote it.
        Assert.DoesNotContain(log, line => line.Contains(game.World.Storage.Secret(DesktopAccounts.Key)!));
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("btn", "目标id..")]
    [InlineData("DDD", "1随机获取的id:")]
    public void A_wheel_stops_on_the_field_that_was_drawn(string button, string drawn)
    {
        // The wheel is the first child of the button's parent.
        var wheel = game.World.Scene.Find(button)!.Parent!.Children[0];
        for (var spin = 0; spin < 3; spin++)
        {
            game.Tap(button);
            game.Play(14);

            // The last matching line belongs to this spin; what follows the prefix is the field's
            // number.
            var field = int.Parse(log.FindLast(line => line.StartsWith(drawn))![drawn.Length..]);
            // Fields are 30 degrees apart, so field 4 means a roll of 120. The absolute value is
            // needed because a quaternion and its negative are the same rotation.
            Assert.Equal(1, MathF.Abs(Quaternion.Dot(Turn.Roll(30 * field), wheel.LocalRotation)), 3);
        }
    }

    [Fact]
    public void The_preview_wears_the_chosen_skin_and_keeps_it_for_one_that_it_lacks()
    {
        game.Tap("skin2");
        ChangeSkinMgr.Instance.ChangeSkinId(7);

        // Skin 7 has no picture here, so the one chosen by the button stays.
        Assert.Equal(Pictures.Find("figures/Skin_40103"), game.World.Scene.Components().OfType<ChangeMaterial>().Single().mesh.picture);
    }

    [Theory]
    [InlineData("first run.png", true)]
    [InlineData("../out.png", false)]
    [InlineData("/tmp/out.png", false)]
    [InlineData(@"..\out.png", false)]
    [InlineData("account.secret", false)]
    public void A_screenshot_takes_plain_names_only(string name, bool isTaken)
    {
        game.World.Scene.Components().OfType<Screenshot>().Single().CaptureScreen(name);

        Assert.Equal(isTaken, game.World.Photos.Wanted.Count == 1);
        // The refusal also writes an error, which has to be declared as expected.
        if (!isTaken)
            game.Expect("no name for a screenshot");
    }
}
