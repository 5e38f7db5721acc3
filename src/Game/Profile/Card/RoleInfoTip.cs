/*
 * Previews an avatar or frame on the player's card and lets him put on one that he owns. Opening
 * the card goes through SelectAvatarType, which fills the cells for a tab, and on to SelectItem,
 * which redraws everything that depends on the choice; a click on a cell comes back to SelectItem
 * as well. The choice lives in curAvatarType and curSelectId, while UsedId reads from the profile
 * what is in use.
 */
namespace Tovik.Game;

/// <summary>The player's card: his name, and all avatars and frames to choose from. Nothing changes before the server has accepted it.</summary>
public sealed partial class RoleInfoTip : Component
{
    public Image avatarImage = null!;
    public Image avatarFrameImage = null!;
    public Text nameText = null!;
    public Text idText = null!;
    public Image vipImage = null!;
    public Node tokensGo = null!;

    /// <summary>Avatars first, then frames: what marks a tab as open, and as having something new.</summary>
    public List<Node> tabMarkList = [];
    public List<Node> tabRedList = [];

    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Text itemNameText = null!;
    public Text lockedText = null!;
    public Node useBtnGo = null!;
    public Node usedGo = null!;
    public Node lockGo = null!;

    /// <summary>
    /// SelectAvatarType reuses these cells for both tabs and hides the surplus, so the list can be
    /// longer than the tab on show.
    /// </summary>
    private readonly List<UIRoleAvatarItem> itemList = [];
    private Enums.AvatarType curAvatarType = Enums.AvatarType.Avatar;
    private int curSelectId = PalyerIconConfig.FirstAvatar;

    private int UsedId => curAvatarType == Enums.AvatarType.Avatar ? Record.avatarId : Record.avatarFrameId;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private static RoleInfoRecord Record => Profile.GetRoleInfoRecord();

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public void Btn_OnCloseClick() => UIMgr.Instance.HideTip(UITipId.RoleInfo);

    public void Btn_OnSeleceAvatarTypeClick(int id) => SelectAvatarType((Enums.AvatarType)id);

    public void Btn_OnUsedClick()
    {
        // Type and id are held fixed here because the player may select something else before the
        // answer comes: the profile gets what was asked for, the redraw after it what is selected
        // by then.
        var (type, id) = (curAvatarType, curSelectId);
        var (avatar, frame) = Previewed();
        ServerSystem.ReviseRoleData(avatar, frame, Record.name, (int)type)
            .Ask(_ => Profile.SelectRoleAvatar(type, id))
            .Then(this, () => SelectItem(curSelectId));
    }

    public void SelectItem(int itemId)
    {
        curSelectId = itemId;
        foreach (var cell in itemList)
        {
            cell.Selected(itemId);
            cell.Used(UsedId);
        }
        var (avatar, frame) = Previewed();
        (avatarImage.picture, avatarFrameImage.picture) = (ItemFace.IconOf(avatar), ItemFace.FrameOf(frame));
        // True means owned, despite the method's name. It leaves exactly one of three marks on:
        // the lock when not owned, otherwise the used mark or the use button.
        var isOwned = Profile.CheckAvatarLocked(curAvatarType, itemId);
        itemNameText.text = NameOf(itemId);
        lockedText.text = isOwned ? LanguageMgr.GetMessageByTextId(Tables._itemConfig[itemId].desId) : Condition(Tables._PalyerIconConfig[itemId]);
        (useBtnGo.On, usedGo.On, lockGo.On) = (isOwned && itemId != UsedId, isOwned && itemId == UsedId, !isOwned);
        // Read again at each selection, because a clicked cell marks its item as seen just before;
        // the tab's dot goes out with its last unseen item.
        for (var i = 0; i < tabRedList.Count; i++)
            tabRedList[i].On = Profile.CheckAvatarRedPointByType(TypeOfTab(i));
    }

    protected override void OnEnable()
    {
        idText.text = $"ID:{AppData.Instance.roleID}";
        VipDataMgr.Instance.ShowNumber(vipImage);
        tokensGo.On = CurrencyMgr.Instance.GetTokensById(PayInfo.Token) > 0;
        SelectAvatarType(Enums.AvatarType.Avatar);
        RefreshNameInfo();
        namePanelGo.On = false;
    }

    /// <summary>
    /// Tabs are matched by position: index 0 is Avatar and index 1 the enum value after it, so both
    /// tab lists must keep that order.
    /// </summary>
    private static Enums.AvatarType TypeOfTab(int index) => Enums.AvatarType.Avatar + index;

    private static string NameOf(int itemId) => LanguageMgr.GetMessageByTextId(Tables._itemConfig[itemId].nameId);

    /// <summary>Players know heroes, pets and stages by their names, not by their ids.</summary>
    private static string Condition(PalyerIconInfo row) => LanguageMgr.Format(row.languageId, row.lockedType switch
    {
        AvatarLock.Item => NameOf(row.lockValue),
        AvatarLock.Stage => StageText.Number(Tables._stageConfig.GetInfo(row.lockValue)!),
        AvatarLock.PetForm => LanguageMgr.GetMessageByTextId(Tables._petConfig.Rows.First(pet => pet.formId == row.lockValue).nameId),
        _ => $"{row.lockValue}",
    });

    /// <summary>
    /// Pairs the selection with the part that stays as it is. With avatar 3 and frame 8 in use,
    /// selecting frame 9 gives (3, 9).
    /// </summary>
    private (int Avatar, int Frame) Previewed() => curAvatarType == Enums.AvatarType.Avatar ? (curSelectId, Record.avatarFrameId) : (Record.avatarId, curSelectId);

    private void SelectAvatarType(Enums.AvatarType type)
    {
        // Has to come before SelectItem, since UsedId, Previewed and the ownership check all go by
        // the type.
        curAvatarType = type;
        for (var i = 0; i < tabMarkList.Count; i++)
            tabMarkList[i].On = TypeOfTab(i) == type;
        var rows = Tables._PalyerIconConfig.GetInfoList(type);
        while (itemList.Count < rows.Count)
            itemList.Add(itemGo.Make(groupTrans).Get<UIRoleAvatarItem>()!);
        // The condition is an assignment: it shows or hides the cell and fills it only when shown.
        // After a tab of 12 rows, one of 8 hides the last four cells.
        for (var i = 0; i < itemList.Count; i++)
            if (itemList[i].Node.On = i < rows.Count)
                itemList[i].InitData(rows[i].itemId, type, this);
        SelectItem(UsedId);
    }
}
