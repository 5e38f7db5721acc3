/*
 * Checks the rhythm of VolleyLauncher: when a volley starts, how it waits for a target and what a
 * new pick resets. Shooter passes each frame's time to Tick and notes when Shoot is called with a
 * target. Fire starts the weapon anew and Live goes on with it as it is; both return the shot
 * times counted from their own start.
 */
namespace Tovik.Tests.Game.Weapons;

public sealed class VolleyTests : IDisposable
{
    private readonly Arsenal arsenal = new();
    private readonly Shooter shooter;

    public VolleyTests()
    {
        GameManager.Instance.IsPlaying = true;
        Arsenal.Own((int)Enums.WeaponType.Rocket, 4);
        shooter = new() { type = Enums.WeaponType.Rocket };
        World.Current.Scene.Add(new Node("Weapon")).Add(shooter);
    }

    public void Dispose() => arsenal.Dispose();

    [Fact]
    public void A_run_that_ended_in_a_volley_does_not_change_how_the_next_one_begins()
    {
        var first = Fire(7);
        Assert.True(first.Count > shooter.info.num);
        // Ends in the middle of a volley.
        Fire((float)first[shooter.info.num] + 0.05f);
        Assert.Equal(first, Fire(7));
    }

    [Fact]
    public void A_volley_waits_for_a_target_and_the_rest_begins_after_it()
    {
        shooter.HasTarget = false;
        Assert.Empty(Fire(10));
        shooter.HasTarget = true;
        var (num, cd) = (shooter.info.num, shooter.info.cd);
        // Live and not Fire, which would start the weapon anew and hide a cool-down wrongly begun
        // without a target.
        var shots = Live(10);
        Assert.InRange(shots[0], 0, 0.1);
        // The cool-down counts from the last shot of a volley, not from its first.
        Assert.InRange(shots[num] - shots[num - 1], cd, cd + 0.1f);
    }

    /// <summary>Picks the weapon anew; the seconds after which it fires.</summary>
    private List<double> Fire(float seconds)
    {
        shooter.InitData();
        return Live(seconds);
    }

    private List<double> Live(float seconds)
    {
        var start = GameTime.Now;
        shooter.Shots.Clear();
        // Steps of 0.05 seconds are why the checks allow 0.1 of delay.
        for (var time = 0f; time < seconds; time += 0.05f)
            World.Current.Tick(0.05f);
        return shooter.Shots.ConvertAll(at => Math.Round(at - start, 2));
    }

    private sealed class Shooter : VolleyLauncher
    {
        public readonly List<double> Shots = [];
        public bool HasTarget = true;

        protected override void OnFrame() => Tick(GameTime.Delta);

        protected override int Shoot()
        {
            // Returning 0 reports that nothing was shot, so the volley stays due.
            if (!HasTarget)
                return 0;
            Shots.Add(GameTime.Now);
            return 1;
        }
    }
}
