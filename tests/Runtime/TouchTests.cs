/*
 * Checks contacts between shapes, questions to world.Touch, and a body held by a wall. Put builds
 * a node with a circle on a named layer, and Steps runs the world by whole steps. Bullets get a
 * Teller, which writes touches, keeps and leaves into said; the others get a Silent, so a contact
 * is told once, from the bullet's side.
 */
using System.Numerics;

namespace Tovik.Tests.Runtime;

public sealed class TouchTests : IDisposable
{
    private readonly World world;
    private readonly List<string> said = [];

    public TouchTests()
    {
        Library.Open();
        world = new World();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void An_aura_that_is_replaced_ends_before_the_new_one_begins()
    {
        var enemy = Put("enemy", "Enemy", new(2, 0, 0), 0.5f);
        var old = Put("old", "bullet", default, 5);
        Steps(2);
        var young = Put("young", "bullet", default, 5);
        // With no size left the old aura ends in the very step in which the young one first
        // touches.
        old.Scale = Vector3.Zero;
        Steps(1);
        Assert.Equal(["old touches enemy", "old keeps enemy", "old leaves enemy", "young touches enemy"], said);

        // No step runs from here on: the leaving is told by the switch itself.
        GameTime.Scale = 0;
        young.On = false;
        Assert.Equal("young leaves enemy", said[^1]);
        enemy.On = false;
        Assert.Equal(5, said.Count);
    }

    [Fact]
    public void A_switched_off_enemy_is_left_at_once_and_parked_objects_do_not_meet()
    {
        var enemy = Put("enemy", "Enemy", default, 1);
        var shot = Put("shot", "bullet", default, 1);
        Steps(1);
        enemy.On = false;
        Assert.Equal(["shot touches enemy", "shot leaves enemy"], said);

        // Both lie at the same spot far below, and still the step must find no contact.
        enemy.Position = shot.Position = new(0, -100000, 0);
        enemy.On = true;
        Steps(1);
        Assert.Equal(2, said.Count);
    }

    /// <summary>
    /// The columns are swept, steps before the jump and expected hits. The shot goes from z 0 to 20
    /// past the enemy at 10; without a step before the jump there is no earlier place to sweep
    /// from.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 0)]
    [InlineData(true, 1, 1)]
    [InlineData(true, 0, 0)]
    public void Only_a_swept_shot_hits_what_it_jumps_over_and_none_on_its_way_from_the_pool(bool swept, int steps, int hits)
    {
        Put("enemy", "Enemy", new(0, 0, 10), 1);
        var shot = Put("shot", "bullet", default, 0.2f);
        shot.Get<Circle>()!.swept = swept;
        Steps(steps);
        shot.Position = new(0, 0, 20);
        Steps(1);
        Assert.Equal(hits, said.Count(s => s == "shot touches enemy"));
    }

    [Fact]
    public void Questions_answer_in_order_for_turned_boxes_and_heights()
    {
        var wall = Put("wall", "Wall", new(10, 0, 0), 0);
        wall.Get<Circle>()!.Destroy();
        wall.Add(new Box { size = new(20, 10, 2) });
        // A quarter turn lays the long side along Z, from -10 to 10, and the thickness of 2 along
        // X. The near face is then at 10 - 1 = 9, and a ray at z 11 goes past.
        wall.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2);
        var first = Put("first", "Enemy", new(5, 0, 0), 1);
        var second = Put("second", "Enemy", new(3, 0, 0), 1);
        var high = Put("high", "Enemy", new(1, 50, 0), 1);

        var found = new List<Shape>();
        world.Touch.Sphere(default, 6, Layers.Mask("Enemy"), found);
        // Not ordered by distance: the first was added earlier but is farther away.
        Assert.Equal([first, second], found.Select(s => s.Node));

        Assert.True(world.Touch.Ray(new(0, 1, 5), Vector3.UnitX, 50, Layers.Mask("Wall"), out var hit));
        Assert.Equal(9, hit.Distance, 3);
        Assert.False(world.Touch.Ray(new(0, 1, 11), Vector3.UnitX, 50, Layers.Mask("Wall"), out _));

        var line = new List<Hit>();
        world.Touch.RayAll(new(0, 3, 0), Vector3.UnitX, 30, Layers.Mask("Enemy", "Wall"), line);
        // Here the nearest comes first. The ray at height 3 meets circles of radius 1, so they
        // reach higher than a ball would.
        Assert.Equal([second, first, wall], line.Select(h => h.Shape.Node));
        Assert.True(world.Touch.Ray(new(1, 60, 0), -Vector3.UnitY, 100, Layers.Mask("Enemy"), out var below));
        Assert.Equal(high, below.Shape.Node);
    }

    [Fact]
    public void Walls_hold_a_body_and_let_it_slide()
    {
        var wall = new Node("wall") { Layer = Layers.Number("Wall"), Position = new(5, 0, 0) };
        wall.Add(new Box { size = new(2, 10, 100) });
        world.Scene.Add(wall);
        var hero = Put("hero", "Player", default, 1);
        var body = new Body { blockedBy = "Wall" };
        hero.Add(body);
        for (var i = 0; i < 100; i++)
        {
            body.velocity = new(30, -5, 10);
            body.Move(0.02f);
        }
        // The near face is at 5 - 1 = 4, and the radius of 1 keeps the centre at 3. Along the wall
        // the body slides 100 * 0.02 * 10 = 20.
        Assert.Equal(3, hero.Position.X, 2);
        Assert.Equal(0, hero.Position.Y);
        Assert.Equal(20, hero.Position.Z, 1);
    }

    [Fact]
    public void A_crowded_step_makes_no_garbage()
    {
        var shots = new List<Node>();
        for (var i = 0; i < 400; i++)
        {
            // Put adds the circle first, so Components[1] is the Silent or, for a shot, the
            // Teller, whose strings would count as garbage.
            Put("enemy", "Enemy", new(i % 20 * 3, 0, i / 20 * 3), 0.7f).Components[1].Destroy();
            shots.Add(Put("shot", "bullet", new(i % 20 * 3, 0, i / 20 * 3), 0.5f));
            shots[^1].Components[1].Destroy();
        }
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 30; i++)
            {
                // The shots move on by 0.7 and wrap at 60, the width of the grid, so contacts keep
                // beginning and ending.
                foreach (var shot in shots)
                    shot.Position = new((shot.Position.X + 0.7f) % 60, 0, shot.Position.Z);
                world.Tick(Clock.Step);
            }
        }));
    }

    private void Steps(int count)
    {
        // The tiny extra keeps rounding from leaving a tick just short of a step.
        for (var i = 0; i < count; i++)
            world.Tick(Clock.Step + 1e-6f);
    }

    private Node Put(string name, string layer, Vector3 at, float radius)
    {
        var node = new Node(name) { Layer = Layers.Number(layer), Position = at };
        node.Add(new Circle { radius = radius });
        if (layer == "bullet")
            node.Add(new Teller(said));
        else
            node.Add(new Silent());
        return world.Scene.Add(node);
    }

    private sealed class Silent : Component;

    private sealed class Teller(List<string> said) : Component
    {
        protected override void OnTouch(Shape own, Shape other) => said.Add($"{Node.Name} touches {other.Node.Name}");

        protected override void OnTouching(Shape own, Shape other) => said.Add($"{Node.Name} keeps {other.Node.Name}");

        protected override void OnTouchEnd(Shape own, Shape other) => said.Add($"{Node.Name} leaves {other.Node.Name}");
    }
}
