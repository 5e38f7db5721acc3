/*
 * Brings the day's entries into place one after another and only then lets a tap close the tip.
 * Each time it is enabled, it resets its state and fills the slots from the profile's entry list.
 * Two separate timers follow: Present fades the background and moves the slots, while a 2.8 second
 * delay unlocks closing.
 */
namespace Tovik.Game;

/// <summary>Presents the day's entries one by one.</summary>
public sealed class DailyBuffShowTip : Component
{
    private const float Lowest = 300;
    private const float Step = 150;

    public List<UIDailyBuffShowItem> dailyBuffList = [];

    /// <summary>Tells that a tap closes it.</summary>
    public Node tipsGo = null!;
    public Image bgImage = null!;

    private bool isPointClick;
    private float bgAphal;

    /// <summary>
    /// Read once here, because OnEnable sets the alpha to 0 and the fade needs the value to return
    /// to.
    /// </summary>
    protected override void OnWake() => bgAphal = bgImage.color.A;

    protected override void OnEnable()
    {
        tipsGo.On = isPointClick = false;
        bgImage.color = bgImage.color with { A = 0 };
        Delay.DelayInvoke(this, AllowClosing, 2.8f, true);
        var entries = PlayerDataMgr.Instance.buffEntryList;
        for (var i = 0; i < dailyBuffList.Count; i++)
        {
            // Slots beyond the end of the entry list are switched off and left unfilled.
            if (!(dailyBuffList[i].Node.On = i < entries.Count))
                continue;
            dailyBuffList[i].InitData(entries[i]);
            dailyBuffList[i].Node.Area!.Offset = new(0, PlaceOf(i) + World.Current.Display.Canvas.Y / 2);
        }
        Run(Present());
    }

    public void Btn_OnCloseClick()
    {
        if (isPointClick)
            Get<NewUITip>()!.Hide();
    }

    private static float PlaceOf(int index) => index * Step + Lowest;

    private void AllowClosing() => tipsGo.On = isPointClick = true;

    private IEnumerator<Wait> Present()
    {
        yield return Wait.Seconds(2);
        bgImage.Node.Motion().FadeTo(bgAphal, 0.2f);
        for (var i = 0; i < dailyBuffList.Count; i++)
        {
            dailyBuffList[i].Node.Motion().OffsetYTo(PlaceOf(i), 0.5f).Ease(Ease.OutBack);
            yield return Wait.Seconds(0.3f);
        }
    }
}
