namespace Tovik.Game;

/// <summary>The bag has no place for what a chest may hold.</summary>
public sealed class PetCellResidueTip : Component
{
    public void Btn_OnGoPetPanelClick()
    {
        UIMgr.Instance.HideAllDlgAndTip();
        UIMenuBar.Instance?.OnChangePanel(UIMenuBar.MenuType.Pet);
    }

    public void Btn_OnCloseClick() => UIMgr.Instance.HideTip(UITipId.PetCellResidue);
}
