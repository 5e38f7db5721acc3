/*
 * Checks motions, the chains of timed steps that a node starts with Motion(). The tests build a
 * chain, let the world tick, mostly through Pass, and compare position, scale, rotation or colour
 * with values worked out by hand. A step follows the one before it unless With or At says
 * otherwise. The handle a chain returns tells by Ended whether it is over, and can stop it.
 */
using System.Numerics;

namespace Tovik.Tests.Runtime.Motion;

public sealed class TweenTests : IDisposable
{
    private readonly World world = new();
    private readonly Node node;

    public TweenTests() => node = world.Scene.Add(new Node("Thing"));

    public void Dispose() => world.Dispose();

    [Fact]
    public void Steps_follow_each_other_by_the_clock()
    {
        var calls = new List<double>();
        var motion = node.Motion()
            .Wait(0.2f).ScaleTo(3, 0.2f).Ease(Ease.Linear)
            .Then(() => calls.Add(GameTime.Now))
            .ScaleTo(2, 0.1f)
            .AtEnd(() => calls.Add(GameTime.Now));
        Assert.Equal(0.5f, motion.Length, 4);

        node.Scale = new(2); // The start value counts when the step begins.
        Pass(0.2f);
        Assert.Equal(2, node.Scale.X, 4);
        Pass(0.1f);
        Assert.Equal(2.5f, node.Scale.X, 4);
        Pass(0.1f);
        Assert.Equal(3, node.Scale.X, 4);
        Assert.False(motion.Ended);
        Pass(0.15f);
        Assert.Equal(2, node.Scale.X, 4);
        Assert.True(motion.Ended);
        // Then fires between the two scalings at 0.4, AtEnd at the end of the chain.
        Assert.Equal([0.4, 0.5], calls.Select(c => Math.Round(c, 3)));
    }

    [Fact]
    public void A_step_may_run_beside_the_last_one_or_from_a_given_time()
    {
        var other = world.Scene.Add(new Node("Other"));
        // X runs from 0 to 1 s with Y beside it; Z of the other node starts at 0.5 and lasts until
        // 1.5. The last step waits for that one, so X goes back between 1.5 and 2.
        node.Motion().MoveXTo(10, 1).Ease(Ease.Linear)
            .With().MoveYTo(10, 0.5f).Ease(Ease.Linear)
            .At(0.5f).For(other).MoveZTo(10, 1).Ease(Ease.Linear)
            .For(node).MoveXTo(0, 0.5f);
        Pass(0.5f);
        Near(new(5, 10, 0), node.Position);
        Near(Vector3.Zero, other.Position);
        Pass(0.5f);
        Near(new(10, 10, 0), node.Position);
        Near(new(0, 0, 5), other.Position);
        Pass(1);
        Near(new(0, 10, 0), node.Position);
    }

    [Fact]
    public void Game_time_stands_while_real_time_runs()
    {
        var other = world.Scene.Add(new Node("Other"));
        var game = node.Motion().ScaleTo(0, 0.3f);
        var real = other.Motion().ScaleTo(0, 0.3f).Real();
        GameTime.Scale = 0;
        Pass(0.5f);
        Assert.Equal(1, node.Scale.X);
        Assert.Equal(0, other.Scale.X);
        Assert.False(game.Ended);
        Assert.True(real.Ended);
    }

    [Fact]
    public void A_stopped_motion_stays_where_it_is_and_a_new_one_takes_over()
    {
        var first = node.Motion().MoveXTo(10, 1).Ease(Ease.Linear).AtEnd(() => Assert.Fail("It never ended."));
        Pass(0.5f);
        node.Stop();
        Assert.True(first.Ended);
        Near(new(5, 0, 0), node.Position);
        Pass(0.1f);
        // Starts from 5, where the first was stopped, so half of its time leaves 2.5.
        var second = node.Motion().MoveXTo(0, 0.5f).Ease(Ease.Linear);
        first.Stop(); // An old handle has no power over what came after it.
        // A step added to a stopped motion does nothing: Y must stay 0.
        first.MoveYTo(100, 0.1f);
        Pass(0.25f);
        Assert.False(second.Ended);
        Near(new(2.5f, 0, 0), node.Position);
    }

    [Fact]
    public void It_ends_with_its_object_but_not_while_that_is_off()
    {
        var motion = node.Motion().MoveXTo(10, 1).Ease(Ease.Linear).Then(() => Assert.Fail("Nobody is there."));
        node.On = false;
        // The motion runs on while the node is off.
        Pass(0.5f);
        Near(new(5, 0, 0), node.Position);
        node.Destroy();
        Assert.True(motion.Ended);
        // A motion begun on a destroyed node is over from the start.
        Assert.True(node.Motion().ScaleTo(2, 1).Ended);
        Pass(1);
    }

    [Fact]
    public void Passes_repeat_or_go_forth_and_back()
    {
        var calls = 0;
        var round = node.Motion().MoveXTo(10, 0.5f).Ease(Ease.Linear).MoveYTo(10, 0.5f).Ease(Ease.Linear).Then(() => calls++).Loop(2);
        Pass(1.25f);
        // One pass takes 1 s. The second has begun at 0 again, Y included, and is halfway through
        // X.
        Near(new(5, 0, 0), node.Position);
        Pass(1);
        Near(new(10, 10, 0), node.Position);
        Assert.True(round.Ended);
        // Loop(2) means two passes in all, not two more.
        Assert.Equal(2, calls);

        node.Position = Vector3.Zero;
        var swing = node.Motion().MoveXTo(10, 0.5f).Ease(Ease.Linear).MoveYTo(10, 0.5f).Ease(Ease.Linear).Yoyo();
        Pass(1.25f);
        // A quarter of a second into the way back Y has fallen to 5 and X is still 10. At 1.75 X
        // is on its way back, at 2.25 on its way out again, both times at 5.
        Near(new(10, 5, 0), node.Position);
        Pass(0.5f);
        Near(new(5, 0, 0), node.Position);
        Pass(0.5f);
        Near(new(5, 0, 0), node.Position);
        Assert.False(swing.Ended);
    }

