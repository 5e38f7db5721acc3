namespace Tovik.Game;

/// <summary>What the player can ask of altar and relics. The screens learn of each change through the events of <see cref="AltarDataMgr"/>.</summary>
public static class AltarRequests
{
    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    public static Request Load() => ServerSystem.RelicsListData().Load(Altar.LoadingData);

    public static Request RaiseAltar() => ServerSystem.AltarLevelUp().Ask(reply =>
    {
        ProbabilityDropMgr.Instance.Charge(reply.items, "AltarLevelUp");
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.AltarLevelUp, 1);
        Altar.LevelUp_Altar(1);
    });

    public static Request Unlock(int relicsId) => Checked(ServerSystem.RelicsUnlocked(relicsId).Ask(reply =>
    {
        ProbabilityDropMgr.Instance.Charge([reply.items], "RelicsUnlocked");
        Altar.UnlockedRelics(relicsId);

        // The reward tip drops the price and presents the newcomer.
        UIMgr.Instance.ShowTip(UITipId.Award, Params.Factory.Create(new List<PropItem> { new() { itemId = reply.items.id, number = -reply.items.num } }));
    }));

    public static Request Raise(int relicsId) => Checked(ServerSystem.RelicsLevelUp(relicsId).Ask(reply =>
    {
        ProbabilityDropMgr.Instance.Charge([reply.items], "RelicsLevelUp");
        Altar.LevelUp_Relics(relicsId);
    }));

    public static Request Wear(int relicsId, int slotId) => Checked(ServerSystem.RelicsWear(relicsId, slotId).Ask(() => Altar.WearUp(relicsId, slotId)));

    public static Request TakeOff(int relicsId) =>
        Checked(ServerSystem.RelicsWear(0, Altar.GetRelicsRecord(relicsId).slotId).Ask(() => Altar.WearDown(relicsId)));

    /// <summary>Perhaps only the answer was lost: the list tells.</summary>
    private static Request Checked(Request request) => request.Else(_ => Load());
}
