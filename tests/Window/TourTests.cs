using System.Reflection;
using Tovik.Runtime.Content;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Widgets;

namespace Tovik.Tests.Window;

/// <summary>Opens every screen and leaves a picture of each in artifacts/tour, for people to look at.</summary>
public sealed class TourTests : WindowTest
{
    public static TheoryData<string> Screens
    {
        get
        {
            Library.Open(Assembly.Load("Tovik.Game"));
            return [.. Library.Group("screens").Select(screen => screen.Name)];
        }
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void Every_screen_opens_and_shows_something(string name)
    {
        var failures = new List<string>();
        World.Log.Line += (failed, text) =>
        {
            if (failed)
                failures.Add(text);
        };
        var around = World.Scene.Add(new Node("Canvas"));
        around.Add(new Canvas());
        Library.Template(name).Make(around);
        for (var i = 0; i < 60; i++)
            World.Tick(1 / 60f);
        using var seen = Draw(720, 1280);
        File.Copy(PictureFile, Path.Combine(Directory.CreateDirectory(Path.Combine(Library.Baked, "..", "tour")).FullName, name + ".png"), true);
        Assert.Empty(failures);
        // Some only hold back presses.
        var empty = World.Drawn.Fog;
        if (Meant())
            Assert.Contains(seen.Pixels, pixel => Math.Abs(pixel.Green - empty.G * 255) > 2);
    }

    private bool Meant()
    {
        foreach (ref readonly var widget in World.Canvases.Walk())
            if (widget.Widget is Image or Text && widget.Color.A > 0)
                return true;
        return false;
    }
}
