namespace Tovik.Game;

/// <summary>The limited event. Each opening makes its panel anew, since a bundle may have brought another.</summary>
public sealed class ActivityGiftDlg : Component
{
    private const string Panel = "ActivityPanel";

    public Node parentTrans = null!;

    private Node? curActiveGo;

    public void Btn_OnCloseClick()
    {
        Get<NewUIDlg>()!.Hide();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnEnable()
    {
        curActiveGo?.Destroy();
        curActiveGo = ConfigAssetsMgr.Instance._eventPanelConfig.GetObject(Panel)?.Make(parentTrans);
        curActiveGo?.Get<ActivityGiftPanel>()!.Create(this);
    }
}
