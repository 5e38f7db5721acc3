namespace Tovik.Game;

/// <summary>The land behind the talents: every six levels the path enters the next chapter of the game.</summary>
public sealed class UITalentJourney : Component
{
    private const int LevelsOfChapter = 6;

    /// <summary>The ground and the light of each chapter.</summary>
    public List<Picture> grounds = [];
    public List<Color> lights = [];
    public Image here = null!;
    public Image ahead = null!;
    public Image light = null!;

    /// <summary>The island of the chapter that begins at this level, if one does.</summary>
    public static Picture? LandmarkAt(int level) => level % LevelsOfChapter == 1 ? Pictures.Find($"chapters/Chapter_{level / LevelsOfChapter + 1}") : null;

    /// <param name="height">Of the middle of the view above the first level.</param>
    public void Show(float height)
    {
        var levels = Math.Max(0, height / UITalentPage.Step);
        var chapter = Math.Min((int)levels / LevelsOfChapter, grounds.Count - 1);
        var next = Math.Min(chapter + 1, grounds.Count - 1);

        // One land fades into the next on the way from its last level.
        var blend = Math.Clamp(levels - (chapter + 1) * LevelsOfChapter + 1, 0, 1);
        (here.picture, ahead.picture) = (grounds[chapter], grounds[next]);
        ahead.color = here.color.Fade(blend);
        ahead.Node.On = blend > 0;
        here.shift.Y = ahead.shift.Y = -height / here.picture.Height % 1;
        light.color = Color.Mix(lights[chapter], lights[next], blend);
    }
}
