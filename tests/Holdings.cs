/*
 * Writes the state of the account as lines of text, read from the game's managers in memory, so
 * that two snapshots can be compared as plain lists and a differing line tells what differs. All
 * joins the count of each item with the details that a count can't show, such as levels, slots and
 * skins; Marks adds what has been claimed. Talents, equipment, runes and unlocked relics are
 * sorted first, so their order in memory doesn't matter, while pets and boxes stay in the order in
 * which the game holds them.
 */
namespace Tovik.Tests;

/// <summary>What the game believes that this account has, line by line. A new login must bring the same.</summary>
internal static class Holdings
{
    /// <summary>All that can be won, except equipment and runes.</summary>
    public static IEnumerable<int> Items => Tables._itemConfig.Rows
        .Where(item => item.IsToken || Tovik.Tables.Items.KindOf(item.itemId) is not (ItemKind.Other or ItemKind.Sign))
        .Select(item => item.itemId);

    /// <summary>
    /// Looked up on each use, so no manager from an earlier login is kept here.
    /// </summary>
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private static PlayerDataMgr Role => PlayerDataMgr.Instance;

    /// <summary>
    /// Keeps the order of the ids and is filled at once, so the list stays a snapshot when the
    /// account changes afterwards. Three held of item 7 give "7: 3". An id whose kind has no case
    /// in Held makes the whole call throw.
    /// </summary>
    public static List<string> Of(IEnumerable<int> ids) => [.. ids.Select(id => $"{id}: {Held(id)}")];

    /// <summary>Every item, and what has been made of them; but no avatars, which the game fetches each time that it shows them.</summary>
    public static List<string> All() =>
    [
        .. Of(Items.Where(id => Tovik.Tables.Items.KindOf(id) is not (ItemKind.Avatar or ItemKind.AvatarFrame))),
        $"role: level {Role.curRoleLevel}, stage {Role.curChapterId}, altar {AltarDataMgr.Instance.GetAltarLv}",
        $"talents: {string.Join(' ', Role.talentList.Order())}",
        .. EquipmentDataMgr.Instance.Pieces.OrderBy(piece => piece.id).Select(piece => $"piece {piece.id}: {piece.equipmentIndex}, level {piece.level}, worn {piece.isWear}"),
        .. RuneDataMgr.Instance.GetRuneDic().Values.OrderBy(rune => rune.onlyId).Select(rune => $"rune {rune.onlyId}: {rune.runeIndex}, slot {rune.positionId}"),
        .. PetDataMgr.Instance.petDic.Values.Select(pet => $"pet {pet.id}: {pet.petId}, level {pet.lv}, locked {pet.isLocked}, knows {string.Join(' ', pet.skillList)}"),
        $"boxes: {string.Join(' ', BoxStageDataMgr.Instance.Boxes.Select(box => $"{box.boxInsId}: {box.boxId} {box.state}"))}, {BoxStageDataMgr.Instance.GetGuaranteeBoxFillCount} to the sure one, egg {BoxStageDataMgr.Instance.geRecord.curGoldEggScore}",
        $"box stages: {BoxStageDataMgr.Instance.curStageId}, stars {string.Join(' ', Tables._boxStageRewardConfig.Keys.Select(star => BoxStageDataMgr.Instance.GetBoxStageStarRecord(star).state))}",
        $"pets: {PetDataMgr.Instance.curFightId} fights, {PetDataMgr.Instance.petCellNum} places, tree {PetDataMgr.Instance.treeRecord.lv} with {PetDataMgr.Instance.treeRecord.curNum}",
        .. AltarDataMgr.Instance.GetRelicsDic().Values.Where(relic => relic.isUnlocked).OrderBy(relic => relic.relicsId).Select(relic => $"relic {relic.relicsId}: level {relic.lv}, slot {relic.slotId}"),
        .. Tables._heroConfig.Keys.Select(Role.GetHeroData).Select(hero => $"hero {hero.heroId}: grade {hero.gradeLevel}, level {hero.level}, skin {hero.skinId}"),
        .. Tables._stageRewardConfig.Keys.Select(chest => $"chest {chest}: {Role.JudgeStageAwardStatue(chest)}"),
    ];

    /// <summary>What a claim marks besides the items that it brings.</summary>
    public static List<string> Marks()
    {
        // Only claimed tasks are listed, and a task without a record counts as unclaimed. Several
        // rows of the pass table can share an activity, hence the Distinct: each pass gets one
        // line.
        var (tasks, vip) = (TaskDataMgr.Instance, VipDataMgr.Instance.vipData);
        return
        [
            $"day: {tasks.GetDailyTaskActivityNum()} points, boxes {string.Join(' ', Tables._dailyRewardConfig.Keys.Where(tasks.IsCheckActivityState))}, tasks {string.Join(' ', Tables._dailyTaskConfig.Keys.Where(task => tasks.GetDailyTaskRecord(task)?.statue == TaskState.Claimed))}",
            $"VIP: level {vip.currentLevel} with {vip.currentExp}, gifts {string.Join(' ', vip.pickedRecordsData.Select(level => $"{level.expPickupStatus}"))}",
            .. Tables._PassPayConfig.lists.Select(offer => offer.activityId).Distinct().Select(PassDataMgr.Instance.GetPassRecord)
                .Select(pass => $"pass {pass.activityId}: level {pass.lv} with {pass.curExp}, golden {pass.isGoldPass}, claimed {pass.freeRewardIndex} {pass.goldRewardIndex} {pass.boxRewardIndex}"),
        ];
    }

    /// <summary>
    /// Gives one number per id, whose meaning depends on the kind. A hero packs two facts into it:
    /// grade 2 with 3 skins gives 203, which stays readable below 100 skins. A skin is counted in
    /// its hero's list, so one entered twice shows as 2. Experience and both avatar kinds ignore
    /// the id and give the total for the account. A kind without a case throws instead of giving 0,
    /// so a new one can't be missed in a comparison.
    /// </summary>
    private static int Held(int id) => Tovik.Tables.Items.KindOf(id) switch
    {
        ItemKind.Currency or ItemKind.Other or ItemKind.RelicPiece or ItemKind.Stamina or ItemKind.ActivityScore or ItemKind.PetPiece or ItemKind.RaffleTicket
            or ItemKind.Drawing or ItemKind.HeroPiece or ItemKind.SkinPiece or ItemKind.BoardSkill => ProbabilityDropMgr.Held(id),
        ItemKind.Experience => Role.curRoleExp,
        ItemKind.Hero => Role.GetHeroData(id).gradeLevel * 100 + Role.GetHeroData(id).skinList.Count,
        ItemKind.Skin => Role.GetHeroData(Tables._HeroSkinConfig[id].heroId).skinList.Count(skin => skin == id),
        ItemKind.Avatar => Role.roleRecord.avatarList.Count,
        ItemKind.AvatarFrame => Role.roleRecord.avatarFrameList.Count,
        ItemKind.Relic => AltarDataMgr.Instance.GetRelicsRecord(id).isUnlocked ? 1 : 0,
        ItemKind.Pet => PetDataMgr.Instance.petDic.Values.Count(pet => pet.petId == id),
        ItemKind.Rune => RuneDataMgr.Instance.GetRuneDic().Values.Count(rune => rune.runeIndex == id),
        ItemKind.TimeBox => BoxStageDataMgr.Instance.Boxes.Count(box => box.boxId == id),
        ItemKind.Equipment => EquipmentDataMgr.Instance.Pieces.Count(piece => piece.equipmentIndex == id),
        var kind => throw new NotSupportedException($"{nameof(Holdings)} must learn where the game keeps a {kind}."),
    };
}
