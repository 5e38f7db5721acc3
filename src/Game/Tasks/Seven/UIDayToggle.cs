/*
 * Draws one day's button in the row of a seven-day event and hands a press to the dialog. Refresh
 * has to run first: it stores the event's day and the dialog, which Btn_OnSelectClick and
 * IsAllClaimed read. A day after the event's own day is locked, and pressing it only shows a
 * refusal.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A day of a seven-day event. The chosen one stands out of the row.</summary>
public sealed class UIDayToggle : Component
{
    private const int LockedText = 9010004;
    private static readonly Vector2 Small = new(138, 150);
    private static readonly Vector2 Large = new(170, 196);

    public int dayId = 1;
    public Text dayText = null!;
    public Node lockGo = null!;
    public Node doneGo = null!;
    public Node redPointGo = null!;

    private int curDay;
    private SevenDayDlg _dlg = null!;

    /// <param name="day">The event's own day.</param>
    /// <param name="selected">The one whose goals are shown.</param>
    public void Refresh(int day, int selected, SevenDayDlg dlg)
    {
        (curDay, _dlg) = (day, dlg);
        var isSelected = selected == dayId;
        (Node.Area!.Size, Node.Area.Offset) = (isSelected ? Large : Small, Node.Area.Offset with { Y = isSelected ? 14 : -6 });
        dayText.size = isSelected ? 100 : 72;
        lockGo.On = day < dayId;
        // The chosen day hides its mark even when all its goals are claimed.
        doneGo.On = !isSelected && IsAllClaimed();
        redPointGo.On = day >= dayId && SevenDayDataMgr.Instance.IsHaveFinishTask(dayId, dlg.curActivityId);
    }

    public void Btn_OnSelectClick()
    {
        if (curDay >= dayId)
            _dlg.SelectDay(dayId);
        else
            Toast.Refuse(LockedText);
    }

    /// <summary>
    /// TrueForAll is true for an empty list, so a day without goals counts as claimed.
    /// </summary>
    private bool IsAllClaimed() => SevenDayDataMgr.TasksOf(_dlg.curActivityId).GetInfoList(dayId, _dlg.curActivityId)
        .TrueForAll(goal => SevenDayDataMgr.Instance.GetTaskRecord(dayId, goal.missionId, _dlg.curActivityId).stateId == TaskState.Claimed);
}
