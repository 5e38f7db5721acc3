/*
 * Checks how emitters stream, burst and run dry, and that they leave the game's dice alone. Made
 * puts an emitter into the scene of the world; Live moves the clock and calls Follow after each
 * tick.
 */
namespace Tovik.Tests.Runtime.Drawing;

public sealed class EmitterTests
{
    private readonly World world = new();

    [Fact]
    public void It_streams_for_its_time_and_then_runs_dry()
    {
        // At 20 a second and half a second of life about 20 * 0.5 = 10 are alive; the range leaves
        // room for whole frames.
        var emitter = Made(new() { rate = 20, time = 1, life = new(0.5f, 0.5f) });
        Live(0.9f, emitter);
        Assert.InRange(emitter.Particles.Length, 8, 11);
        Live(1, emitter);
        Assert.Equal(0, emitter.Particles.Length);
    }

    [Fact]
    public void While_the_game_stands_still_only_real_time_goes_on()
    {
        var game = Made(new() { burst = 3, life = new(0.5f, 0.5f) });
        var real = Made(new() { burst = 3, life = new(0.5f, 0.5f), real = true });
        game.Follow();
        real.Follow();
        world.Clock.Scale = 0;
        Live(1, game, real);
        Assert.Equal((3, 0), (game.Particles.Length, real.Particles.Length));
    }

    [Fact]
    public void What_is_only_seen_does_not_change_the_dice_of_the_game()
    {
        var emitter = Made(new() { burst = 100 });
        var other = new World();
        // The first draw in a second world is the yardstick: the world under test must give the
        // same number after a burst of 100.
        var expected = Rand.Int(0, 1_000_000);
        other.Dispose();
        world.Tick(0);
        emitter.Follow();
        Assert.Equal(expected, Rand.Int(0, 1_000_000));
    }

    private Emitter Made(Emitter emitter)
    {
        world.Scene.Add(new Node("Emitter")).Add(emitter);
        return emitter;
    }

    private void Live(float seconds, params Emitter[] emitters)
    {
        for (var time = 0f; time < seconds; time += 0.05f)
        {
            world.Tick(0.05f);
            foreach (var emitter in emitters)
                emitter.Follow();
        }
    }
}
