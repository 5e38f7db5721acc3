/*
 * Checks how an Animator plays, fades, queues and samples clips, on sprites and on widgets, and
 * how mistakes in clip files are reported. The constructor opens the library and then has the
 * three Test_ clips loaded once for the whole class. Figure builds a creature in the scene, Pass
 * moves the clock in ticks of 0.01, and the tests read back lean, position or fill. What the world
 * logs is gathered in errors.
 */
using System.Diagnostics;

namespace Tovik.Tests.Runtime.Motion;

/// <summary>Clips as the creatures of the game use them, and a few of its own.</summary>
public sealed class ClipTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object for each test, so the static Lazy keeps the clips from being loaded
    /// again each time.
    /// </summary>
    private static readonly Lazy<bool> Own = new(Learn);

    private readonly World world = new();
    private readonly List<string> errors = [];

    public ClipTests()
    {
        Library.Open();
        Assert.True(Own.Value);
        world.Log.Line += (_, text) => errors.Add(text);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_creature_walks_in_the_style_its_template_names()
    {
        var (hopper, sprite) = Figure(a => (a.start, a.style) = ("Walk", "Hop"), size: 4);
        var highest = 0f;
        for (var i = 0; i < 60; i++)
        {
            world.Tick(1 / 60f);
            highest = Math.Max(highest, sprite.Node.LocalPosition.Y);
        }
        Assert.InRange(highest, 1.3f, 1.5f); // A bit over a third of its height.
        hopper.Stop();
        hopper.Node.On = false;
        hopper.Node.On = true;
        Assert.True(hopper.IsPlaying);
        Assert.Empty(errors);
    }

    [Fact]
    public void Fading_starts_from_what_is_seen_and_ends_at_rest_where_the_next_clip_does_nothing()
    {
        var (animator, sprite) = Figure();
        sprite.lean = 5;
        animator.Play("Test_Lean");
        Pass(0.5f);
        // The clip adds to the value at rest: 5 + 20 at its peak.
        Assert.Equal(25, sprite.lean, 2);
        animator.CrossFade("Test_Rise", 0.2f);
        Pass(0.1f);
        // Halfway through the fade lean is midway between 25 and 5, while the rise stands at 0.1
        // with half its weight, 0.05.
        Assert.Equal(15, sprite.lean, 1);
        Assert.Equal(0.05f, sprite.Node.LocalPosition.Y, 2);
        Pass(0.1f);
        Assert.Equal(5, sprite.lean, 2);
        sprite.lean = 50; // No clip holds it now.
        Pass(0.1f);
        Assert.Equal(50, sprite.lean);
    }

    [Fact]
    public void One_clip_follows_another_and_speeds_differ()
    {
        var (animator, sprite) = Figure();
        animator.SetSpeed("Test_Rise", 2);
        animator.Play("Test_Rise");
        animator.Queue("Test_Lean", 0);
        Pass(0.4f);
        // At twice the speed 0.4 s of clock is 0.8 of the clip, which thus ends at 0.5 s and makes
        // way for the queued one.
        Assert.Equal(0.8f, sprite.Node.LocalPosition.Y, 2);
        Pass(0.2f);
        Assert.Equal("Test_Lean", animator.Current);
        Assert.True(animator.IsPlaying);
        Pass(1);
        Assert.False(animator.IsPlaying);
        Assert.Equal(1, animator.Length("Test_Lean"));
    }

    [Fact]
    public void A_missing_clip_is_logged_and_changes_nothing()
    {
        var (animator, _) = Figure();
        animator.Play("Test_Rise");
        animator.CrossFade("Nowhere");
        Assert.Contains("Nowhere", Assert.Single(errors));
        Assert.Equal("Test_Rise", animator.Current);
        Assert.True(animator.IsPlaying);
    }

    [Fact]
    public void Real_time_goes_on_in_a_pause_and_a_clip_cut_off_leaves_no_trace()
    {
        var (real, one) = Figure(a => a.real = true);
        var (game, two) = Figure();
        real.Play("Test_Rise");
        game.Play("Test_Rise");
        GameTime.Scale = 0;
        Pass(0.5f);
        Assert.Equal(0.5f, one.Node.LocalPosition.Y, 2);
        Assert.Equal(0, two.Node.LocalPosition.Y);
        // Switching off takes the clip's share away again, so the body is back at 0 and not at
        // 0.5.
        one.Node.On = false;
        Assert.Equal(0, one.Node.LocalPosition.Y);
    }

    [Fact]
    public void Widgets_play_the_same_clips_with_parts_and_calls()
    {
        var panel = new Node("Panel");
        Area.Of(panel).Size = new(100, 50);
        var (bar, animator, screen) = (new Image(), new Animator(), new Screen());
        panel.Add(screen);
        panel.Add(animator);
        Area.Of(panel.Add(new Node("Bar"))).Offset = new(7, 0);
        panel.Children[0].Add(bar);
        world.Scene.Add(panel);

        animator.Play("Test_Panel");
        Pass(0.5f);
        // A widget moves by a share of its height: 0.5 * 50 = 25.
        Assert.Equal(25, panel.Area!.Offset.Y, 1);
        Assert.Equal(0.5f, bar.fill, 2);
        // The call waits at 0.7; once 1.1 s have passed it must have come exactly once.
        Assert.Equal(0, screen.Calls);
        Pass(0.6f);
        Assert.Equal(1, screen.Calls);

        // Sampling sets the pose of that moment without starting the clip.
        animator.Sample("Test_Panel", 0);
        Assert.Equal((0f, 0f), (panel.Area.Offset.Y, bar.fill));
        Assert.False(animator.IsPlaying);
    }

    [Theory]
    [InlineData("<Clip name='Bad' jump='0,1' />", "jump")]
    [InlineData("<Clip name='Bad' y='0;1' />", "0;1")]
    [InlineData("<Clip name='Bad'><Wing y='0,1' /></Clip>", "Wing")]
    public void A_mistake_in_a_clip_is_named_with_its_line(string clip, string word)
    {
        var error = Assert.Throws<ContentError>(() => Load($"<Clips>\n{clip}</Clips>"));
        Assert.Contains(word, error.Message);
        // The clip stands on the second line, after the break behind the root tag.
        Assert.Contains("2", error.Message);
    }

    [Fact]
    public void Five_hundred_walking_creatures_cost_no_garbage_and_next_to_no_time()
    {
        foreach (var style in (string[])["Hop", "Waddle", "Flap", "Crawl", "Slither"])
            for (var i = 0; i < 100; i++)
                Figure(a => (a.start, a.style) = ("Walk", style));
        // Warms up first, so that work done only at the start is not measured.
        Pass(0.5f);
        var best = double.MaxValue;
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++)
            {
                var start = Stopwatch.GetTimestamp();
                world.Tick(0.01f);
                // The best of 100 ticks counts, so one interruption by the machine does no harm.
                best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }));
        Assert.InRange(best, 0, 3); // Without optimisation and on a busy machine; the benchmarks hold the real limit.
    }

    private (Animator Animator, Sprite Sprite) Figure(Action<Animator>? set = null, float size = 1)
    {
        var body = new Node("Body");
        var sprite = new Sprite { size = size };
        var animator = new Animator();
        // Runs before the animator gets into the scene, so that start and style are there when it
        // wakes.
        set?.Invoke(animator);
        body.Add(sprite);
        body.Add(animator);
        world.Scene.Add(new Node("Creature")).Add(body);
        return (animator, sprite);
    }

    private void Pass(float seconds)
    {
        // Rounded before the cast, which would otherwise cut a product just under a whole number
        // down by one tick.
        for (var i = 0; i < (int)MathF.Round(seconds * 100); i++)
            world.Tick(0.01f);
    }

    private static bool Learn()
    {
        Load("""
            <Clips>
              <Clip name="Test_Lean" turn="straight 0,0 0.5,20 1,0" />
              <Clip name="Test_Rise" y="straight 0,0 1,1" />
              <Clip name="Test_Panel" y="straight 0,0 1,1">
                <Part name="Bar" fill="straight 0,0 1,1" />
                <Call at="0.7" method="OnShown" />
              </Clip>
            </Clips>
            """);
        return true;
    }

    /// <summary>
    /// Animations.Load reads a folder, so the text goes through a temporary one. It is deleted even
    /// when loading throws, as the tests with bad clips expect.
    /// </summary>
    private static void Load(string text)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            File.WriteAllText(Path.Combine(folder.FullName, "clips.xml"), text);
            Animations.Load(folder.FullName);
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private sealed class Screen : Component
    {
        public int Calls { get; private set; }

        public void OnShown() => Calls++;
    }
}
