/*
 * Shows a tab's selection and red point, and passes taps to the dialog from InitData; before that
 * call they do nothing.
 */
namespace Tovik.Game;

/// <summary>A tab of the task dialog.</summary>
public sealed class UITaskBtn : Component
{
    public const int Daily = 1;
    public const int Achievements = 2;

    public int btn_type = Daily;
    public Node pointGo = null!;
    public Node selectGo = null!;

    private TaskDlg? taskDlg;

    public void InitData(TaskDlg dlg) => taskDlg = dlg;

    public void Select(int id) => selectGo.On = id == btn_type;

    public void RefreshPoint() => pointGo.On = btn_type == Daily ? TaskDataMgr.Instance.CheckRedPoint_DialyTask() : TaskDataMgr.Instance.CheckRedPoint_Achievement();

    public void Btn_OnSelectClick() => taskDlg?.SelectBtn(btn_type);

    protected override void OnEnable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent += RefreshPoint;
        // The event is heard only while the tab is enabled, so the point is read once here to
        // catch up.
        RefreshPoint();
    }

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= RefreshPoint;
}
