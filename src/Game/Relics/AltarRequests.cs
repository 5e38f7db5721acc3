namespace Tovik.Game;

/// <summary>What the player can ask of altar and relics. The screens learn of each change through the events of <see cref="AltarDataMgr"/>.</summary>
internal static class AltarRequests
{
    private const string UnlockTag = "RelicsUnlocked";
    private const string RaiseTag = "RelicsLevelUp";

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    public static Request RaiseAltar() => ServerSystem.AltarLevelUp().Ask(() =>
    {
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.AltarLevelUp, 1);
        Altar.LevelUp_Altar(1);
    });

    public static Request Unlock(int relicsId) => Checked(relicsId, ServerSystem.RelicsUnlocked(relicsId).Tagged(UnlockTag).Ask(reply =>
    {
        Altar.UnlockedRelics(relicsId);

        // The reward tip drops the price and presents the newcomer.
        UIMgr.Instance.ShowTip(UITipId.Award, Claims.Price(reply.items));
    }));

    public static Request Raise(int relicsId) => Checked(relicsId, ServerSystem.RelicsLevelUp(relicsId).Tagged(RaiseTag).Ask(() => Altar.LevelUp_Relics(relicsId)));

    public static Request Wear(int relicsId, int slotId) => Checked(relicsId, ServerSystem.RelicsWear(relicsId, slotId).Ask(() => Altar.WearUp(relicsId, slotId)));

    public static Request TakeOff(int relicsId) =>
        Checked(relicsId, ServerSystem.RelicsWear(0, Altar.GetRelicsRecord(relicsId).slotId).Ask(() => Altar.WearDown(relicsId)));

    /// <summary>Perhaps only the answer was lost: the list tells, and each level that it adds has been paid for.</summary>
    private static Request Checked(int relicsId, Request request) => request.Else(_ => ServerSystem.RelicsListData().Quietly().Load(list =>
    {
        var reached = list.items.Find(relic => relic.relicsId == relicsId)?.level ?? 0;
        var known = Altar.GetRelicsRecord(relicsId) is { isUnlocked: true } record ? record.lv : 0;
        for (var level = known; level < reached; level++)
            if (ConfigAssetsMgr.Instance._RelicsConfig.LevelPrice(relicsId, level) is { } price)
                ProbabilityDropMgr.Instance.Charge([new(price.itemId, price.number)], level == 0 ? UnlockTag : RaiseTag);
        Altar.LoadingData(list);
    }));
}
