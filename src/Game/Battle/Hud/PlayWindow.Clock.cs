/*
 * Shows the time that EnemySpawnerMgr counts, as a clock and as a percentage of the target time,
 * and moves the season bar with it. InitSeason resets the bar and its markers when the window is
 * enabled, and needs run to be set by then. ShowStage brings the real target time a little later
 * and shows the clock once; after that OnFrame keeps everything up to date while the game is
 * playing.
 */
namespace Tovik.Game;

// The run's time and how much of it is survived; in a season also the boxes on the way.
public sealed partial class PlayWindow
{
    private const int ProgressText = 1022018;
    private const float BoxLeap = -370;

    public Text m_TimerText = null!;
    public Text percentText = null!;
    public Node seasonGo = null!;
    public Node seasonLoadRect = null!;
    public Image seasonFillImage = null!;
    public List<Node> seasonBoxList = [];
    public Clip? seasonBoxClip;

    /// <summary>The one that was just reached.</summary>
    public Image wonBoxImage = null!;
    public Text scoreText = null!;

    private readonly List<float> boxTimesList = [];
    private float maxSeasonTimes = 1;
    /// <summary>
    /// The time at which the season bar is full; zero means that there are no boxes and the bar
    /// rests.
    /// </summary>
    private float boxTimesRecord;
    private float totalTargetTime = 600;
    private float realTimeF;

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        // Goes first, as it reads the time that the season bar uses next.
        ShowClock();
        RefreshSeasonFill(realTimeF);
    }

    private void ShowClock()
    {
        realTimeF = EnemySpawnerMgr.Instance.timer;
        ShowTime((int)realTimeF);
        ShowProgress(totalTargetTime > 0 ? realTimeF / totalTargetTime * 100 : 0);
    }

    private void ShowTime(int seconds)
    {
        Span<char> text = stackalloc char[16];
        m_TimerText.Write(text[..Common.WriteClock(seconds, text)]);
    }

    private void ShowProgress(float percent)
    {
        var pattern = LanguageMgr.GetMessageByTextId(ProgressText).AsSpan();
        var at = pattern.IndexOf("{0}");
        if (at < 0)
            return;
        // The number takes the place of the three characters of {0}, so eight more leave ample
        // room.
        Span<char> text = stackalloc char[pattern.Length + 8];
        // Stops at 99.9, so the text does not claim 100 % even when the target time is reached.
        // 45.26 becomes 453 tenths and is written as 45.3.
        var tenths = (int)MathF.Round(Math.Min(99.9f, percent) * 10);
        pattern[..at].CopyTo(text);
        (tenths / 10m).TryFormat(text[at..], out var digits, "F1", LanguageMgr.Numbers);
        pattern[(at + 3)..].CopyTo(text[(at + digits)..]);
        percentText.Write(text[..(pattern.Length - 3 + digits)]);
    }

    private void InitSeason()
    {
        seasonGo.On = run.GetCurStageType == Enums.StageType.SeasonRank;
        ShowScore(run.GetDamageStatisticsNum);
        // Set and not added, so opening the window again does not call ShowScore twice.
        run.OnRefreshDamageStatisticsAction = seasonGo.On ? ShowScore : null;
        seasonFillImage.fill = 0;
        wonBoxImage.Node.On = false;
        boxTimesRecord = 0;
        boxTimesList.Clear();
        var boxes = ConfigAssetsMgr.Instance._SeasonBoxConfig;
        // The entries of this table are counted from 1.
        for (var i = 1; i <= boxes.GetInfoListCount(); i++)
            boxTimesList.Add(boxes.GetInfo(i)!.time);
        // The last entry sets the scale of the bar, so the table has to be in rising order of
        // time.
        maxSeasonTimes = boxTimesList.Count > 0 ? boxTimesList[^1] : 0;
        for (var i = 0; i < seasonBoxList.Count; i++)
        {
            // Switches the marker and tests it at once. On a bar 800 wide with times up to 400, a
            // box at 100 stands at 200.
            if (seasonBoxList[i].On = maxSeasonTimes > 0 && i < boxTimesList.Count)
                seasonBoxList[i].Area!.Offset = new(seasonLoadRect.Area!.Extent.X * boxTimesList[i] / maxSeasonTimes, 0);
        }
    }

    /// <summary>A box whose time has come is the player's: its marker goes.</summary>
    private void RefreshSeasonFill(float time)
    {
        if (maxSeasonTimes <= 0)
            return;
        seasonFillImage.fill = time / maxSeasonTimes;
        // The record is the next box time to wait for, so frames before it end here.
        if (time > maxSeasonTimes || time <= boxTimesRecord)
            return;
        for (var i = 0; i < boxTimesList.Count; i++)
        {
            // With times 100, 200 and 300 the first frame past 0 only sets the record to 100; the
            // first past 100 takes that box's marker and sets 200. A resumed run catches up in the
            // same way, one step a frame.
            if (boxTimesList[i] > boxTimesRecord)
            {
                boxTimesRecord = boxTimesList[i];
                break;
            }
            if (i >= seasonBoxList.Count || !seasonBoxList[i].On)
                continue;
            seasonBoxList[i].On = false;
            Bring(seasonBoxList[i]);
        }
    }

    /// <summary>The box leaps from the bar, for all to see.</summary>
    private void Bring(Node mark)
    {
        SoundSys.Instance?.PlayerSoundEffect(seasonBoxClip);
        var box = wonBoxImage.Node;
        // One image serves all boxes, so what it still plays is ended before its colour, place and
        // size are set back.
        box.Stop();
        box.On = true;
        (wonBoxImage.picture, wonBoxImage.color) = (mark.Get<Image>()!.picture, Color.White);
        (box.Area!.Offset, box.Scale) = (mark.Area!.Offset, new(1));
        box.Motion().ScaleTo(2.4f, 0.3f).Ease(Ease.OutBack);
        box.Motion().OffsetYTo(BoxLeap, 0.3f).Wait(0.7f).Then(() => wonBoxImage.Motion().FadeTo(0, 0.3f));
    }

    private void ShowScore(long total) => Show(scoreText, total);
}
