/*
 * Draws one nest and acts on a tap on its box. InitData binds it to a place in the row, Draw sets
 * all that depends on the box's state, and OnFrame moves the bar and calls Draw again when the
 * state has changed. A tap opens a ready box and shows the details of any other.
 */
namespace Tovik.Game;

/// <summary>A nest with the box that ripens in it.</summary>
public sealed class UITimeBoxItem : Component
{
    private const string Hop = "Chapter_BoxIcon";
    private const string Tempting = "Tempt";

    private static readonly Color Asleep = new(0.78f, 0.75f, 0.88f);

    public Image iconImage = null!;
    public Node barGo = null!;

    /// <summary>How much of its time is over.</summary>
    public Image fillImage = null!;
    public Text timeText = null!;
    public Node cdOverGo = null!;
    public Node overLightGo = null!;

    /// <summary>Ripening, and locked.</summary>
    public Node stateGo_cdStay = null!;
    public Node stateGo_Idle = null!;

    private TimeBoxRecord? m_tb;
    /// <summary>
    /// The state last drawn, or -1 for an empty nest.
    /// </summary>
    private int shown = -1;

    private Animator Gait => iconImage.Get<Animator>()!;

    /// <param name="id">The place in the row of his boxes.</param>
    public void InitData(int id)
    {
        m_tb = BoxStageDataMgr.Instance.GetTimeBoxRecordByListId(id);
        Draw();
    }

    public void Btn_OnBoxClick()
    {
        if (m_tb == null)
            return;
        // Only opening needs a free pet cell, so the details can be seen without one.
        if (m_tb.state != BoxState.Ready)
            UIMgr.Instance.ShowDlg(UIDlgId.TimeBoxShow, m_tb.boxInsId);
        else if (PetDataMgr.Instance.ResidueCellNum() <= 0)
            UIMgr.Instance.ShowTip(UITipId.PetCellResidue);
        else
            BoxStageDataMgr.Instance.Operate(this, m_tb, BoxOperation.Open);
    }

    protected override void OnFrame()
    {
        // An empty nest, or a box with no time set, has nothing that moves.
        if (m_tb?.readyAt == null)
            return;
        // A box can ripen by the clock alone; comparing with the drawn state redraws it once and
        // not on each frame.
        if (m_tb.state != shown)
            Draw();
        fillImage.fill = m_tb.Ripeness;
    }

    private void Draw()
    {
        iconImage.Node.On = Get<Button>()!.usable = m_tb != null;
        // Set before the lines below, which all read it.
        shown = m_tb?.state ?? -1;
        (barGo.On, stateGo_Idle.On, stateGo_cdStay.On) = (shown is BoxState.Locked or BoxState.Unlocking, shown == BoxState.Locked, shown == BoxState.Unlocking);
        cdOverGo.On = overLightGo.On = shown == BoxState.Ready;
        if (m_tb == null)
            return;
        iconImage.picture = ItemFace.IconOf(m_tb.boxId);
        // Nothing ripens in its place, so it may begin.
        var mayBegin = shown == BoxState.Locked && !BoxStageDataMgr.Instance.IsCheckTimeBoxCd();
        // Dimmed only while locked with every ripening place taken. With one such place, a ready
        // box that is not yet opened keeps the others dim.
        iconImage.color = shown == BoxState.Locked && !mayBegin ? Asleep : Color.White;
        if (shown == BoxState.Ready || mayBegin)
            Gait.CrossFade(mayBegin ? Tempting : Hop);
        else
            Gait.Stop();
        var countdown = timeText.Get<UICountdown>()!;
        // Stopped first, so that the countdown of an earlier box does not run on over the text of
        // this one.
        countdown.Stop();
        // Without a set time the label gives the whole wait in words and the bar is empty; OnFrame
        // leaves both alone.
        if (m_tb.readyAt is { } moment)
            countdown.Until(moment);
        else
            (timeText.text, fillImage.fill) = (UICountdown.InWords(m_tb.Wait), 0);
    }
}
