namespace Tovik.Game;

public sealed partial class ServerSystem
{
    /// <summary>The result of a run, or its start when the stage is 0.</summary>
    public static Call Result(RunInfo run) => Report(RunInfo.Event, run);

    public static Call Revive(int type) => Report(14, new { type });

    public static Call BoxResult(BoxRunInfo run) => Report(BoxRunInfo.Event, run);

    public static Call SpendPropItem(int id, int num) => new(Op.SpendPropItem, ("id", id), ("num", num));
}
