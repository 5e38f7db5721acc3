namespace Tovik.Game;

/// <summary>A grand prize, large enough for the middle of a page. Whatever has no picture of its own is shown by its icon.</summary>
public sealed class GrandPicture : Component
{
    public Image image = null!;
    public List<Own> pictures = [];

    private int shown;

    public void Show(int itemId)
    {
        shown = itemId;
        image.picture = pictures.Find(own => own.itemId == itemId)?.picture ?? ItemFace.IconOf(itemId);
    }

    public void Btn_OnShowDesClick() => UIAwardItem.Tell(shown, image.Node);

    public sealed class Own
    {
        public int itemId;
        public Picture picture = null!;
    }
}
