namespace Tovik.Game;

// Heroes and what makes them strong: equipment, runes, relics, the collection.
public sealed partial class ServerSystem
{
    public static Call<HeroesReply> GetHeroSkinData() => new(Op.GetHeroSkinData);

    public static Call ChangeHeroId(int heroId) => new(Op.ChangeHeroId, ("heroId", heroId));

    public static Call ChangeHeroSkinId(int heroId, int skinId) => new(Op.ChangeHeroSkinId, ("heroId", heroId), ("skinId", skinId));

    public static Call<PiecesReply> HeroSkinLevelUp_Grade(int heroId) => new(Op.HeroSkinLevelUp_Grade, ("heroId", heroId));

    public static Call<PaidReply> HeroSkinLevelUp_Small(int heroId) => new(Op.HeroSkinLevelUp_Small, ("heroId", heroId));

    public static Call<PiecesReply> HeroUnlocked_Normal(int heroId) => new(Op.HeroUnlocked_Normal, ("heroId", heroId));

    public static Call<PiecesReply> HeroUnlocked_Skin(int heroId, int skinId) =>
        new(Op.HeroUnlocked_Skin, ("heroId", heroId), ("skinId", skinId));

    public static Call<EquipmentReply> GetEquipmentData() => new(Op.GetEquipmentData);

    /// <summary>The type is a <see cref="LevelChange"/>.</summary>
    public static Call<PieceLevelReply> Equipment_LevelUpOrDecompose(int typeId, int id) =>
        new(Op.Equipment_LevelUpOrDecompose, ("type", typeId), ("id", id));

    /// <param name="isFast">Quick wear, which trades levels.</param>
    public static Call Equipment_Wear(IEnumerable<int> wearList, bool isFast = false) =>
        isFast ? new(Op.Equipment_Wear, ("wearList", Numbers(wearList)), ("isFast", true)) : new(Op.Equipment_Wear, ("wearList", Numbers(wearList)));

    public static Call<ComposeReply> Equipment_Compose(int mainEqId, IEnumerable<int> otherEqList) =>
        new(Op.Equipment_Compose, ("master", mainEqId), ("materials", Numbers(otherEqList)));

    public static Call<ComposeReply> Equipment_FastCompose() => new(Op.Equipment_FastCompose);

    public static Call<ItemsReply> GetCollectionReward(int index) => new(Op.GetCollectionReward, ("index", index));

    public static Call<TrialReply> TryEquipment(int id) => new(Op.TryEquipment, ("id", id));

    public static Call<RunesReply> GetRuneData() => new(Op.GetRuneData);

    public static Call RuneWearUp(int positionId, int onlyId) => new(Op.RuneWearUp, ("id", positionId), ("runeId", onlyId));

    public static Call<RuneComposeReply> RuneCompose_Normal(int master, IEnumerable<int> materials) =>
        new(Op.RuneCompose_Normal, ("master", master), ("materials", Numbers(materials)));

    public static Call<RuneFastComposeReply> RuneCompose_Fast() => new(Op.RuneCompose_Fast);

    public static Call<PaidReply> AltarLevelUp() => new(Op.AltarLevelUp);

    public static Call<RelicsReply> RelicsListData() => new(Op.RelicsListData);

    public static Call<PiecesReply> RelicsUnlocked(int relicsId) => new(Op.RelicsUnlocked, ("relicsId", relicsId));

    public static Call<PiecesReply> RelicsLevelUp(int relicsId) => new(Op.RelicsLevelUp, ("relicsId", relicsId));

    /// <summary>Relic 0 empties the slot.</summary>
    public static Call RelicsWear(int relicsId, int wareId) => new(Op.RelicsWear, ("relicsId", relicsId), ("wareId", wareId));

    public static Call GetSkillCollectData() => new(Op.GetSkillCollectData);

    /// <summary>Type 0 is the normal form of the weapon, 1 the red one, 2 both together.</summary>
    public static Call<ItemsReply> GetSkillCollectRewarrd(int fIndex, int type) =>
        new(Op.GetSkillCollectRewarrd, ("id", fIndex), ("type", type));
}
