/*
 * Plays a list of story lines on a panel that slides up from below while the game is paused.
 * SetParams resets the state and starts Begin, which waits, fades the background in and calls
 * MoveUp to bring in the speaker and write the line. A tap then either completes the writing or
 * slides the panel down to NextLine, until TheEnd closes the tip, settles how the game goes on,
 * and reports the last line's index. The flags isMoveStay and isWriting say which of these phases
 * is running.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A short dialogue in a run. Only the play flag holds the field meanwhile, so everything here goes by real time.</summary>
public sealed class StoryTip : UIScreen<List<StoryInfo>>
{
    private const float MoveTime = 0.5f;
    private const float FadeTime = 0.3f;
    private const float TapRest = 0.5f;
    private const float CameraTime = 1;

    public Node moveTrans = null!;
    public UIStoryItem leftItem = null!;
    public UIStoryItem rightItem = null!;
    public UIStoryItem centerItem = null!;
    public Image bgImage = null!;
    public Node nextGo = null!;
    public Vector2 downVec3 = new(0, -1500);
    public Vector2 centerVec3;

    private List<StoryInfo> storyList = [];
    private int stepId;
    private float bgAlpha;
    private bool isMoveStay;
    private bool isWriting;
    private double nextTapAt;
    private Tween moveSequene;

    /// <summary>
    /// stepId counts from 1, so this can be read only while a story is loaded; TheEnd empties the
    /// list.
    /// </summary>
    private StoryInfo Line => storyList[stepId - 1];

    /// <summary>
    /// An objectId that is neither Left nor Right goes to the centre.
    /// </summary>
    private UIStoryItem Item => Line.objectId switch { StoryInfo.Left => leftItem, StoryInfo.Right => rightItem, _ => centerItem };

    /// <summary>Completes the line that is being written, or goes on to the next.</summary>
    public void Btn_OnNextClick()
    {
        // Taps are dropped while the panel is away or sliding, and for half a second after one
        // that counted.
        if (isMoveStay || RealTime.Now < nextTapAt)
            return;
        nextTapAt = RealTime.Now + TapRest;
        if (isWriting)
        {
            // Completing the text this way doesn't call back, so the flag is cleared here;
            // otherwise the next tap would complete the same line again instead of moving on.
            isWriting = false;
            Item.NextClick();
        }
        else
            Move(downVec3, NextLine);
    }

    public void Btn_OnSkipClick() => TheEnd();

    /// <summary>The tip is free before anybody hears of the end: what follows may tell a story of its own.</summary>
    public void TheEnd()
    {
        // Taken before the list is emptied. A second call finds no line and returns below, so the
        // end is raised and reported once for a story.
        var last = storyList.LastOrDefault();
        storyList = [];
        moveSequene.Stop();
        Hide();
        if (last == null)
            return;
        // After the last boss dies the result click takes the place of resuming, and after
        // FirstSkillSelect the game isn't resumed here.
        if (last.type == Enums.StoryType.LastBoss_Die)
            EnemySpawnerMgr.Instance.ResultClick(true);
        else if (last.type != Enums.StoryType.FirstSkillSelect)
            GameManager.Instance.ContinueGame();
        if (last.type is Enums.StoryType.LastBoss_Enter or Enums.StoryType.LastBoss_Die)
            LeaveTheBoss();
        PlayerDataMgr.Instance.OnStoryStartOrEndAction.Raise(last.type, false);
        Report(last.index);
    }

    /// <summary>
    /// Kept before SetParams sets the alpha to 0, as the value that Begin fades back to.
    /// </summary>
    protected override void OnWake() => bgAlpha = bgImage.color.A;

    /// <summary>Before words have come there is nothing for the keys to press.</summary>
    protected override void OnFrame()
    {
        if (isMoveStay)
            World.Current.Keys.TakeStick();
    }

    protected override void SetNoParams() => TheEnd();

    protected override void SetParams(List<StoryInfo> lines)
    {
        // A story may replace one that is still playing, so the old opening and slide are stopped
        // before the list and step change under them.
        StopRoutines();
        moveSequene.Stop();
        storyList = lines;
        stepId = 1;
        isWriting = false;
        // Blocks taps through the opening wait as well, until the first slide has arrived.
        isMoveStay = true;
        nextTapAt = 0;
        moveTrans.Area!.Offset = downVec3;
        bgImage.color = bgImage.color with { A = 0 };
        nextGo.On = false;
        GameManager.Instance.PauseGame();
        // Line reads the first entry here, so the list must hold at least one and stepId must
        // already be 1.
        PlayerDataMgr.Instance.OnStoryStartOrEndAction.Raise(Line.type, true);
        Run(Begin());
    }

    private static void LeaveTheBoss()
    {
        Player.Instance.StopWalkToBoss();
        CameraFollow.Instance.MoveToPlayerUp(CameraTime);
        PlayWindow.Instance?.AnimationPlay(true);
    }

    /// <summary>Nobody tries again: a dialogue that the server hasn't taken is told once more.</summary>
    private static void Report(int index) => ServerSystem.SubmitStoryRecord(index)
        .Tell(() => PlayerDataMgr.Instance.AddStoryId(index))
        .Else(_ => Debugger.LogError($"剧情上报失败 ： {index}"));

    private IEnumerator<Wait> Begin()
    {
        // The prop is made before the wait, so it is there while the panel is still away.
        if (Line is { type: Enums.StoryType.LastBoss_Die, creatPropId: > 0 })
            EnemySpawnerMgr.Instance.CreateStoryProp(Line.creatPropId);
        yield return Wait.Real(Line.time_forward);
        bgImage.Motion().Real().FadeTo(bgAlpha, FadeTime);
        MoveUp();
        nextGo.On = true;
    }

    private void NextLine()
    {
        // With three lines, the call made at step 3 raises stepId to 4 and ends the story.
        if (++stepId > storyList.Count)
            TheEnd();
        else
            MoveUp();
    }

    private void MoveUp()
    {
        foreach (var item in (ReadOnlySpan<UIStoryItem>)[leftItem, rightItem, centerItem])
            item.Node.On = item == Item;
        Item.SetIcon(Line);
        Move(centerVec3, () =>
        {
            (isMoveStay, isWriting) = (false, true);
            Item.StartWriting(Line.desId, () => isWriting = false);
        });
    }

    private void Move(Vector2 to, Action then)
    {
        // Only the callback in MoveUp clears this, so it stays set from the start of the slide
        // down until the next line is up.
        isMoveStay = true;
        moveSequene.Stop();
        moveSequene = moveTrans.Motion().Real().OffsetTo(to, MoveTime).Then(then);
    }
}
