using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tovik.Game;

// The run as it is stored, so that it can go on after any interruption.
public sealed partial class GameInsideData
{
    private const int ResumeFromChapter = 3;
    private const int LastOption = 999;

    private PlayerInsideData dataStr = new();

    /// <summary>A run is under way, and nothing has decided it.</summary>
    private bool isUndecided;

    /// <summary>They are dealt again when the game ends over them, so the run stays stored as it was before.</summary>
    private bool areCardsOpen;

    /// <summary>The cards of this deal, when the game has ended over them.</summary>
    public List<int>? KeptCards => dataStr.cards?.GetValueOrDefault(TovikSelectTimes);

    /// <summary>The last deal for whose other cards a video was watched, while they are open.</summary>
    public int VideoDeal
    {
        get => dataStr.videoDeal;
        set => dataStr.videoDeal = value;
    }

    /// <summary>Stores the run as it stands, until it has a result: its last seconds would win it again.</summary>
    public void RecordGameInsideData()
    {
        if (!isUndecided)
            return;
        Player.Instance.RecordInsideData(dataStr);
        TovikOptionsMgr.Instance.RecordInsideData(dataStr);
        EnemySpawnerMgr.Instance.RecordInsideData(dataStr);
        RecordInsideData(dataStr);
        Store();
    }

    /// <summary>The same for whoever may be gone the next moment, whatever holds the run.</summary>
    public void KeepRun()
    {
        if (!areCardsOpen)
            RecordGameInsideData();
        else if (isUndecided)
        {
            dataStr.tovikRandomNum = TovikAllowRandomTimes;
            Store();
        }
    }

    protected override void OnAppQuit() => KeepRun();

    public void RecordInsideData(PlayerInsideData data)
    {
        (data.chapterId, data.chapterType) = (GetCurChapterId, (int)GetCurStageType);
        (data.goldNum, data.killEnemyNum, data.killBossNumber) = (GameGold, KillEnemyNumber, KillBossNumber);
        (data.tovikSelectNum, data.tovikRandomNum, data.tovikOptionsNumber) = (TovikSelectTimes, TovikAllowRandomTimes, TovikOptionsNumber);
        (data.boxMaybeList, data.curBoxStageChestNum, data.insidePropList) = (boxMaybeList, CurBoxStageChestNum, insidePropList);
        (data.isAddSpeed, data.damageStatisticsNum, data.tovikGradeUpTimes) = (GetIsAddSpeed, GetDamageStatisticsNum, TovikGradeUpTimes);
        (data.loot, data.chests) = (OrNone(propList), OrNone(EnemyDropSpawner.Instance.Chests()));
        (data.isAtMerchant, data.dayEntries, data.isOpening) = (UIMgr.Instance.IsShowByDlg(UIDlgId.SecretShop), ownEntries, startEventQueue.Count > 0);

        static List<T>? OrNone<T>(List<T> list) => list.Count > 0 ? list : null;
    }

    /// <summary>
    /// Keeps the result that the run has by now, before anybody sees it: whoever closes the game here has won or lost all the same.
    /// </summary>
    public void KeepResult(bool isWon)
    {
        if (!EnemySpawnerMgr.Instance.HasWaves)
            return;
        new RunResult(isWon).Report(() => { }).Keep();
    }

    /// <summary>He stands again: the defeat that was kept is none.</summary>
    public void KeepOn()
    {
        KeptReport.Forget();
        isUndecided = EnemySpawnerMgr.Instance.HasWaves;
        KeepRun();
    }

    /// <summary>The wheel has drawn these options, and nobody has them yet. They come with the resume if the game ends over it.</summary>
    public void OweOptions(List<int>? types)
    {
        dataStr.wheel = types;
        RecordGameInsideData();
    }

    /// <summary>Cards lie there. Whoever closes the game over them finds them again.</summary>
    public void KeepCards(List<int> types)
    {
        areCardsOpen = true;
        (dataStr.cards ??= [])[TovikSelectTimes] = types;
        KeepRun();
    }

    public void ForgetCards() => (areCardsOpen, dataStr.cards, dataStr.videoDeal) = (false, null, 0);

    public void ClearGameInsideData()
    {
        isUndecided = false;
        AppData.Instance.gameInsideData = "";
        AppData.SaveData();
    }

    /// <summary>Whether a run is stored that the player may go on with.</summary>
    public bool CanResume() =>
        PlayerDataMgr.Instance.curChapterId >= ResumeFromChapter &&
        Stored() is { isDie: false } data && data.chapterType != (int)Enums.StageType.SeasonRank;

    /// <summary>Goes on with the stored run; false when there is none that can be played.</summary>
    public bool ParseGameInsideData() => Stored() is { } data && Survives(data);

