/*
 * Gives every operation a number of its own, grouped here by feature and not by value. Since each
 * number is written out, moving a member within the list changes nothing, while changing a number
 * makes it a different operation. The Load mark sits on the single member behind it and splits the
 * list in two: marked members may succeed without a body where no rule exists, unmarked ones have
 * no such fallback. Zero is not a member, so a default Op names no operation, and a cast from int
 * accepts undefined numbers without an error.
 */
namespace Tovik.Protocol;

/// <summary>Every operation of the game server, named like the method of the game that sends it.</summary>
public enum Op
{
    // Session, account and guide
    UpdatePing = 10000,
    Game_Init = 10001,
    Game_Register = 10002,
    ResultCheck = 10004,
    SendGuideData = 10042,

    // Role, talents and chapters
    [Load] RoleTalentData = 10005,
    UnlockedRoleTalent = 10006,
    /// <summary>
    /// A member added below without a number would get 10009, which OffLineShow already has. C#
    /// accepts such duplicates silently, and both names would then mean one operation, so write the
    /// number out and check that it is free.
    /// </summary>
    RoleLevelUp = 10008,
    GetLevelUpDoubleDiamond = 10097,
    GetChapterReward = 10018,
    [Load] RoleChapterData = 10041,
    GetChapterChallengeAward = 10051,
    [Load] GetDailyChallengeData = 10066,
    GetDailyChallengeAward = 10067,
    SubmitStoryRecord = 10069,

    // Run reports
    Result = 10017,

    // Offline earnings
    [Load] OffLineShow = 10009,
    OffLineGet = 10010,
    OffLineFast = 10011,

    // Equipment
    [Load] GetEquipmentData = 10012,
    Equipment_LevelUpOrDecompose = 10013,
    Equipment_Wear = 10014,
    Equipment_Compose = 10015,
    Equipment_FastCompose = 10016,
    /// <summary>
    /// Continues the numbers of the pets, whose PetFastCompose is 10210, although it belongs to the
    /// equipment. Apart from GameData this is the highest number in the list.
    /// </summary>
    GetCollectionReward = 10211,

    // Seven-day event and mail
    [Load] SevenDayData = 10019,
    GetSevenDayAward = 10020,
    GetScoreAward = 10021,
    [Load] GetRoleMailList = 10022,
    ReadRoleMail = 10023,

    // Shop
    [Load] ChestList = 10024,
    OpenChest = 10025,
    [Load] ShopDailyInfoList = 10026,
    BuyDailyGoods = 10027,
    /// <summary>
    /// The number between this and BuyDailyGoods, 10028, is taken by FinishOrder among the
    /// payments, so a gap within a group doesn't mean that a number is free.
    /// </summary>
    BuyGoldGoods = 10029,
    [Load] DiamondDataList = 10035,
    [Load] GoldDataList = 10036,
    [Load] GetSecrectShopData = 10055,
    BuySecretShopItem = 10056,
    [Load] GetFreeBoxData = 10072,
    GetFreeBoxAward = 10073,

    // Payments, cards and funds
    CreatePayOrder = 10038,
    FinishOrder = 10028,
    GetGooglePayFinish = 10074,
    GetMothlyCardAward = 10030,
    [Load] MonthCardStatue = 10034,
    GetFirstBuyGift = 10031,
    [Load] FirstGiftStatue = 10032,
    [Load] GrowthFundStatue = 10033,
    /// <summary>
    /// Not interchangeable with GetFoundationReward_New, 10124: the two have separate numbers, and
    /// each has its own fetch, GrowthFundStatue and GetFoundationData_New.
    /// </summary>
    GetFoundationAward = 10037,

    // Stamina and red points
    PowerExchange = 10039,
    RedPointCheck = 10040,

    // Sign-in, gifts, tasks and achievements
    [Load] SignInData = 10043,
    SignInGetReward = 10044,
    [Load] NormalDailyGiftData = 10045,
    GetDailyGiftPayAward = 10046,
    BuyNormalGiftByVedioOrFree = 10053,
    [Load] AchievementData = 10047,
    GetAchievemeAward = 10048,
    [Load] DailyTaskData = 10049,
    GetDailyTaskAward = 10050,
    GetDailyTaskRecordAward = 10052,

    // Activities
    [Load] ActivityGiftData = 10054,
    [Load] ActivityTaskData = 10057,
    [Load] ActivityExchangeData = 10058,
    GetActivityTaskAward = 10059,
    BuyActivityExchangeAward = 10060,

    // Heroes, skins and skill collection
    [Load] GetHeroSkinData = 10061,
    ChangeHeroId = 10062,
    ChangeHeroSkinId = 10063,
    HeroSkinLevelUp_Grade = 10064,
    HeroSkinLevelUp_Small = 10065,
    [Load] GetSkillCollectData = 10070,
    GetSkillCollectRewarrd = 10071,

    // Box stages, time boxes and surprise boxes
    StartBoxStageFight = 10075,
    /// <summary>
    /// Box stages report under their own number, apart from Result, 10017, and SeasonResult, 10169.
    /// BoxRunInfo.ToRun brings the info of such a result into the shape of other runs, with the
    /// gold as its single item.
    /// </summary>
    ResultBoxStageFight = 10076,
    BoxStageMopUp = 10095,
    StageBoxOperate = 10077,
    [Load] GetBoxStageStarData = 10078,
    GetBoxStageStarReaward = 10079,
    [Load] GetStageBoxData = 10080,
    [Load] GetBoxStageListData = 10081,
    GetEveryDayBoxData = 10082,
    GetAdditionsBox = 10083,
    [Load] GetSurpriseBoxData = 10084,
    BuyBox = 10085,

