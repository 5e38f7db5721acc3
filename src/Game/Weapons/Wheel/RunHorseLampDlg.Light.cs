/*
 * Moves the light round the wheel and then marks the lamps that have won. Spin waits for RingLight
 * to finish and starts Reveal, which ends the gold count, marks the lamps one after another and
 * goes on to ShowTovik. Grade, taken from the number of prizes, sets the rounds, the pace and the
 * final width of the light.
 */
namespace Tovik.Game;

// The light's way round the ring.
public sealed partial class RunHorseLampDlg
{
    private const int Lamps = TovikOptionsMgr.Lamps;
    private const float MarkPause = 0.2f;
    private const float CardsAfter = 1;

    /// <summary>For one, three and five prizes: the light's pace, and what shines behind the ring.</summary>
    public List<WheelGrade> grades = [];
    public List<Node> lightingFarmeList = [];
    public Image chestImage = null!;
    public Clip growClip = null!;

    public int turnsOne = 5;
    public int turnsTwo = 6;
    public int turnsThree = 7;
    public int turnsWait = 2;

    /// <summary>0, 1 or 2 for one, three or five prizes.</summary>
    private int Grade => targetIdList.Count / 2;

    private void SetLightingEffetActive(int id)
    {
        for (var i = 0; i < lightingFarmeList.Count; i++)
            lightingFarmeList[i].On = i == id;
        // An id of -1 puts out all frames but still shows the first chest, without motion or
        // sound.
        chestImage.picture = grades[Math.Max(0, id)].chest;
        chestImage.Node.Scale = new(1);
        if (id >= 0)
            chestImage.Node.Motion().Real().ScaleTo(1.35f, 0.1f).ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        if (id > 0)
            SoundSys.Instance?.PlayerSoundEffect(growClip);
    }

    private IEnumerator<Wait> Spin()
    {
        var turns = turnsOne + turnsWait + (Grade > 0 ? turnsTwo : 0) + (Grade > 1 ? turnsThree : 0);
        var ahead = Rand.Int(0, 10);
        var grade = 0;
        SetLightingEffetActive(0);
        // Start and count cancel out ahead: from target + 4 with 7 rounds of 16 lamps there are
        // 109 steps, and the last falls on target + 112, the target again.
        yield return Wait.Until(Run(new RingLight(itemList).Run(targetIdList[0] + ahead, Lamps * turns - ahead + 1, grades[Grade].lightingCurve, Width))!);
        // Reversed, so that the lamp on which the light stopped is marked last.
        Run(Reveal(Enumerable.Reverse(targetIdList)));

        int Width(int step)
        {
            // With 16 lamps and the default turns the light widens from 1 to 3 lamps at step 96,
            // and to 5 at step 192.
            if (grade < Grade && step == Lamps * (1 + turnsOne + grade * turnsTwo))
                SetLightingEffetActive(++grade);
            return 1 + 2 * grade;
        }
    }

    private IEnumerator<Wait> Reveal(IEnumerable<int> lamps)
    {
        skipBtnGo.On = false;
        // A short spin ends before the gold is counted.
        counting?.Stop();
        goldText.Write(goldNum);
        foreach (var lamp in lamps)
        {
            itemList[lamp].HideAll();
            itemList[lamp].ResultSelect();
            yield return Wait.Real(MarkPause);
        }
        yield return Wait.Real(CardsAfter);
        Run(ShowTovik());
    }
}
