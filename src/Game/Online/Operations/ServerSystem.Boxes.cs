namespace Tovik.Game;

// Box stages, boxes that take time, surprise boxes and the gold egg.
public sealed partial class ServerSystem
{
    public static Call StartBoxStageFight(int stageId) => new(Op.StartBoxStageFight, ("stageId", stageId));

    public static Call<WonBoxesReply> ResultBoxStageFight(int num, bool isSuccess, int stageId) =>
        new(Op.ResultBoxStageFight, ("pass", isSuccess ? 1 : 0), ("cnt", num), ("stageId", stageId));

    /// <summary>1 begins to unlock, 2 opens a box that is ready, 3 opens at once, 4 raises, 5 hastens.</summary>
    public static Call StageBoxOperate(string boxInsId, int operateId) =>
        new(Op.StageBoxOperate, ("boxInsId", boxInsId), ("op", operateId));

    public static Call GetBoxStageStarData() => new(Op.GetBoxStageStarData);

    public static Call GetBoxStageStarReaward(int index) => new(Op.GetBoxStageStarReaward, ("fIndex", index));

    public static Call GetStageBoxData() => new(Op.GetStageBoxData);

    public static Call GetBoxStageListData() => new(Op.GetBoxStageListData);

    public static Call GetEveryDayBoxData(int pickupType, int f_value) =>
        new(Op.GetEveryDayBoxData, ("pickupType", pickupType), ("f_value", f_value));

    public static Call GetAdditionsBox(bool additions) => new(Op.GetAdditionsBox, ("additions", additions));

    public static Call GetSurpriseBoxData() => new(Op.GetSurpriseBoxData);

    public static Call BuyBox(string boxId) => new(Op.BuyBox, ("boxId", boxId));

    public static Call BoxStageMopUp(int stageId, int typeId) => new(Op.BoxStageMopUp, ("stageId", stageId), ("type", typeId));

    public static Call OpenGoldEgg() => new(Op.OpenGoldEgg);
}
