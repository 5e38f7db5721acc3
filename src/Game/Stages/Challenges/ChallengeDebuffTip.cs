/*
 * Stops the game's time, brings in one line per handicap in force, leaves them up long enough to
 * read, and takes them away in reverse order. Then it restores time, hides itself and lets the
 * next queued event of the run proceed. All of it is one routine, which SetParams starts afresh.
 */
namespace Tovik.Game;

/// <summary>Holds the battle while the handicaps of a challenge slide in and out again.</summary>
public sealed class ChallengeDebuffTip : UIScreen<int>
{
    private const float Slide = 0.15f;
    private const float Rest = 0.5f;

    /// <summary>On top of the rest, for each line that there is to read.</summary>
    private const float Reading = 0.5f;

    public Text difficultText = null!;
    public List<UIDebuffItem> entryList = [];
    public Clip? slideClip;

    protected override void SetParams(int stageId)
    {
        foreach (var entry in entryList)
            entry.Node.On = false;
        StopRoutines();
        Run(Tween(stageId));
    }

    private IEnumerator<Wait> Tween(int stageId)
    {
        GameManager.Instance.SetTimeScale_Force(0);
        var (stage, difficulty) = (ConfigAssetsMgr.Instance._stageConfig[stageId], (int)GameInsideData.Instance.GetCurStageType);
        difficultText.text = Handicaps.NameOf(difficulty);
        Get<Group>()!.alpha = 0;
        // Fades and waits run on real time, because game time stands at 0 until the end.
        Node.Motion().Real().FadeTo(1, Slide);
        var shown = 0;
        for (; shown < entryList.Count && Handicaps.IsInForce(shown, difficulty); shown++)
        {
            yield return Wait.Real(Slide);
            entryList[shown].Node.On = true;
            entryList[shown].ShowText(Handicaps.TextOf(stage, shown, difficulty));
            entryList[shown].Move(shown, Slide);
            SoundSys.Instance?.PlayerSoundEffect(slideClip);
        }
        // Three lines stay for 0.5 + 0.5 * 3 = 2 seconds.
        yield return Wait.Real(Rest + Reading * shown);
        while (--shown >= 0)
        {
            yield return Wait.Real(Slide);
            entryList[shown].Remove(Slide);
        }
        Node.Motion().Real().FadeTo(0, Rest);
        yield return Wait.Real(Rest);
        GameManager.Instance.SetTimeScale_Recover();
        Hide();
        GameInsideData.Instance.DequeueEvent();
    }
}
