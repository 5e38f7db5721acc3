/*
 * Builds the requests for the player's level, stamina, avatars and name. `ReviseRoleData` sends
 * avatar, frame and name together whatever its `type` says, so a caller has to fill in all of them
 * even to change one.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<LevelUpReply> RoleLevelUp() => new(Op.RoleLevelUp);

    /// <summary>
    /// Shares `LevelUpReply` with `RoleLevelUp`; only the `Op` differs.
    /// </summary>
    public static Call<LevelUpReply> GetLevelUpDoubleDiamond() => new(Op.GetLevelUpDoubleDiamond);

    /// <summary>Stamina: type 1 for a video, 2 for diamonds.</summary>
    public static Call<StaminaPurchasesReply> PowerExchange(int type) => new(Op.PowerExchange, ("type", type));

    /// <summary>
    /// The modes go out under the key `modules`, and the answer is typed as a `StaminaReply`.
    /// </summary>
    public static Call<StaminaReply> RedPointCheck(IEnumerable<int> modeList) => new(Op.RedPointCheck, ("modules", Numbers(modeList)));

    public static Call<AvatarsReply> GetRoleAvatarList() => new(Op.GetRoleAvatarList);

    /// <summary>Type 0 changes the name, 1 the avatar, 2 its frame.</summary>
    public static Call<RoleCardReply> ReviseRoleData(int avatar, int avatarFrame, string nickName, int type) =>
        new(Op.ReviseRoleData, ("avatar", avatar), ("avatarFrame", avatarFrame), ("nickName", nickName), ("type", type));

    public static Call<ItemReply> GetModuleVedioReward(int moduleId, int num) =>
        new(Op.GetModuleVedioReward, ("moduleId", moduleId), ("num", num));

    public static Call QuestionIntervest() => new(Op.QuestionIntervest);
}
