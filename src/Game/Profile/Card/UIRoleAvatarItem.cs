/*
 * Draws one choice in the grid of RoleInfoTip and hands clicks back to it. Cells are reused, so
 * InitData must give the cell its item before Selected and Used can compare ids with it.
 */
namespace Tovik.Game;

/// <summary>An avatar or a frame on the player's card.</summary>
public sealed class UIRoleAvatarItem : Component
{
    public Image iconImage = null!;
    public Node redPointGo = null!;
    public Node usedGo = null!;
    public Node selectGo = null!;
    public Node lockGo = null!;

    private int m_ItemId;
    private RoleInfoTip m_Tip = null!;

    public void InitData(int itemId, Enums.AvatarType type, RoleInfoTip tip)
    {
        (m_ItemId, m_Tip) = (itemId, tip);
        iconImage.picture = ItemFace.IconOf(itemId);
        redPointGo.On = PlayerDataMgr.Instance.CheckAvatarRedPoint(itemId);
        iconImage.grey = lockGo.On = !PlayerDataMgr.Instance.CheckAvatarLocked(type, itemId);
    }

    public void Selected(int itemId) => selectGo.On = itemId == m_ItemId;

    public void Used(int itemId) => usedGo.On = itemId == m_ItemId;

    public void Btn_OnSelectClick()
    {
        // Has to precede SelectItem, which reads the unseen marks again for the dots on the tabs.
        PlayerDataMgr.Instance.SetNewAvatarIdList(m_ItemId);
        m_Tip.SelectItem(m_ItemId);
        redPointGo.On = false;
    }
}
