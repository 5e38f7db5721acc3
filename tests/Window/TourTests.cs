using System.Reflection;
using Tovik.Samples;
using Tovik.Window;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Tovik.Tests.Window;

/// <summary>
/// Opens every screen, with sample data where it takes any, and shows every kind of effect, over a battle. It leaves a
/// picture of each in artifacts/tour, in English and, smaller, in a language with long words, for people to look at.
/// </summary>
[Collection("Window")]
[Trait("Category", "Window")]
[TestCaseOrderer("Tovik.Tests.Window.TourTests+ByName", "Tovik.Tests")]
public sealed class TourTests : GameWorld, IClassFixture<TourTests.Studio>
{
    private readonly Studio studio;

    public TourTests(Studio studio) : base(frame: 1 / 60f)
    {
        this.studio = studio;
        // Some samples show a screen that waits for its answer.
        WaitsForAnswers = false;
        HasRealRewards = false;
    }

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
        studio.Take(World, Path.Combine(Library.Baked, "..", "tour", name + suffix + ".png"), width, height);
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

    /// <summary>The one window in which the worlds of all samples are drawn: each would read the same pages of pictures again.</summary>
    public sealed class Studio : IDisposable
    {
        private GameWindow? window;

        public void Take(World world, string file, int width, int height)
        {
            if (window == null)
            {
                window = new(new(), "Tour", 540, 960, hidden: true, silent: true);
                // Its first frame loads what a fight needs.
                window.Next();
            }
            try
            {
                window.Capture(world, file, width, height);
            }
            catch
            {
                // The next sample is not to suffer for it.
                Dispose();
                throw;
            }
        }

        public void Dispose()
        {
            window?.Dispose();
            window = null;
        }
    }

    /// <summary>What lies side by side on the same pages is drawn one after the other.</summary>
    public sealed class ByName : ITestCaseOrderer
    {
        public IEnumerable<T> OrderTestCases<T>(IEnumerable<T> samples) where T : ITestCase => samples.OrderBy(sample => sample.DisplayName, StringComparer.Ordinal);
    }
}
