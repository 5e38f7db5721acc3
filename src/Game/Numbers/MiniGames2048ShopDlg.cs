namespace Tovik.Game;

/// <summary>Where the board's tools are sold.</summary>
public sealed class MiniGames2048ShopDlg : Component
{
    public void Btn_OnCloseClick() => Get<AbstractUIPopup>()!.Hide();
}
