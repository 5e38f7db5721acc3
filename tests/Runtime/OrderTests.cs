/*
 * Checks in which order components are woken, enabled, started and run, and that the order holds
 * when nodes switch off, fail or vanish on the way. Teller writes its callbacks into the shared
 * list said, with the node's name, and the tests compare that list. Host carries routines, Leaver
 * destroys its own node and Broken throws. Time moves only through world.Tick.
 */
namespace Tovik.Tests.Runtime;

public sealed class OrderTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> said = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_new_scene_wakes_everything_before_it_enables_anything()
    {
        // Built apart from the world, so nothing wakes until Show.
        var scene = new Scene("Game");
        Put(scene, "service");
        Put(scene, "screen").Add(Make("panel"));
        Put(scene, "dialog").On = false;

        world.Show(scene);
        world.Tick(0.02f);

        // Each phase goes through the whole tree before the next begins, parents before children.
        // The dialog is off and says nothing.
        Assert.Equal(
            [
                "service wakes", "screen wakes", "panel wakes",
                "service on", "screen on", "panel on",
                "service starts", "screen starts", "panel starts",
                "service step", "screen step", "panel step",
                "service frame", "screen frame", "panel frame",
                "service late", "screen late", "panel late",
            ], said);
    }

    [Fact]
    public void Switching_on_wakes_once_and_enables_each_time()
    {
        var dialog = world.Scene.Add(Make("dialog", on: false));
        world.Tick(0.01f);
        Assert.Empty(said);

        dialog.On = true;
        // Setting the same value again is no second switch, so "on" is said only once.
        dialog.On = true;
        Assert.Equal(["dialog wakes", "dialog on"], said);
        world.Tick(0.01f);
        dialog.On = false;
        dialog.On = true;
        world.Tick(0.01f);

        Assert.Equal(1, said.Count(s => s == "dialog wakes"));
        Assert.Equal(1, said.Count(s => s == "dialog starts"));
        Assert.Equal(2, said.Count(s => s == "dialog on"));
        // Three ticks ran, but the first found the dialog off.
        Assert.Equal(2, said.Count(s => s == "dialog frame"));
    }

    [Fact]
    public void A_failing_component_is_named_and_stops_nobody()
    {
        var errors = new List<string>();
        world.Log.Line += (error, text) => errors.Add(text);
        world.Scene.Add(Make("first"));
        world.Scene.Add(new Node("broken")).Add<Broken>();
        world.Scene.Add(Make("last"));

        world.Tick(0.01f);

        Assert.Contains("last frame", said);
        // The line names the type of the component and then the node.
        Assert.Contains("Broken on broken", Assert.Single(errors));
    }

    [Fact]
    public void Routines_wait_on_their_clock_and_end_with_their_object()
    {
        var first = world.Scene.Add(new Node("first")).Add<Host>();
        var second = world.Scene.Add(new Node("second")).Add<Host>();
        var third = world.Scene.Add(new Node("third")).Add<Host>();
        foreach (var host in (Host[])[first, second, third])
            host.Run(After(host.Node.Name, Wait.Seconds(1)));
        for (var i = 0; i < 9; i++)
            world.Tick(0.1f);
        // At 0.9 s the wait is not over yet. Switching the node off ends its routine; disabling
        // only the component does not.
        first.Node.On = false;
        second.Enabled = false;
        Assert.Equal(["first begins", "second begins", "third begins"], said);
        world.Tick(0.1f);
        // The second tick makes up for rounding, as ten times 0.1 may fall just short of 1.
        world.Tick(0.1f);
        Assert.Equal(["second ends", "third ends"], said[3..]);

        GameTime.Scale = 0;
        // With the game's clock at a standstill Wait.Seconds gets no further, while Wait.Real is
        // over well within the five ticks.
        third.Run(After("game", Wait.Seconds(0.1f)));
        third.Run(After("real", Wait.Real(0.1f)));
        for (var i = 0; i < 5; i++)
            world.Tick(0.1f);
        Assert.Contains("real ends", said);
        Assert.DoesNotContain("game ends", said);
    }

    [Fact]
    public void Who_goes_as_it_wakes_or_sleeps_keeps_no_sibling_from_it()
    {
        var parent = new Node("parent");
        // It leaves the parent's children while they are being woken; the one behind it must not
        // be skipped.
        parent.Add(new Node("fleeting")).Add(new Leaver());
        parent.Add(Make("next"));
        world.Scene.Add(parent);
        Assert.Equal(["next wakes", "next on"], said);

        // The first child is now "next". Its Leaver lets the node wake and destroys it when the
        // parent goes off, just before "last" has its turn.
        parent.Children[0].Add(new Leaver { asleep = true });
        var last = parent.Add(Make("last"));
        parent.On = false;
        Assert.False(last.Active);
    }

    [Fact]
    public void A_routine_that_switches_its_own_object_off_ends_there()
    {
        var host = world.Scene.Add(new Node("host")).Add<Host>();
        host.Run(Leave());
        world.Tick(0.1f);
        world.Tick(0.1f);
        Assert.Empty(said);

        IEnumerator<Wait> Leave()
        {
            // The routine ends with its node going off, so what stands behind the yield does not
            // run.
            host.Node.On = false;
            yield return Wait.Frame;
            said.Add("goes on");
        }
    }

    private IEnumerator<Wait> After(string name, Wait wait)
    {
        // Runs only when the routine is first moved on, not when After is called.
        said.Add(name + " begins");
        yield return wait;
        said.Add(name + " ends");
    }

    private Node Put(Scene scene, string name) => scene.Add(Make(name));

    private Node Make(string name, bool on = true)
    {
        // On is set before the Teller is there, so a node meant to be off does not wake it.
        var node = new Node(name) { On = on };
        node.Add(new Teller(said));
        return node;
    }

    private sealed class Host : Component;

    private sealed class Leaver : Component
    {
        public bool asleep;

        protected override void OnWake()
        {
            if (!asleep)
                Node.Destroy();
        }

        protected override void OnDisable() => Node.Destroy();
    }

    private sealed class Broken : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("broken");
    }

    private sealed class Teller(List<string> said) : Component
    {
        protected override void OnWake() => Say("wakes");

        protected override void OnEnable() => Say("on");

        protected override void OnStart() => Say("starts");

        protected override void OnStep() => Say("step");

        protected override void OnFrame() => Say("frame");

        protected override void OnLateFrame() => Say("late");

        private void Say(string what) => said.Add($"{Node.Name} {what}");
    }
}
