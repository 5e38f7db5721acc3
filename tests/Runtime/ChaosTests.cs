/*
 * Stress test for the life cycle of nodes and components. Each seed builds a fresh world of twenty
 * nodes, whose Troublemakers answer calls from the engine by sometimes changing a random node,
 * which can set off further calls in the midst of the first. After every frame the test checks
 * that the state of each node and component agrees with its switches and parents. Random choices
 * all come from the one seeded generator, so a failing seed can be played again.
 */
using System.Numerics;

namespace Tovik.Tests.Runtime;

/// <summary>Objects that switch, move and destroy each other from within every call they get.</summary>
public sealed class ChaosTests
{
    private const int Most = 300;

    /// <summary>
    /// Destroyed nodes stay in the list, so whoever picks one must ask whether it still exists.
    /// </summary>
    private readonly List<Node> nodes = [];
    private readonly List<string> errors = [];
    private Random chance = new(0);
    private int depth;

    [Fact]
    public void Whatever_objects_do_to_each_other_each_is_on_or_off_as_a_whole()
    {
        Library.Open();
        for (var seed = 1; seed <= 40; seed++)
        {
            using var world = new World();
            world.Log.Line += (_, text) => errors.Add(text);
            (chance, depth) = (new(seed), 0);
            nodes.Clear();
            for (var i = 0; i < 20; i++)
                nodes.Add(world.Scene.Add(Make()));
            for (var frame = 0; frame < 150; frame++)
            {
                Disturb();
                world.Tick(0.03f);
                Assert.All(nodes, node =>
                {
                    // A node without a parent counts as standing under an active one, since null
                    // is not false.
                    Assert.Equal(node.Exists() && node.On && node.Parent?.Active != false, node.Active);
                    Assert.All(node.Components, c => Assert.Equal(node.Active && c.Enabled, c.Running));
                });
            }
            // Routines are also started on components that are switched off, so that one complaint
            // is expected.
            Assert.DoesNotContain(errors, e => !e.Contains("can't run a routine"));
        }
    }

    private void Disturb()
    {
        // Changes call back into Troublemaker and from there into this method. The limit lets five
        // calls nest and stops an endless recursion.
        if (depth > 4 || nodes.Count == 0)
            return;
        depth++;
        var (node, other) = (Pick(), Pick());
        if (node.Exists())
            Disturb(node, other);
        depth--;
    }

    private void Disturb(Node node, Node other)
    {
        // A case whose condition fails does nothing, as there is no default. Destroying thus has a
        // chance of 1 in 36, which keeps the nodes from dying out quickly.
        switch (chance.Next(12))
        {
            case 0 or 1:
                node.On = !node.On;
                break;
            case 2 when chance.Next(3) == 0:
                node.Destroy();
                break;
            // A node must not move below itself or its own descendants, or the tree would become a
            // ring.
            case 3 when other.Exists() && !IsAbove(node, other):
                node.MoveTo(other);
                break;
            case 4:
                node.MoveTo(null);
                break;
            case 5 or 6 when nodes.Count < Most:
                nodes.Add(node.Add(Make()));
                break;
            case 7 when node.Components.Count > 0:
                node.Components[^1].Enabled ^= true;
                break;
            case 8 when node.Components.Count > 1:
                // This is often the Troublemaker itself, which is why the routine below is started
                // only if one is found.
                node.Components[0].Destroy();
                break;
            case 9:
                node.Get<Troublemaker>()?.Run(Steps());
                break;
            case 10:
                // Disturbs from within a running motion, which still has a move to make on a node
                // that may be gone by then.
                node.Motion().ScaleTo(2, 0.1f).Then(Disturb).MoveTo(new Vector3(3), 0.2f);
                break;
            case 11:
                (node.Index, node.Position) = (chance.Next(5), new(chance.Next(20), 0, chance.Next(20)));
                break;
        }
    }

    private Node Pick() => nodes[chance.Next(nodes.Count)];

    /// <summary>
    /// Climbs from the other node to its root. If A holds B, then B is not A but its parent is, so
    /// A is above B; a node also counts as above itself.
    /// </summary>
    private static bool IsAbove(Node node, Node? other) => other != null && (other == node || IsAbove(node, other.Parent));

    private IEnumerator<Wait> Steps()
    {
        Disturb();
        yield return Wait.Frame;
        Disturb();
        yield return Wait.FrameEnd;
        Disturb();
    }

    private Node Make()
    {
        // The small field and the radius of 2 let circles meet often, so that touch calls join in.
        var node = new Node("node") { Layer = Layers.Number(chance.Next(2) == 0 ? "bullet" : "Enemy"), Position = new(chance.Next(10), 0, chance.Next(10)) };
        node.Add(new Troublemaker(this));
        node.Add(chance.Next(2) == 0 ? new Circle { radius = 2 } : new Sprite());
        return node;
    }

    private sealed class Troublemaker(ChaosTests test) : Component
    {
        private bool on;

        protected override void OnWake() => Maybe(!on);

        protected override void OnEnable() => Turn(true);

        protected override void OnStart() => Maybe(on);

        protected override void OnStep() => Maybe(on);

        protected override void OnFrame() => Maybe(on);

        protected override void OnTouch(Shape own, Shape other) => Maybe(own.Running && other.Running);

        protected override void OnTouchEnd(Shape own, Shape other) => Maybe(true);

        protected override void OnDisable() => Turn(false);

        protected override void OnDestroy() => Maybe(!on);

        private void Turn(bool to)
        {
            var right = on != to;
            // Set before Maybe, which can switch this very component again and come back here. Two
            // calls in a row to the same state are the error.
            on = to;
            Maybe(right);
        }

        /// <summary>Complains of a call that came at the wrong time, and now and then makes trouble itself.</summary>
        private void Maybe(bool right)
        {
            if (!right)
                test.errors.Add("a call at the wrong time");
            if (test.chance.Next(12) == 0)
                test.Disturb();
        }
    }
}
