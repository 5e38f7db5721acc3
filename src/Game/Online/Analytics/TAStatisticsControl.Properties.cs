namespace Tovik.Game;

// What is told about the player. A value stays 0 or "" until its feature is there to ask.
public sealed partial class TAStatisticsControl
{
    private static AppData Save => AppData.Instance;

    private static PlayerDataMgr Role => PlayerDataMgr.Instance;

    private static EquipmentDataMgr Gear => EquipmentDataMgr.Instance;

    private static PetDataMgr Pets => PetDataMgr.Instance;

    /// <summary>Attached to every event.</summary>
    private static Property[] SuperProperties() =>
    [
        ("client_version", Release.AppVersion),
        ("platform", "None"),
        ("hot_water_version", Save.assetVersionId),
        ("open_id", Role.roleId),
        ("level", Role.curRoleLevel),
        ("exp", Role.curRoleExp),
        ("power", Role.GetPlayerPower()),
        ("hp", Role.GetPlayerHp()),
        ("firstgift", $"{ShopDataMgr.Instance.firstRechargeState}"),
        ("monthpass", ShopDataMgr.Instance.GetMonthCardState()),
        ("foundation", ShopDataMgr.Instance.GetFoundationState()),
        ("max_chapter_id", Role.curChapterId),
        ("diamond", Held(Enums.CurrencyType.Diamond)),
        ("gold", Held(Enums.CurrencyType.Gold)),
        ("total_pay_amount", Save.payAddUp),
        ("total_pay_num", Save.payNumber),
        ("total_ad_num", Save.videoNumber),
        ("stamina_now", PowMgr.Instance.curPow),
        ("max_equipment", $"{Gear.GetMaxEquipmentQualityLevel(false)}"),
        ("lv_equipment", $"{Gear.GetMaxEquipmentLevelAll()}"),
        ("total_talent", $"{Role.GetTotalTalentNumber()}"),
        ("senior_talent", $"{Role.GetHeighTalentNumber()}"),
        ("gift_num", Save.buyNormalGiftTimes),
        ("fight_num", Save.normalChapterFightTimes),
        ("fail_num", Save.normalChapterDefeateTimes),
        ("channel_id", CommonParam.m_ChannelType.ToString()),
        ("pet_lv", Pets.GetMaxLevel()),
        ("pet_max", Pets.GetMaxQuality()),
        ("tree_lv", Pets.treeRecord.lv),
        ("essence", Pets.petPieceNum),
        ("total_essence", Save.totalPieceNumber),
        ("hero_lv", Role.GetMaxHeroLevel()),
        ("hero_level_max", Role.GetMaxHeroGradeLevel()),
        ("rune_level_max", RuneDataMgr.Instance.GetMaxRuneQuality()),
        ("relics_level_max", AltarDataMgr.Instance.GetMaxRelicsLevel()),
        ("relics_max", AltarDataMgr.Instance.GetMaxRelicsQuality()),
        ("Altar_level_max", AltarDataMgr.Instance.GetAltarLv),
    ];

    /// <summary>Written together when the player leaves.</summary>
    private static Property[] UserProperties() =>
    [
        ("current_level", $"{Role.curRoleLevel}"),
        ("hero_num", Role.GetHeroNumber()),
        ("hero_maxlv", Role.GetMaxHeroLevel()),
        ("vip_level", $"{VipDataMgr.Instance.vipData.currentLevel}"),
        ("pet_lv", Pets.GetMaxLevel()),
        ("pet_max", Pets.GetMaxQuality()),
        ("power_max", Save.roleMaxPower),
        ("hp_max", Save.roleMaxHp),
        ("max_equipment", Gear.GetMaxEquipmentQualityLevel(false)),
        ("lv_equipment", Gear.GetMaxEquipmentLevelAll()),
        ("tree_lv", Pets.treeRecord.lv),
        ("total_talent", Role.GetTotalTalentNumber()),
        ("total_senior_talent", Role.GetHeighTalentNumber()),
        ("total_ad_num", Save.videoNumber),
        ("box_num", Save.totalGoldBoxOpenTimes),
        ("s_box_num", Save.totalsBoxOpenTimes),
        ("s_box_remaining", 0),
        ("essence", Pets.petPieceNum),
        ("total_essence", Save.totalPieceNumber),
        ("diamond", Held(Enums.CurrencyType.Diamond)),
        ("max_diamond", Save.totalDiamondNum),
        ("gold", Held(Enums.CurrencyType.Gold)),
        ("max_gold", Save.totalGoldNum),
        ("hero_level_max", Role.GetMaxHeroGradeLevel()),
        ("rune_level_max", RuneDataMgr.Instance.GetMaxRuneQuality()),
        ("relics_level_max", AltarDataMgr.Instance.GetMaxRelicsLevel()),
        ("relics_max", AltarDataMgr.Instance.GetMaxRelicsQuality()),
        ("Altar_level_max", AltarDataMgr.Instance.GetAltarLv),
        ("dan_num", SeasonDataMgr.Instance.snRecord is { seasonId: > 0 } season ? season.danLv : 0),
    ];

    private static int Held(Enums.CurrencyType type) => CurrencyMgr.Instance.GetCurrencyByType(type);
}
