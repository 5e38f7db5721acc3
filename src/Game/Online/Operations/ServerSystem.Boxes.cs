/*
 * Describes the requests for boxes, from stage runs and timed boxes to shops and privileges, each
 * as a Call with the reply it expects. Enum arguments go out as their numbers, so renumbering
 * BoxOperation or MopUp would change what the server is asked. No state is kept here: ids such as
 * stageId or boxInsId have to be supplied by the caller each time.
 */
namespace Tovik.Game;

// Box stages, boxes that take time, surprise boxes, call boxes and the gold egg.
public sealed partial class ServerSystem
{
    public static Call<BoxRunReply> StartBoxStageFight(int stageId) => new(Op.StartBoxStageFight, ("stageId", stageId));

    /// <summary>
    /// The outcome goes out as a number and num as cnt: (3, true, 12) sends pass 1, cnt 3 and
    /// stageId 12.
    /// </summary>
    public static Call<WonBoxesReply> ResultBoxStageFight(int num, bool isSuccess, int stageId) =>
        new(Op.ResultBoxStageFight, ("pass", isSuccess ? 1 : 0), ("cnt", num), ("stageId", stageId));

    /// <summary>
    /// One Op serves every action on a box; only the number in op tells them apart.
    /// </summary>
    public static Call<BoxReply> StageBoxOperate(string boxInsId, BoxOperation operateId) =>
        new(Op.StageBoxOperate, ("boxInsId", boxInsId), ("op", (int)operateId));

    public static Call<StarsReply> GetBoxStageStarData() => new(Op.GetBoxStageStarData);

    public static Call<ItemsReply> GetBoxStageStarReaward(int index) => new(Op.GetBoxStageStarReaward, ("fIndex", index));

    public static Call<TimeBoxesReply> GetStageBoxData() => new(Op.GetStageBoxData);

    public static Call<BoxStagesReply> GetBoxStageListData() => new(Op.GetBoxStageListData);

    public static Call<SurpriseBoxState> GetEveryDayBoxData(int pickupType, int f_value) =>
        new(Op.GetEveryDayBoxData, ("pickupType", pickupType), ("f_value", f_value));

    /// <summary>
    /// The flag is passed on as a bool, not as 1 or 0 like pass above.
    /// </summary>
    public static Call<SurpriseBoxState> GetAdditionsBox(bool additions) => new(Op.GetAdditionsBox, ("additions", additions));

    public static Call<SurpriseBoxesReply> GetSurpriseBoxData() => new(Op.GetSurpriseBoxData);

    public static Call<ItemsReply> BuyBox(string boxId) => new(Op.BuyBox, ("boxId", boxId));

    public static Call<MopUpReply> BoxStageMopUp(int stageId, MopUp typeId) => new(Op.BoxStageMopUp, ("stageId", stageId), ("type", (int)typeId));

    public static Call<EggReply> OpenGoldEgg() => new(Op.OpenGoldEgg);

    public static Call<CallBoxesReply> CallBoxShopData() => new(Op.CallBoxShopData);

    public static Call<ItemsReply> BuyCallShopGift(int callId, int goodsId) => new(Op.BuyCallShopGift, ("callId", callId), ("goodsId", goodsId));

    public static Call<ItemsReply> OpenCallBox(int callId, int times) => new(Op.OpenCallBox, ("callId", callId), ("times", times));

    /// <summary>
    /// Asks by payId, not by the callId that the other call box requests use.
    /// </summary>
    public static Call<ItemsReply> GetCallBoxPrivilegeAward(int payId) => new(Op.GetCallBoxPrivilegeAward, ("payId", payId));

    public static Call<BoxPrivilegeReply> PetPrivilegeData() => new(Op.PetPrivilegeData);

    public static Call<ItemsReply> PetPrivilege_Reward() => new(Op.PetPrivilege_Reward);
}
