/*
 * Describes the requests about the account, each as a Call that pairs an Op with its named
 * arguments; a type parameter names the reply. The caller attaches what happens on an answer or a
 * failure, as the loading screen does with Ask, Then and Else. Game_Register also reads the user
 * name and password from Instance, so both must be in place before it is called. The quoted names
 * belong to the request and may differ from the C# parameters.
 */
namespace Tovik.Game;

// The session, the role and what it is told.
public sealed partial class ServerSystem
{
    public static Call UpdatePing() => new(Op.UpdatePing);

    public static Call Game_Init() => new(Op.Game_Init);

    /// <summary>Logs in, and makes the account if there is none of that name.</summary>
    public static Call<LoginReply> Game_Register(string advId) => new(Op.Game_Register,
        ("userName", Instance.UserName_Arraignment != NoReviewer ? Instance.UserName_Arraignment : Instance.UserName),
        ("password", Instance.Settings.password), ("advId", advId), ("extend", ExtendData()));

    /// <summary>
    /// All four amounts are fixed at 0, so this call can't carry any gain.
    /// </summary>
    public static Call ResultCheck() => new(Op.ResultCheck, ("gold", 0), ("diamonds", 0), ("expr", 0), ("strength", 0));

    /// <summary>
    /// The progress goes out as one string under newUserGuide, the name under which LoginReply
    /// brings it back.
    /// </summary>
    public static Call SendGuideData(string guideInfo) => new(Op.SendGuideData, ("newUserGuide", guideInfo));

    public static Call RoleTalentData() => new(Op.RoleTalentData);

    /// <summary>
    /// The talent's id travels as f_index.
    /// </summary>
    public static Call UnlockedRoleTalent(int talentId) => new(Op.UnlockedRoleTalent, ("f_index", talentId));

    public static Call<LevelUpReply> RoleLevelUp() => new(Op.RoleLevelUp);

    public static Call<LevelUpReply> GetLevelUpDoubleDiamond() => new(Op.GetLevelUpDoubleDiamond);

    /// <summary>Stamina: type 1 for a video, 2 for diamonds.</summary>
    public static Call<StaminaPurchasesReply> PowerExchange(int type) => new(Op.PowerExchange, ("type", type));

    public static Call<StaminaReply> RedPointCheck(IEnumerable<int> modeList) => new(Op.RedPointCheck, ("modules", Numbers(modeList)));

    public static Call SubmitStoryRecord(int id) => new(Op.SubmitStoryRecord, ("id", id));

    public static Call<AvatarsReply> GetRoleAvatarList() => new(Op.GetRoleAvatarList);

    /// <summary>Type 0 changes the name, 1 the avatar, 2 its frame.</summary>
    public static Call<RoleCardReply> ReviseRoleData(int avatar, int avatarFrame, string nickName, int type) =>
        new(Op.ReviseRoleData, ("avatar", avatar), ("avatarFrame", avatarFrame), ("nickName", nickName), ("type", type));

    public static Call<ItemReply> GetModuleVedioReward(int moduleId, int num) =>
        new(Op.GetModuleVedioReward, ("moduleId", moduleId), ("num", num));

    public static Call VedioSuccessEscalation() => new(Op.VedioSuccessEscalation);

    public static Call QuestionIntervest() => new(Op.QuestionIntervest);

    public static Call<ItemsReply> RedeemCode(string cdkey) => new(Op.RedeemCode, ("cdkey", cdkey));

    public static Call<MailsReply> GetRoleMailList(string language) => new(Op.GetRoleMailList, ("language", language));

    /// <summary>
    /// The argument is called index here but goes out as id.
    /// </summary>
    public static Call<ItemsReply> ReadRoleMail(int index) => new(Op.ReadRoleMail, ("id", index));

    public static Call<EarningsReply> OffLineShow() => new(Op.OffLineShow);

    public static Call<ItemsReply> OffLineGet() => new(Op.OffLineGet);

    /// <summary>Free after a video, else for stamina.</summary>
    public static Call<ItemsReply> OffLineFast(bool isVideo) => new(Op.OffLineFast, ("isFree", isVideo));

    public static Call<FreeBoxReply> GetFreeBoxData() => new(Op.GetFreeBoxData);

    public static Call<FreeBoxAwardReply> GetFreeBoxAward() => new(Op.GetFreeBoxAward);

    public static Call GetPropTest(int id, int num) => new(Op.GetPropTest, ("id", id), ("num", num));

    /// <summary>
    /// Shares Op.GameData with GameData_Add; the command tells them apart, and 1 needs no data.
    /// </summary>
    public static Call GameDataReset() => new(Op.GameData, ("command", 1));

    /// <summary>
    /// The item is nested, unlike in GetPropTest: GameData_Add(7, 3) sends command 2 and a data
    /// object with id 7 and num 3.
    /// </summary>
    public static Call GameData_Add(int id, int num) => new(Op.GameData, ("command", 2), ("data", Call.Object(("id", id), ("num", num))));
}