    [Fact]
    public void Rotation_takes_the_shortest_way_or_full_turns()
    {
        node.LocalRotation = Turn.About(350);
        node.Motion().TurnTo(20, 1).Ease(Ease.Linear);
        Pass(0.5f);
        // 30 degrees lie between 350 and 20; half of them leads to 365, which is 5.
        Near(Vector3.Transform(Vector3.UnitZ, Turn.About(5)), node.Forward);
        Pass(0.5f);
        node.Motion().TurnBy(720, 1).Ease(Ease.Linear);
        Pass(0.125f);
        // An eighth of 720 is 90, added to 20. By the shortest way it would not turn at all.
        Near(Vector3.Transform(Vector3.UnitZ, Turn.About(110)), node.Forward);
        Pass(1);
        Near(Vector3.Transform(Vector3.UnitZ, Turn.About(20)), node.Forward);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_path_goes_through_its_points_at_an_even_speed(bool smooth)
    {
        node.Motion().MoveAlong([new(0, 0, 9), new(9, 0, 9), new(9, 0, 0)], 1, smooth).Ease(Ease.Linear);
        var (last, steps) = (node.Position, new List<double>());
        var nearest = float.MaxValue;
        for (var i = 0; i < 60; i++)
        {
            world.Tick(1 / 60f);
            steps.Add(Vector3.Distance(last, node.Position));
            last = node.Position;
            nearest = Math.Min(nearest, Vector3.Distance(last, new(9, 0, 9)));
        }
        Near(new(9, 0, 0), last);
        // The path is about 27 long, 0.45 a frame, so some frame ends within half of that from the
        // corner.
        Assert.InRange(nearest, 0, 0.3f);
        // Distances are measured straight: a frame that cuts a right-angled corner in the middle
        // covers only 0.71 of a step, a ratio of 1.41. The smooth path has to stay closer to even.
        Assert.InRange(steps.Max() / steps.Min(), 1, smooth ? 1.15f : 1.5f);
    }

    [Fact]
    public void Colours_fills_and_any_number_move()
    {
        var mark = node.Add<Mark>();
        var number = 5f;
        node.Motion().ColorTo(Color.Black, 1).Ease(Ease.Linear)
            .With().FillTo(0, 1).Ease(Ease.Linear)
            .With().To(() => number, v => number = v, 10, 1).Ease(new Curve(true, (0, 0), (0.5f, 2), (1, 1)));
        Pass(0.5f);
        Assert.Equal(0.5f, mark.tint.R, 3);
        Assert.Equal(0.5f, mark.fill, 3);
        // The curve reaches 2 halfway, so the number goes beyond its goal: 5 + 2 * (10 - 5) = 15.
        Assert.Equal(15, number, 3);
        node.Motion().FadeTo(0, 0.5f);
        Pass(1);
        // The fade began while the colour was still moving. The colour must arrive all the same,
        // and alpha is left out of the comparison.
        Assert.Equal(Color.Black with { A = 1 }, mark.tint with { A = 1 });
    }

    [Fact]
    public void A_failing_call_is_named_and_the_rest_goes_on()
    {
        var errors = new List<string>();
        world.Log.Line += (_, text) => errors.Add(text);
        node.Motion().Then(() => throw new InvalidOperationException("broken")).MoveXTo(1, 0.1f);
        Pass(0.2f);
        Assert.Equal(1, node.Position.X);
        Assert.Contains("broken", Assert.Single(errors));
    }

    [Fact]
    public void A_routine_can_wait_for_it()
    {
        var host = node.Add<Host>();
        var done = false;
        host.Run(Steps());
        Pass(0.4f);
        Assert.False(done);
        Pass(0.2f);
        Assert.True(done);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(node.Motion().ScaleTo(2, 0.5f));
            done = true;
        }
    }

    [Fact]
    public void Running_and_beginning_again_leave_no_garbage()
    {
        Vector3[] way = [new(1, 0, 0), new(1, 0, 5)];
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 20; i++)
                Round(way);
        }));
    }

    private void Round(ReadOnlySpan<Vector3> way)
    {
        // Each chain begins on the same node while the one before it is still under way.
        for (var i = 0; i < 50; i++)
            node.Motion().ScaleTo(2, 0.05f).With().MoveYTo(3, 0.03f).TurnTo(90, 0.01f).MoveAlong(way, 0.02f);
        // 0.1 s is longer than a chain lasts, so the next round starts with none running.
        for (var i = 0; i < 10; i++)
            world.Tick(0.01f);
    }

    private void Pass(float seconds)
    {
        // At 200 ticks a second even 0.125 s is a whole number of ticks, 25.
        for (var i = 0; i < (int)MathF.Round(seconds * 200); i++)
            world.Tick(0.005f);
    }

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"expected {expected}, was {actual}");

    private sealed class Host : Component;
}
