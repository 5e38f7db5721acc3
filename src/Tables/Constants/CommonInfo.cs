/*
 * Holds the single values that belong to no list of rows, each read by Parse from a fixed cell
 * number. CommonConfig turns the value column of its sheet on its side, so that every line of the
 * sheet becomes one cell here, and hands out the one resulting object to all who ask. Treat it as
 * read only: a change to a field would show everywhere.
 */
namespace Tovik.Tables;

/// <summary>The loose numbers of the game: costs, limits, prices, windows of time.</summary>
public sealed record CommonInfo : IRow<CommonInfo>
{
    /// <summary>
    /// The initial values count until a sheet is read: texts are empty and lists have no entries,
    /// but none is null, so callers may loop over them at any time.
    /// </summary>
    public string clientVer = "";
    public int maxStrength;
    public int strengthRecoverTime; // seconds for a point of stamina
    public int fastOfflineNum;
    public int adFastOfflineNum;
    public int drawingValue;
    public int adDiamondsNum;
    public int adDiamondsCd;
    public int adGoldNum;
    public int adGoldCd;
    public int mailSaveDay;
    public int sevenTaskOpen;
    public int firstGiftOpen;
    public int monthGiftOpen;
    public int fastOfflinePowPay;
    public int playGamePowPay;
    public int strengthAdBuyValue;
    public int strengthAdBuyNum;
    public int strengthBuyValue;
    public int strengthBuyNum;
    public int strengthBuyPay;
    public int resurrectionPay;
    /// <summary>
    /// A list of awards, while fields such as lockCellPrice take a single one; Parse must use the
    /// reader that fits.
    /// </summary>
    public List<AwardClassInfo> initialResources = [];
    public List<AwardClassInfo> giftReward = []; // one for each day
    public List<int> tovikWeaponParamList = []; // how likely a level-up offers weapons
    /// <summary>
    /// The values are told apart by place alone, so none may be left out, not even those that do
    /// not count.
    /// </summary>
    public List<int> playerBaseData = []; // attack, HP, speed; only the speed counts
    public int dailyFireTimes;
    public int dailyFirePowNum;
    /// <summary>
    /// ConfigTables.AwardTimes returns this for a daily challenge: 3 pays the stage's award three
    /// times, 0 pays none.
    /// </summary>
    public int dailyFireRewardMul;
    public int boxUpgradeTime;
    public int boxAccelerateTime;
    public int boxAccelerateValue;
    /// <summary>
    /// Kept as the sheet's text, like the other starts and ends of events. Parse does not check
    /// that it is a time, so a mistyped one does not stop the loading.
    /// </summary>
    public string boxActivityStart = "";
    public string boxActivityEnd = "";
    public string turntableActivityStart = "";
    public string turntableActivityEnd = "";
    public AwardClassInfo otherSpecialAttKeep = new();
    public AwardClassInfo mainSpecialAttKeep = new();
    public AwardClassInfo openSAttPosition = new();
    public int startPackageCellNum;
    public int limitPackageCellNum;
    public AwardClassInfo lockCellPrice = new();
    public int accelerateAdTime;
    /// <summary>
    /// The one number here that is read as a float and may have a fraction, such as 1.5.
    /// </summary>
    public float accelerateTimes; // how fast a sped-up run is
    public int vipAdValue;
    public int vipAdTime;
    public int vipAdCd;
    public int mopUpTime;
    public int mopUpCost;
    public int mopUpCostUp;
    public int PetEggMax;
    public int MoreSkill;
    /// <summary>
    /// Three values known by their order only; swapping two of them raises no fault when the sheet
    /// is read.
    /// </summary>
    public List<int> AtkUp = []; // percent: first step, further steps, most
    public int EqptExchangeValue;
    public int EqptExchange;
    public int TreeCost;
    public string RaffleStartTime = "";
    public string RaffleEndTime = "";
    public List<int> RaffleCost = [];
    public List<int> waterTime = []; // by kind
    public List<int> rafiningDiamondList = []; // by the number of locked skills
    public AwardClassInfo rafiningGoldPay = new();
    public List<AwardClassInfo> FristGift = [];
    public int DaysGiftDuration;
    public int NameChangeCost;
    public List<int> InvestTime = []; // hours, by the day of login
    public int ExtraSkillCost;
    public string PassStartTime = "";
    public string PassEndTime = "";
    /// <summary>
    /// The points that fill one level. PassLevelPrice expects points within the current level, from
    /// 0 to below this; at this number the price is 0, and above it negative.
    /// </summary>
    public int PassLvExp;
    public int SuperPassLvUp;
    /// <summary>
    /// The price of a single point. With PassLvExp 1000, PassExpCost 2 and 400 points in hand, the
    /// next level costs (1000 - 400) * 2 = 1200.
    /// </summary>
    public int PassExpCost;
    public string NewRaffleStartTime = "";
    public string NewRaffleEndTime = "";
    public int NewRaffleGiftNum;
    public int NewRaffleTicketCost;
    public int NewRaffleMin;
    public int SevenGiftNum;
    public int HeroTransform; // pieces for a hero that is owned already
    /// <summary>
    /// Two numbers in one text, left unsplit here: "100/300" would mean at most 100, and a point
    /// every 300 seconds. Whoever uses it has to split it.
    /// </summary>
    public string MergePower = ""; // most stamina/seconds for a point
    public int MergeGet;
    public int RelicsTransform; // pieces for a relic that is owned already

