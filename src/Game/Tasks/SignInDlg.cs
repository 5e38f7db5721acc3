/*
 * Fills the calendar's days on opening and again whenever the main red points refresh, as long as
 * the dialog is enabled.
 */
namespace Tovik.Game;

/// <summary>A calendar of seven days, of which each login tears off one.</summary>
public sealed class SignInDlg : Component
{
    public List<UISignInItem> itemList = [];

    public void Refresh()
    {
        foreach (var day in itemList)
            day.InitData(this);
    }

    public void Close() => UIMgr.Instance.HideDlg(UIDlgId.SignIn);

    /// <summary>
    /// The button also invokes the dequeue action of WindowNodeControl, which Close alone leaves
    /// out.
    /// </summary>
    public void Btn_OnCloseClick()
    {
        Close();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnEnable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent += Refresh;
        Refresh();
    }

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= Refresh;
}
