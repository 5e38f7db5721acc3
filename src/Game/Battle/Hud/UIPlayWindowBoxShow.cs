namespace Tovik.Game;

/// <summary>The slot of a box stage's chest: grey until it is won.</summary>
public sealed class UIPlayWindowBoxShow : Component
{
    public Node greyBox = null!;
    public Image iconImage = null!;
    public Node closeGo = null!;

    /// <summary>Only on the start dialog's cells.</summary>
    public Node? questionGo;
    public Node? forkGo;

    private bool m_IsShow;

    /// <param name="isShow">The stage has a chest for this slot.</param>
    public void InitData(bool isShow, int boxId)
    {
        m_IsShow = greyBox.On = isShow;
        iconImage.Node.On = false;
        closeGo.On = !isShow;
        if (isShow && ConfigAssetsMgr.Instance._itemConfig.GetInfo(boxId) is { } box)
            iconImage.picture = ConfigAssetsMgr.Instance.itemSpriteConfig.GetSprite(box.iconName);
    }

    /// <summary>The chest was won.</summary>
    public void SetIcon()
    {
        if (m_IsShow)
            (greyBox.On, iconImage.Node.On) = (false, true);
    }

    public void SetBox(bool isFull)
    {
        questionGo?.On = isFull;
        forkGo?.On = !isFull;
    }
}
