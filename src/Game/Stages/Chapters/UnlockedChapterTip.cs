/*
 * Fades in over the menu, moves the menu to the new stage once it is opaque, and closes on a tap.
 * SetParams starts the fade, the sound and the delay side by side; isShowEnd links the delay to
 * the tap.
 */
namespace Tovik.Game;

/// <summary>A new chapter: its island rises out of the mist.</summary>
public sealed class UnlockedChapterTip : UIScreen<int>
{
    private const float ShownAtLeast = 1;

    public Text chapterText = null!;
    public Island island = null!;

    /// <summary>Tells that a tap closes it.</summary>
    public Node tipsGo = null!;
    public Clip? fanfare;

    private bool isShowEnd;

    public void Btn_OnCloseClick()
    {
        if (!isShowEnd)
            return;
        // Cleared at once, so that a second tap during the fade cannot hide the screen and advance
        // the window queue twice.
        isShowEnd = false;
        Node.Motion().Real().FadeTo(0, 0.2f).Then(() =>
        {
            Hide();
            WindowNodeControl.Instance?.OnDequeueActionInvoke();
        });
    }

    protected override void SetParams(int stageId)
    {
        var stage = ConfigAssetsMgr.Instance._stageConfig[stageId];
        chapterText.text = StageText.Name(stage);
        island.Show(stage);
        island.IsAlive = true;
        tipsGo.On = isShowEnd = false;
        Get<Group>()!.alpha = 0;
        Node.Motion().Real().FadeTo(1, 0.25f).Then(() => Reveal(stageId));
        SoundSys.Instance?.PlayerSoundEffect(fanfare);
        Delay.DelayInvoke(this, () => tipsGo.On = isShowEnd = true, ShownAtLeast, false);
    }

    /// <summary>Behind the clouds the menu goes on to it.</summary>
    private static void Reveal(int stageId)
    {
        // Selected first, because CreateStageItem reads the selection from the profile.
        PlayerDataMgr.Instance.SelectChapter(stageId);
        UIMenuBar.Instance?.PageOf(UIMenuBar.MenuType.Level)?.Find<UILevelAtNormal>()?.CreateStageItem();
    }
}