    private void Resume(PlayerInsideData data)
    {
        dataStr = data;
        ParseInsideData(data);
        SetStage(() => TovikOptionsMgr.Instance.LoadingData(data.wandmasterSkillLevel));
        CameraFollow.Instance.InitData(GetCurChapterId, GetCurStageType);
        EnemySpawnerMgr.Instance.ParseInsideData(data);
        Player.Instance.ParseInsideData(data);
        // A perk that grants rerolls at the start has granted them before.
        TovikAllowRandomTimes = data.tovikRandomNum;
        data.chests?.ForEach(EnemyDropSpawner.Instance.BringBack);
        if (data.isOpening || data.tovikData == "")
            Player.Instance.SetOutSoon();
        // All in this frame: whoever turns away in the next one sees in the pause what he has.
        PickAgain(data.tovikData);
        data.wheel?.ForEach(TovikOptionsMgr.Instance.ChooseTovikOption);
        data.wheel = null;
        Player.Instance.GoOn();
        isUndecided = true;
        if (data.isOpening)
            QueueStartEvents();
        else if (data.isAtMerchant)
            UIMgr.Instance.ShowDlg(UIDlgId.SecretShop, GetCurChapterId);
    }

    public void ParseInsideData(PlayerInsideData data)
    {
        (GetCurChapterId, GetCurStageType) = (data.chapterId, (Enums.StageType)data.chapterType);
        (GameGold, KillEnemyNumber, KillBossNumber) = (data.goldNum, data.killEnemyNum, data.killBossNumber);
        (TovikSelectTimes, TovikOptionsNumber, TovikGradeUpTimes) = (data.tovikSelectNum, data.tovikOptionsNumber, data.tovikGradeUpTimes);
        (boxMaybeList, CurBoxStageChestNum) = (data.boxMaybeList, data.curBoxStageChestNum);
        insidePropList = data.insidePropList.Count == Slots ? data.insidePropList : [.. new bool[Slots]];
        (GetIsAddSpeed, GetDamageStatisticsNum) = (data.isAddSpeed, data.damageStatisticsNum);
        ownEntries = data.dayEntries;
        Forget();
        propList.AddRange(data.loot ?? []);
        StoryInit();
    }

    /// <summary>The stored run. One that can't be played is forgotten, so that it stands in nobody's way.</summary>
    private PlayerInsideData? Stored()
    {
        if (AppData.Instance.gameInsideData is not { Length: > 0 } text)
            return null;
        try
        {
            if (JsonSerializer.Deserialize(text, RunFormat.Compact.PlayerInsideData) is { } data && IsPlayable(data))
                return data;
            Debugger.LogError("The stored run can't be played; it is forgotten");
        }
        catch (JsonException error)
        {
            Debugger.LogError($"The stored run can't be read; it is forgotten: {error.Message}");
        }
        ClearGameInsideData();
        return null;
    }

    /// <summary>Picks every option as often as it was picked.</summary>
    private static void PickAgain(string tovikData)
    {
        foreach (var (type, level) in Picks(tovikData))
            for (var i = 0; i < level; i++)
                TovikOptionsMgr.Instance.ChooseTovikOption(type);
    }

    private void Store()
    {
        AppData.Instance.gameInsideData = JsonSerializer.Serialize(dataStr, RunFormat.Compact.PlayerInsideData);
        AppData.SaveData();
    }

    /// <summary>The stored form. Names and order are its format.</summary>
    public sealed class PlayerInsideData
    {
        public int roleLevel;
        public int roleExp;
        public int nextRoleExp;
        public int curHp;
        public int normalReviveNum;
        public int eqReviveNum;
        public int petSkillReviveNum;
        public string tovikData = "";
        public int chapterId;
        public int chapterType;
        public int seconds;
        public int goldNum;
        public int killEnemyNum;
        public int killBossNumber;
        public int tovikSelectNum;
        public int tovikRandomNum;
        public int cameraParamId;
        public bool isDie;
        public int tovikOptionsNumber;
        public List<int> boxMaybeList = [];
        public int curBoxStageChestNum;
        public List<bool> insidePropList = [];
        public bool isAddSpeed;
        public int wandmasterSkillLevel;
        public int mushroomNumber;
        public long damageStatisticsNum;
        public int tovikGradeUpTimes;

        /// <summary>More attack, earned with a video. Only a run that has it names it.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public float powerUp;

        /// <summary>What a wheel has drawn over which the game ended.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public List<int>? wheel;

        /// <summary>The cards of a level-up over which the game ended, by the number of their deal.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public Dictionary<int, List<int>>? cards;

        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public int videoDeal;

        /// <summary>What perks have changed for the rest of the run.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public List<float>? lasting;

        /// <summary>The bosses and elites who have fallen, by their wave.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public Dictionary<int, List<int>>? fallen;

        /// <summary>What was found for the result.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public List<PropItem>? loot;

        /// <summary>Treasure chests that still lie on the ground.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public List<int>? chests;

        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public bool isAtMerchant;

        /// <summary>The handicap and the buff of a daily challenge.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public List<int>? dayEntries;

        /// <summary>Something was still to come before the run: it begins anew, with his weapon, dialogue and cards.</summary>
        [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
        public bool isOpening;
    }
}
