namespace Tovik.Game;

// The light's way round the ring.
public sealed partial class RunHorseLampDlg
{
    private const int Lamps = TovikOptionsMgr.Lamps;
    private const float StepTime = 0.05f;
    private const float MarkPause = 0.2f;
    private const float CardsAfter = 1;

    /// <summary>Steps that follow each other faster than this share a tick: more would only buzz.</summary>
    private const float TickPause = 0.04f;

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
        var steps = Lamps * turns - ahead + 1;
        var (grade, left, silent) = (0, 0f, TickPause);
        SetLightingEffetActive(0);
        for (var step = 0; step < steps; step++)
        {
            if (grade < Grade && step == Lamps * (1 + turnsOne + grade * turnsTwo))
                SetLightingEffetActive(++grade);
            var first = targetIdList[0] + ahead + step;
            var pause = StepTime * grades[Grade].lightingCurve.At((float)step / steps);
            // The lamp that is left behind fades; those under the light stay lit however slowly it creeps.
            itemList[(first + Lamps - 1) % Lamps].FarmeLampTween(UIHorseLampItem.Light.Flash);
            for (var i = 0; i <= 2 * grade; i++)
                itemList[(first + i) % Lamps].FarmeLampTween(UIHorseLampItem.Light.Held);
            if (silent >= TickPause)
            {
                silent = 0;
                SoundSys.Instance?.PlaySoundTone(0, 0.6f, 1);
            }
            // What a frame is too long for one step is taken off the next ones.
            for (left += pause; left > 0; left -= RealTime.Delta, silent += RealTime.Delta)
                yield return Wait.Frame;
        }
        Run(Reveal(Enumerable.Reverse(targetIdList)));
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