    /// <summary>Diamonds for what is missing to the next level of a pass.</summary>
    public int PassLevelPrice(int points) => (PassLvExp - points) * PassExpCost;

    /// <summary>
    /// The number of a cell is the place of its line in the sheet, so a line put in or taken out in
    /// the middle shifts all that follow, often without a fault, since most are plain numbers. New
    /// constants belong at the end. The cells 26 to 33, 44 to 50, 57, 78 to 80, 88, 94 and 100 are
    /// not read, but their lines must stay to keep the count.
    /// </summary>
    public static CommonInfo Parse(Cells c) => new()
    {
        clientVer = c.Text(0),
        maxStrength = c.Int(1),
        strengthRecoverTime = c.Int(2),
        fastOfflineNum = c.Int(3),
        adFastOfflineNum = c.Int(4),
        drawingValue = c.Int(5),
        adDiamondsNum = c.Int(6),
        adDiamondsCd = c.Int(7),
        adGoldNum = c.Int(8),
        adGoldCd = c.Int(9),
        mailSaveDay = c.Int(10),
        sevenTaskOpen = c.Int(11),
        firstGiftOpen = c.Int(12),
        monthGiftOpen = c.Int(13),
        fastOfflinePowPay = c.Int(14),
        playGamePowPay = c.Int(15),
        strengthAdBuyValue = c.Int(16),
        strengthAdBuyNum = c.Int(17),
        strengthBuyValue = c.Int(18),
        strengthBuyNum = c.Int(19),
        strengthBuyPay = c.Int(20),
        resurrectionPay = c.Int(21),
        initialResources = c.GroupsOrZero<AwardClassInfo>(22),
        giftReward = c.GroupsOrZero<AwardClassInfo>(23),
        tovikWeaponParamList = c.Ints(24, '/'),
        playerBaseData = c.Ints(25, '/'),
        dailyFireTimes = c.Int(34),
        dailyFirePowNum = c.Int(35),
        dailyFireRewardMul = c.Int(36),
        boxUpgradeTime = c.Int(37),
        boxAccelerateTime = c.Int(38),
        boxAccelerateValue = c.Int(39),
        boxActivityStart = c.Text(40),
        boxActivityEnd = c.Text(41),
        turntableActivityStart = c.Text(42),
        turntableActivityEnd = c.Text(43),
        otherSpecialAttKeep = c.Group<AwardClassInfo>(51),
        mainSpecialAttKeep = c.Group<AwardClassInfo>(52),
        openSAttPosition = c.Group<AwardClassInfo>(53),
        startPackageCellNum = c.Int(54),
        limitPackageCellNum = c.Int(55),
        lockCellPrice = c.Group<AwardClassInfo>(56),
        accelerateAdTime = c.Int(58),
        accelerateTimes = c.Float(59),
        vipAdValue = c.Int(60),
        vipAdTime = c.Int(61),
        vipAdCd = c.Int(62),
        mopUpTime = c.Int(63),
        mopUpCost = c.Int(64),
        mopUpCostUp = c.Int(65),
        PetEggMax = c.Int(66),
        MoreSkill = c.Int(67),
        AtkUp = c.Ints(68, '/'),
        EqptExchangeValue = c.Int(69),
        EqptExchange = c.Int(70),
        TreeCost = c.Int(71),
        RaffleStartTime = c.Text(72),
        RaffleEndTime = c.Text(73),
        RaffleCost = c.Ints(74, '/'),
        waterTime = c.Ints(75, '/'),
        rafiningDiamondList = c.Ints(76, '/'),
        rafiningGoldPay = c.Group<AwardClassInfo>(77),
        FristGift = c.GroupsOrZero<AwardClassInfo>(81),
        DaysGiftDuration = c.Int(82),
        NameChangeCost = c.Int(83),
        InvestTime = c.Ints(84, '/'),
        ExtraSkillCost = c.Int(85),
        PassStartTime = c.Text(86),
        PassEndTime = c.Text(87),
        PassLvExp = c.Int(89),
        SuperPassLvUp = c.Int(90),
        PassExpCost = c.Int(91),
        NewRaffleStartTime = c.Text(92),
        NewRaffleEndTime = c.Text(93),
        NewRaffleGiftNum = c.Int(95),
        NewRaffleTicketCost = c.Int(96),
        NewRaffleMin = c.Int(97),
        SevenGiftNum = c.Int(98),
        HeroTransform = c.Int(99),
        MergePower = c.Text(101),
        MergeGet = c.Int(102),
        RelicsTransform = c.Int(103),
    };
}
