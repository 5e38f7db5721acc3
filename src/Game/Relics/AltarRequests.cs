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

    public static Request Unlock(int relicsId) => ServerSystem.RelicsUnlocked(relicsId).Tagged(UnlockTag).Ask(reply =>
    {
        Altar.UnlockedRelics(relicsId);

        // The reward tip drops the price and presents the newcomer.
        Claims.Celebrate(Claims.Price(reply.items));
    });

    public static Request Raise(int relicsId) => ServerSystem.RelicsLevelUp(relicsId).Tagged(RaiseTag).Ask(() => Altar.LevelUp_Relics(relicsId));

    public static Request Wear(int relicsId, int slotId) => ServerSystem.RelicsWear(relicsId, slotId).Ask(() => Altar.WearUp(relicsId, slotId));

    public static Request TakeOff(int relicsId) =>
        ServerSystem.RelicsWear(0, Altar.GetRelicsRecord(relicsId).slotId).Ask(() => Altar.WearDown(relicsId));
}
