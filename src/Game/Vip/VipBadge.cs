/*
 * Stands for one page of the VIP dialog, larger and marked while that page is shown.
 */
namespace Tovik.Game;

/// <summary>A small badge that leads to the page of its level.</summary>
public sealed class VipBadge : Component
{
    private const float Chosen = 1.25f;

    public Image iconImage = null!;
    public Node selectGo = null!;

    private VipDlg dialog = null!;
    private int page;

    public void Init(VipDlg dialog, int page) => (this.dialog, this.page) = (dialog, page);

    public void Show(int shown, int reached)
    {
        selectGo.On = shown == page;
        Node.Scale = new(shown == page ? Chosen : 1);
        // Pages count from 0: with level 2 reached, pages 0 and 1 keep their colour and page 2 is
        // grey.
        iconImage.grey = reached <= page;
    }

    public void Btn_OnSelectClick() => dialog.GoTo(page);
}
