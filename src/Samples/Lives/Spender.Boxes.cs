using Tovik.Server;

namespace Tovik.Samples;

// The time boxes: he mops up what is free, opens what has ripened, lets the dearest ripen next, and takes the pet out of the egg.
public sealed partial class Spender
{
    public void TendBoxes()
    {
        if (!HasPassed(GameParam.UnLockChapter_Pet))
            return;
        foreach (var box in Boxes())
            Do(Op.StageBoxOperate, new { box.boxInsId, op = (int)BoxOperation.Open });
        foreach (var box in Boxes())
            Do(Op.StageBoxOperate, new { box.boxInsId, op = (int)BoxOperation.Unlock });
        foreach (var star in tables._boxStageRewardConfig.Keys)
            Do(Op.GetBoxStageStarReaward, new { fIndex = star });
        Do(Op.OpenGoldEgg);
        Do(Op.BoxStageMopUp, new { stageId = me.Of<BoxStages>().highest - 1, type = (int)MopUp.Free });
    }

    private List<TimeBox> Boxes() => [.. me.Of<BoxStages>().boxes.OrderByDescending(box => box.boxId)];
}
