/*
 * Holds the state that is written as one JSON text and read back through SaveFormat, which takes
 * public fields only. The other part of the class loads it on the first use of Instance, swaps it
 * when the role changes and writes it. Setting a field stores nothing by itself: SaveData has to
 * be called afterwards, or the change waits for the next write of the whole record. An initial
 * value here is what a new record starts with, and also what a field keeps when the stored text
 * lacks it.
 */
using System.Text.Json.Serialization;

namespace Tovik.Core;

/// <summary>
/// What the device remembers between two sessions: one record, stored whole. The names and their order are the format of
/// the stored text.
/// </summary>
public sealed partial class AppData
{
    public bool isFirstEnter;
    public int enterGameTimes;
    /// <summary>
    /// Belongs to the device: ChangeRole copies it, like assetCacheList and languageId, into the
    /// record of the next role.
    /// </summary>
    public string assetVersionId = "5";
    public List<string> assetCacheList = [];
    public string m_UserName = "None";
    public string netWorkAttribution = "";
    public bool isFirstPlayPPT;
    public int goldNum;
    public int diamondNum;
    public int whiteKey;
    public int yellowKey;
    public int sBoxKey;
    public int talentNum;
    public int totalGoldNum;
    public int totalDiamondNum;
    public int powNum = 30;
    public string powStartTime = "";
    /// <summary>
    /// "#" means that no role is known yet. ChangeRole then keeps this record and only gives it the
    /// new id; with any other id the record is first put away under a key of its own, such as
    /// AppData_7 for role 7.
    /// </summary>
    public string roleID = "#";
    public int roleLevel = 1;
    public int roleExp;
    public List<int> talentList = [];
    public int curChapterId = 1;
    public int curChapterWave;
    public int curSelectChapterId = 1;
    public List<int> curChapterRewardId = [];
    public string roleLevelUpTime = "";
    public int roleMaxHp;
    public int roleMaxPower;
    public int skinId;
    public int languageId = 1;
    public string equipmentData = "";
    public int equipmentSortId = 1;
    /// <summary>
    /// A stored list replaces this one and does not fill it up: if the text holds two entries, the
    /// list has two after reading, not six. The same goes for the other lists that start with
    /// entries, so making one longer here does not lengthen those already stored.
    /// </summary>
    public List<int> drawingList = [0, 0, 0, 0, 0, 0];
    public List<int> chestNumberList = [0, 0];
    public List<int> chestDailyNumberList = [0, 0, 0];
    public int totalGoldBoxOpenTimes;
    public int totalsBoxOpenTimes;
    public string logInTime = "";
    public int lognInDays;
    public int allLognInDays;
    public string newLogInTime = "";
    public int dailyLogInTimes;
    public List<int> popupShowList = [];
    public string dailyStoreData = "";
    public string offlineTime = "";
    public int fastOfflineTimes;
    public List<int> guideList = [];
    public List<int> forceGuideList = [];
    public int payNumber;
    public float payAddUp;
    public int videoNumber;
    public double vedioValue;
    public int silverBoxOpenTimes;
    public int goldBoxOpenTimes;
    public int s_BoxOpenTimes;
    public int petBoxOpenTimes;
    public int playerGameTimes;
    public bool isBuyFirstGift;
    public bool isBuyMonthCard_1;
    public bool isBuyMonthCard_2;
    public bool isBuySilverFoundation;
    public bool isBuyGoldFoundation;
    public bool isBuyPiggBank;
    public int piggBankDiamondNum;
    public int buyPiggBankTimes;
    public int piggBankPayId;
    public string buyPiggBankDateTime = "";
    public int buyNormalGiftTimes;
    public int normalChapterFightTimes;
    public int normalChapterDefeateTimes;
    public List<int> activityGiftDataList = [];
    public int activityCD = -1;
    /// <summary>
    /// SaveData compares this text with the one last written. If it differs, the whole record goes
    /// to the storage at once; if only something like goldNum has changed, the write waits about
    /// 0.8 real seconds.
    /// </summary>
    public string gameInsideData = "";
    public string timeGiftData = "";
    public float difficult_N = 0.9f;
    public float secretShop_showP = 30;
    public List<int> dailyBuffRecordList = [];
    public List<SkillRecord> newLockedSkillList = [];
    public List<SkillRecord> newNotClickSkillList = [];
    public int addSpeedTimes = 2;
    public string purchaseOrderId = "";
    public string saveNowTime = "";
    public List<bool> vipUpLvList = [false, false, false, false, false];
    public bool isAddNewPet;
    public string playerIconUrl = "";
    public string normalBulletinStr = "";
    public List<bool> firstFightStateList = [false, false, false];
    public bool isJumpRaffleAnimation;
    public int raffleCdTime;
    public List<int> treePetExpList = [0, 0, 0, 0, 0, 0];
    public int totalPieceNumber;
    public List<int> errorCodeList = [];
    public List<NewAvatarRecord> newAvatarIdList = [];
    public List<string> investDateTimeList = ["", "", ""];
    public List<int> investDaysRecordList = [0, 0, 0];
    public List<int> newHeroSkinList = [];
    public List<string> miniGames2048_PointStrList = [];
    public List<int> miniGames2048_NumList = [];
    public int onTheSpotScore_2048;
    public int maxLv2048 = 1;
    public List<int> f_timeList = [0, 0, 0, 0, 0, 0];
    public bool isUsedLightingChain;

    /// <summary>What battles have brought the piggy bank and no result has dropped into him yet.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public int piggBankAddNum;

    /// <summary>The result of the last run, for as long as the server has not accepted it.</summary>
    public string runReport = "";

    /// <summary>The operation that takes it; 10017 for all but a season's.</summary>
    public int runOperation = 10017;

    /// <summary>The report of its chests, if it was a box stage.</summary>
    public string runChests = "";

    /// <summary>
    /// Stored as an object inside the same text. If the entry is missing, this fresh one stays; a
    /// stored null is refused, which makes Stored fall back to the earlier copy.
    /// </summary>
    public RunNews runNews = new();
}
