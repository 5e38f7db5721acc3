/*
 * Answers which avatars and frames the player owns, which he shows and which he has not looked at.
 * The LoadingRoleInfoData overloads fill roleRecord from the server's replies, while the unseen
 * marks are kept in AppData and saved with it. The two are independent: NewAvatarIdCheckIn can
 * mark an item as new that is not in the owned lists. Renaming, adding and selecting raise
 * OnRoleInfoChangeRefreshAction; loading does not.
 */
using System.Globalization;

namespace Tovik.Game;

// The name, and the avatars and frames: those owned, those shown, and those not yet looked at.
public sealed partial class PlayerDataMgr
{
    private const int Unseen = 0;
    private const int Seen = 1;

    public DateTime registerDate;
    public RoleInfoRecord roleRecord = new() { name = "player:" + AppData.Instance.roleID };

    public event Action? OnRoleInfoChangeRefreshAction;

    public DateTime GetRegisterDateTime => registerDate;

    /// <summary>
    /// The list inside the save itself, so a change to it lasts only if AppData.SaveData follows.
    /// </summary>
    private static List<NewAvatarRecord> NewAvatars => AppData.Instance.newAvatarIdList;

    /// <summary>Unix milliseconds as local time. A text that is no such time means long ago.</summary>
    public static DateTime DateTimeChange(string text)
    {
        // The range is checked because FromUnixTimeMilliseconds throws beyond it. Null, other
        // text, and negative or too large numbers all become stamp 0, the Unix epoch.
        var isTime = long.TryParse(text, CultureInfo.InvariantCulture, out var stamp) && stamp >= 0 && stamp <= DateTimeOffset.MaxValue.ToUnixTimeMilliseconds();
        return DateTimeOffset.FromUnixTimeMilliseconds(isTime ? stamp : 0).LocalDateTime;
    }

    public void LoadingRoleInfoData(LoginReply login)
    {
        roleRecord.name = login.nickName;
        // A 0 from the server counts as nothing chosen, here and for the frame below, and becomes
        // the first one.
        roleRecord.avatarId = login.avatar == 0 ? PalyerIconConfig.FirstAvatar : login.avatar;
        roleRecord.avatarFrameId = login.avatarFrame == 0 ? PalyerIconConfig.FirstFrame : login.avatarFrame;
        roleRecord.expireTime = DateTimeChange(login.nickNameUpdateTime);
        roleRecord.exchangNameNum = login.nickNameUpdateTimes;
        registerDate = DateTimeChange(login.registerTime);
    }

    public void LoadingRoleInfoData(AvatarsReply reply)
    {
        // The first avatar and frame are put in front, so they are owned even if the reply leaves
        // them out; Distinct drops them where it names them again. A lookup gives an empty group
        // for a missing type, so neither list needs a check.
        var owned = reply.avatars.Prepend(PalyerIconConfig.FirstFrame).Prepend(PalyerIconConfig.FirstAvatar).Distinct().ToLookup(TypeOfAvatar);
        roleRecord.avatarList = [.. owned[Enums.AvatarType.Avatar]];
        roleRecord.avatarFrameList = [.. owned[Enums.AvatarType.AvatarFrame]];
    }

    public RoleInfoRecord GetRoleInfoRecord() => roleRecord;

    public void WriteRoleName(string name, string nickNameUpdateTime)
    {
        (roleRecord.name, roleRecord.expireTime) = (name, DateTimeChange(nickNameUpdateTime));
        // Counted here without a number from the server; the next login overwrites it.
        roleRecord.exchangNameNum++;
        OnRoleInfoChangeRefreshAction.Raise();
    }

    /// <summary>True when he owns it.</summary>
    public bool CheckAvatarLocked(Enums.AvatarType type, int itemId) => OwnedAvatars(type)?.Contains(itemId) == true;

    /// <summary>The same for an item of any kind.</summary>
    public bool OwnsAvatar(int itemId) => Items.KindOf(itemId) is ItemKind.Avatar or ItemKind.AvatarFrame && CheckAvatarLocked(TypeOfAvatar(itemId), itemId);

    public void AddRoleAvatarId(Enums.AvatarType type, int itemId)
    {
        // Keeps the owned list free of duplicates. For a type that has no list nothing is added,
        // yet the item is still marked as new below.
        if (!CheckAvatarLocked(type, itemId))
            OwnedAvatars(type)?.Add(itemId);
        AddNewAvatarIdList(itemId);
        OnRoleInfoChangeRefreshAction.Raise();
    }

    public void SelectRoleAvatar(Enums.AvatarType type, int itemId)
    {
        // An item that he doesn't own leaves the card as it was, though listeners are told to
        // redraw either way.
        if (CheckAvatarLocked(type, itemId))
        {
            if (type == Enums.AvatarType.Avatar)
                roleRecord.avatarId = itemId;
            else
                roleRecord.avatarFrameId = itemId;
        }
        OnRoleInfoChangeRefreshAction.Raise();
    }

    /// <summary>Marks as new whatever has waited for this <see cref="AvatarLock"/>. Whether he owns it is for the server to say.</summary>
    public void NewAvatarIdCheckIn(int lockedType, int value)
    {
        foreach (var avatar in Tables._PalyerIconConfig.GetInfoList(lockedType))
            if (avatar.lockValue == value)
                AddNewAvatarIdList(avatar.itemId);
    }

    /// <summary>Each one is new only once.</summary>
    public void AddNewAvatarIdList(int avatarId)
    {
        // Seen records stay in the list, so an item that was looked at is found here too and does
        // not turn new again.
        if (NewAvatar(avatarId) != null)
            return;
        NewAvatars.Add(new() { state = Unseen, avatarId = avatarId });
        AppData.SaveData();
    }

    /// <summary>He has looked at it.</summary>
    public void SetNewAvatarIdList(int avatarId)
    {
        // An item without a record matches nothing and gets none; one already seen isn't saved
        // again.
        if (NewAvatar(avatarId) is { state: not Seen } record)
        {
            record.state = Seen;
            AppData.SaveData();
        }
        RefreshRedPoints();
    }

    public bool CheckAvatarRedPoint(int avatarId) => NewAvatar(avatarId) is { state: Unseen };

    public bool CheckAvatarRedPoint() => NewAvatars.Exists(static record => record.state == Unseen);

    public bool CheckAvatarRedPointByType(Enums.AvatarType type)
    {
        // A record holds only id and state, so the type is worked out from the id.
        foreach (var record in NewAvatars)
            if (record.state == Unseen && TypeOfAvatar(record.avatarId) == type)
                return true;
        return false;
    }

    /// <summary>
    /// Whatever is not an avatar counts as a frame, which is why OwnsAvatar checks the kind before
    /// it asks.
    /// </summary>
    private static Enums.AvatarType TypeOfAvatar(int id) => Items.KindOf(id) == ItemKind.Avatar ? Enums.AvatarType.Avatar : Enums.AvatarType.AvatarFrame;

    private static NewAvatarRecord? NewAvatar(int avatarId)
    {
        foreach (var record in NewAvatars)
            if (record.avatarId == avatarId)
                return record;
        return null;
    }

    /// <summary>
    /// Hands out the card's own list, not a copy: AddRoleAvatarId adds to it directly. Null for
    /// other types, which callers read as owning nothing.
    /// </summary>
    private List<int>? OwnedAvatars(Enums.AvatarType type) => type switch
    {
        Enums.AvatarType.Avatar => roleRecord.avatarList,
        Enums.AvatarType.AvatarFrame => roleRecord.avatarFrameList,
        _ => null,
    };
}
