/*
 * Checks that a trail gathers points behind a moving node, lets them fade with age and starts
 * afresh after a jump or a restart. Fly moves the node by 1 in each tick of 0.02.
 */
using System.Numerics;

namespace Tovik.Tests.Runtime.Drawing;

public sealed class TrailTests
{
    private readonly World world = new();
    private readonly Trail trail = new() { time = 0.5f };
    private readonly Node node;

    public TrailTests()
    {
        node = world.Scene.Add(new Node("Shot"));
        node.Add(trail);
    }

    [Fact]
    public void It_follows_its_object_and_fades_where_it_rests()
    {
        Fly(10);
        Assert.Equal(10, trail.Count);
        Assert.Equal(node.Position, trail[0].At);
        // Point 0 is the newest, so age grows with the index.
        Assert.True(trail[9].Age > trail[1].Age);
        for (var i = 0; i < 12; i++)
            world.Tick(0.05f);
        Assert.InRange(trail.Count, 0, 1);
    }

    [Fact]
    public void A_jump_and_a_new_start_leave_no_smear()
    {
        Fly(5);
        node.Position = new(300, 0, 0);
        world.Tick(0.02f);
        Assert.Equal(1, trail.Count);
        Fly(5);
        (node.On, node.On) = (false, true);
        // The tuple assigns from left to right, so the node went off and on again, which empties
        // the trail.
        Assert.Equal(0, trail.Count);
    }

    [Fact]
    public void It_stays_hidden_for_its_delay()
    {
        trail.delay = 0.1f;
        (node.On, node.On) = (false, true);
        // 4 * 0.02 = 0.08 s is still under the delay of 0.1; four more frames make 0.16.
        Fly(4);
        Assert.Equal(0, trail.Count);
        Fly(4);
        Assert.NotEqual(0, trail.Count);
    }

    private void Fly(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            node.Position += new Vector3(1, 0, 0);
            world.Tick(0.02f);
        }
    }
}
