namespace Tovik.Protocol;

/// <summary>
/// All that the game knows of an account from the start. Each section of the server fills in its share;
/// what nobody fills keeps the value of a new account. Times are Unix milliseconds as text.
/// </summary>
public sealed record LoginReply : Reply
{
    public int gold;
    public int diamonds;
    public int silverKeyCnt;
    public int goldKeyCnt;
    public int skillCnt;
    public int xBoxKeyCnt;
    public int petBoxKey;
    /// <summary>Every balance that has no key of its own.</summary>
    public List<Item> itemList = [];

    public int expr;
    public int lv = 1;
    public StageProgress stage = new(1, 1, []);
    public List<int> talent = [];

    public string id = "";
    public int avatar;
    public int avatarFrame;
    public string nickName = "";
    public string nickNameUpdateTime = "0";
    public int nickNameUpdateTimes;
    public string registerTime = "0";

    public int maxStrength;
    public int strength;
    public int strengthSeconds;
    public int buyStrengthAdCnt;
    public int buyDiamondCnt;

    public List<EquipmentEntry> equipment = [];
    // Blueprints: weapon, necklace, gloves, clothes, belt, shoes.
    public int cntWuQiQuan;
    public int cntXiangLianQuan;
    public int cntShouTaoQuan;
    public int cntYiFuQuan;
    public int cntYaoDaiQuan;
    public int cntXieZiQuan;

    public int day7TaskRemainTime;
    public string newUserGuide = "";
    /// <summary>The day of the sign-in.</summary>
    public int dayNum = 1;
    /// <summary>1 when today's sign-in is done.</summary>
    public int state;

    public string socketServer = "";
    public string httpServer = "";
    public string session = "";
    public string serverGroup = "A";

    public int storyId;
    /// <summary>The collection of weapons.</summary>
    public List<CollectionEntry> tujian = [];
    public BoxStageState boxStage = new(0, 0, baodiBoxId: 503, 0, [], 0, eggRefreshSeconds: 7 * 24 * 3600, 0);
    public TrialEntry tryEqt = new(0, 0, []);
    public string boxActivityStart = "";
    public string boxActivityEnd = "";
    public SurpriseBoxState openReward = new(0, 0, 0, []);
    public PowerUpReply temporaryEnhance = new(0);
    public int firstRechargeState;
    /// <summary>The modules whose video reward was taken today.</summary>
    public List<int> moduleIdList = [];
    public int survey;
    public int altarLevel = 1;
    /// <summary>Which videos a run offers: at 3, all.</summary>
    public int adLevel = 3;

    /// <summary>A record would print the session into whatever log it lands in.</summary>
    public override string ToString() => $"Login of role {id}";
}
