namespace Tovik.Game;

// Whether there is something to do at the altar.
public sealed partial class AltarDataMgr
{
    /// <summary>Relics come into play once their stage is passed.</summary>
    public static bool IsOpen => PlayerDataMgr.Instance.curChapterId > GameParam.UnLockChapter_Relics;

    public bool CheckAllRelicsRedPoint() => IsOpen && (CheckAltarLevelUpRedPoint() ||
        Tables._AltarConfig.Slots.Any(slot => CheckRelicsWearUpRedPoint(slot.slotId)) || Tables._RelicsConfig.GetAllIndexList().Exists(CheckRelicsLevelUpRedPoint));

    public bool CheckAltarLevelUpRedPoint() => Tables._AltarConfig.LevelPrice(altarLv)?.TrueForAll(IsHeld) == true;

    /// <summary>The slot waits for a relic that the player has.</summary>
    public bool CheckRelicsWearUpRedPoint(int slotId)
    {
        var slot = GetAltarSlotData(slotId);
        return IsFree(slot) && relicsDic.Values.Any(relic => relic is { isUnlocked: true, slotId: 0 } && Tables._RelicsConfig.GetInfo(relic.relicsId, 1)?.type == slot.type);
    }

    /// <summary>It can be unlocked, or raised.</summary>
    public bool CheckRelicsLevelUpRedPoint(int relicsId) => PriceOf(relicsId) is { } price && IsHeld(price);

    /// <summary>The shards that unlock it, or raise it; null at its last level.</summary>
    public AwardClassInfo? PriceOf(int relicsId) =>
        Tables._RelicsConfig.LevelPrice(relicsId, relicsDic.GetValueOrDefault(relicsId) is { isUnlocked: true } relic ? relic.lv : 0);

    private static bool IsHeld(AwardClassInfo price) => CurrencyMgr.Instance.GetTokensById(price.itemId) >= price.number;
}