    // Lucky wheel, VIP, leaderboard, redeem code and gold egg
    [Load] GetLuckyTurntableData = 10086,
    BuyLuckyTurntable = 10087,
    [Load] GetVipData = 10088,
    BuyVipData = 10089,
    /// <summary>
    /// Carries no Load mark, unlike GetVipData: a name that begins with "Get" doesn't decide
    /// whether the fallback for fetches applies.
    /// </summary>
    GetVipAdData = 10094,
    [Load] GetPaidLeaderboardData = 10090,
    GetPaidLeaderboardBox = 10091,
    /// <summary>
    /// CodeFile.Plain trims a typed code and raises it to capitals, so " ab12 " becomes "AB12", the
    /// form in which the list must have it.
    /// </summary>
    RedeemCode = 10092,
    OpenGoldEgg = 10096,

    // Pet tree
    [Load] GetPetTreeExpData = 10098,
    GetPetTreeExpReward = 10099,

    // Pets
    [Load] GetPetData = 10200,
    PetDecompose = 10201,
    PetLevelUp = 10202,
    PetCompose = 10203,
    PetLockedChange = 10204,
    PetFightChange = 10205,
    OpenPetCell = 10206,
    PetSkillRefining = 10207,
    PetResetting = 10208,
    PetRefliningResetting = 10209,
    PetFastCompose = 10210,
    /// <summary>
    /// Follows GetPetTreeExpReward, 10099, by number, though that one stands in the group above.
    /// </summary>
    PetTreeWater = 10100,
    [Load] PetPrivilegeData = 10104,
    PetPrivilege_Reward = 10105,

    // Heroes, runes, altar and relics
    HeroUnlocked_Normal = 10133,
    HeroUnlocked_Skin = 10134,
    TryEquipment = 10101,
    [Load] GetRuneData = 10137,
    RuneWearUp = 10138,
    RuneCompose_Normal = 10139,
    RuneCompose_Fast = 10140,
    AltarLevelUp = 10161,
    [Load] RelicsListData = 10162,
    RelicsUnlocked = 10163,
    RelicsLevelUp = 10164,
    RelicsWear = 10165,

    // Runs, profile and orders
    InsidePowerUp = 10107,
    InsideGradeUp = 10119,
    SpendPropItem = 10144,
    [Load] RepairOrder = 10109,
    [Load] GetRoleAvatarList = 10110,
    ReviseRoleData = 10111,
    GetModuleVedioReward = 10135,
    VedioSuccessEscalation = 10142,
    QuestionIntervest = 10143,

    // Gifts, funds and the pass
    GetFirstRechargeReward = 10112,
    [Load] GetNewRoleDaysGiftData = 10113,
    GetNewRoleDaysReward = 10114,
    [Load] GetInvestBankData = 10115,
    GetInvestBankReward = 10116,
    BuyInvestBank_Diamond = 10117,
    [Load] GetPassData = 10120,
    GetPassReward = 10121,
    PassLevelUp = 10122,
    [Load] GetFoundationData_New = 10123,
    GetFoundationReward_New = 10124,

    // Seven-day events
    [Load] GetSevenDayTargetData = 10126,
    /// <summary>
    /// Here the reward has the lower number and its fetch the higher one, 10126, so neither can be
    /// worked out from the other by adding one.
    /// </summary>
    GetSevenDayTargetReward = 10125,
    [Load] NewSevenNormalData = 10175,
    NewSevenTaskReward = 10176,
    NewSevenScoreReward = 10177,
    [Load] NewSevenOtherTaskData = 10179,
    NewSevenOtherTaskReward = 10178,

    // Draws and boxes
    [Load] Raffle_LoadData = 10102,
    Raffle_Run = 10103,
    BoxScore_Reward = 10106,
    [Load] GetNewRaffleData = 10127,
    NewRaffleTicketReward = 10128,
    BuyNewRaffleTicket = 10129,
    [Load] GetNewRaffleGiftData = 10130,
    [Load] GetNewRaffleTaskData = 10131,
    GetNewRaffleTaskReward = 10132,
    [Load] CallBoxShopData = 10145,
    BuyCallShopGift = 10146,
    OpenCallBox = 10147,
    GetCallBoxPrivilegeAward = 10148,
    [Load] GeneralRaffleActivityData = 10155,
    [Load] GeneralRaffleDataByRound = 10149,
    GetGeneralRaffleShopAward = 10150,
    GetGeneralRaffleScoreReward = 10151,
    GeneralRaffleTicket = 10152,
    [Load] GeneralRaffleTaskData = 10153,
    GetGeneralRaffleTaskReward = 10154,
    [Load] HundredRaffleData = 10180,
    HundredSignInReward = 10181,
    HundredBoxReward = 10182,
    HundredRaffleTicket = 10183,

    // Season mode
    [Load] GetSeasonData = 10167,
    SeasonStartGame = 10168,
    SeasonResult = 10169,
    SeasonActivityGift = 10170,
    [Load] SeasonTaskData = 10172,
    SeasonTaskReward = 10171,
    [Load] SeasonActivityRank = 10173,

    // 2048 mini-game
    [Load] Get2048Data = 10157,
    Synthesis2048 = 10156,
    UseSkill2048 = 10158,
    Task2048 = 10159,
    BuyAD2048 = 10160,

    // Developer test channel
    GetPropTest = 10141,
    /// <summary>
    /// Stands far above the rest; a member appended here without a number would become 10501, not
    /// 10212.
    /// </summary>
    GameData = 10500,
}
