using System.Reflection;
using Tovik.Samples;

namespace Tovik.Tests.Window;

/// <summary>
/// Opens every screen, with sample data where it takes any, and shows every kind of effect, over a battle. It leaves a
/// picture of each in artifacts/tour, in English and, smaller, in a language with long words, for people to look at.
/// </summary>
public sealed class TourTests : WindowTest
{
    // Some samples show a screen that waits for its answer.
    public TourTests() => WaitsForAnswers = false;

    public static TheoryData<string> Samples
    {
        get
        {
            Library.Open(Assembly.Load("Tovik.Game"));
            return [.. Tour.Samples().Select(sample => sample.Name)];
        }
    }

    [Theory]
    [MemberData(nameof(Samples))]
    public void Everything_opens_and_shows_something(string name)
    {
        Look(name, Enums.LanguageType.English, 720, 1280, "");
        Look(name, Enums.LanguageType.Vietnamese, 540, 960, "-long");
    }

    private void Look(string name, Enums.LanguageType language, int width, int height, string suffix)
    {
        World.Display.Fit(width, height);
        LanguageMgr.Instance.SetLanguageById(language);
        Tour.Prepare(World);
        var sample = Tour.Find(name)!;
        var before = Seen();
        sample.Open();
        Live(sample.After);
        Assert.True(sample.Hidden || Seen() > before, "nothing new is seen");
        using var picture = Draw(width, height);
        var folder = Directory.CreateDirectory(Path.Combine(Library.Baked, "..", "tour")).FullName;
        File.Copy(PictureFile, Path.Combine(folder, name + suffix + ".png"), true);
    }

    /// <summary>Pictures and words on the display.</summary>
    private int Seen()
    {
        var count = 0;
        foreach (ref readonly var widget in World.Canvases.Walk())
            if (widget.Widget is Image or Text && widget.Color.A > 0)
                count++;
        return count;
    }
}
