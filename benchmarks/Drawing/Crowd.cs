/*
 * Builds a scene of camera, ground, ring, hero, creatures and gems, with the overlay if wanted,
 * and shows it in the world. Sprites give the creatures their looks and Hopper moves them, so
 * after the staging each tick of the world changes the picture without any battle rules.
 */
using System.Numerics;

namespace Tovik.Benchmarks;

/// <summary>A field full of creatures that hop around a hero: what drawing a battle costs, without its rules.</summary>
internal static class Crowd
{
    private static readonly string[] Kinds = ["Zombie", "Bat", "Spider", "SkullShooter", "Pumpkin", "GhostDasher", "Elite_Goblin"];

    public static void Stage(World world, int creatures, bool overlay = false, float spread = 1)
    {
        var scene = new Scene("Crowd");
        // The pitch of 0.927 radians has the tangent 100 / 75, so the camera looks at the middle
        // of the field.
        var camera = scene.Add(new Node("Camera") { LocalPosition = new(0, 100, -75), LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.927f, 0) });
        camera.Add<Camera>();
        scene.Add(new Node("Ground")).Add(new Ground { picture = Pictures.Find("grounds/meadow") });
        var ring = scene.Add(new Node("Ring"));
        ring.Add(new Mark { picture = Pictures.Find("effects/ring"), size = new(34, 34) });
        scene.Add(new Node("Hero")).Add(new Sprite { picture = Pictures.Find("figures/Hero") ?? Pictures.Find("figures/Zombie"), size = 6.5f, shadow = 0.9f });
        for (var i = 0; i < creatures; i++)
        {
            // A random direction; the distance is 10 to 45 times spread, so a spread of 2 gives 20
            // to 90.
            var (x, z) = MathF.SinCos(Rand.Float(0, MathF.Tau));
            var node = scene.Add(new Node("Creature") { LocalPosition = new Vector3(x, 0, z) * Rand.Float(10, 45) * spread });
            node.Add(new Sprite { picture = Pictures.Find("figures/" + Kinds[i % Kinds.Length]), size = 5, shadow = 0.9f });
            node.Add(new Hopper());
        }
        // One gem to four creatures, rounded down: 300 bring 75, three bring none.
        for (var i = 0; i < creatures / 4; i++)
            scene.Add(new Node("Gem") { LocalPosition = new(Rand.Float(-22, 22), 0, Rand.Float(-40, 40)) })
                .Add(new Sprite { picture = Pictures.Find("items/gem") ?? Pictures.Find("effects/star"), size = 1.8f, shadow = 1 });
        if (overlay)
            Overlay.Add(scene);
        world.Show(scene);
    }
}
