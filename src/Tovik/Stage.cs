using System.Numerics;
using Tovik.Samples;
using Tovik.Window;

namespace Tovik;

/// <summary>Puts a sample or a scene on stage, or a single object where one can look at it.</summary>
internal static class Stage
{
    /// <summary>Builds the original of a scene in the background, while the start waits for other things. A mistake in it shows when it is loaded.</summary>
    public static void Prepare(string scene) => Task.Run(() =>
    {
        using var workshop = new World();
        return Library.Template(scene).Model;
    });

    /// <summary>Lives through the loading screen until the game begins or the start has stopped.</summary>
    public static void WaitForLogin(World world, GameWindow window)
    {
        while (window.Next() && world.Scene.Components().OfType<LoadingPanel>().Any(panel => !panel.IsStopped))
        {
        }
    }

    public static void Open(World world, string name, int stage)
    {
        LanguageMgr.Instance.LocalLanguageCheck(Home.Locale);
        if (Tour.Find(name) is { } sample)
        {
            Tour.Prepare(world);
            sample.Open();
            return;
        }
        var template = Library.Template(name);
        SampleAccount.LogIn(stage, Life.At(stage).Equip);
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
