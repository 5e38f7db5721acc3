using System.Numerics;
using Tovik.Samples;

namespace Tovik;

/// <summary>Puts a sample or a scene on stage, or a single object where one can look at it.</summary>
internal static class Stage
{
    public static void Open(World world, string name)
    {
        if (Tour.Find(name) is { } sample)
        {
            Tour.Prepare(world);
            sample.Open();
            return;
        }
        var template = Library.Template(name);
        if (template.Group == "scenes")
        {
            world.Load(name);
            return;
        }
        var scene = new Scene(name);
        var camera = new Node("Camera") { LocalPosition = new(0, 100, -75), LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.927f, 0) };
        camera.Add<Camera>();
        scene.Add(camera);
        scene.Add(new Node("Ground")).Add(new Ground { picture = Pictures.Find("grounds/meadow") });
        world.Show(scene);
        if (template.Model.Area == null)
        {
            template.Make();
            return;
        }
        var canvas = scene.Add(new Node("Canvas"));
        canvas.Add(new Canvas());
        template.Make(canvas);
    }
}
