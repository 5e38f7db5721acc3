/*
 * Sets up a new run, shows one by one what comes before it, and clears the field afterwards.
 * InitData resets the counters, builds the stage, then fills startEventQueue; BeginEvents takes
 * the first entry, and each later one waits until whatever was shown calls DequeueEvent, as the
 * power-up tip does on closing and OnStory does for a story. Resuming a stored run shares
 * SetStage, Forget, StoryInit and QueueStartEvents with InitData. Forget empties the queue and
 * StoryInit fills storyDic, so both must come before QueueStartEvents.
 */
namespace Tovik.Game;

// The start of a run, what is shown before it, and its end.
public sealed partial class GameInsideData
{
    private const int FreeRerolls = 8;
    private const int SpeedFromChapter = 5;
    private const int PowerUpFromChapter = 4;
    private const float Settled = 0.1f;

    private readonly Dictionary<Enums.StoryType, List<StoryInfo>> storyDic = [];
    /// <summary>
    /// While anything waits here, the run is stored with isOpening set, and a resume queues the
    /// start events again.
    /// </summary>
    private readonly Queue<Action> startEventQueue = new();

    /// <summary>Begins a new run.</summary>
    public void InitData(int chapterId, Enums.StageType type)
    {
        (GetCurChapterId, GetCurStageType) = (chapterId, type);
        GameGold = KillEnemyNumber = KillBossNumber = 0;
        TovikSelectTimes = TovikOptionsNumber = CurBoxStageChestNum = TovikGradeUpTimes = 0;
        GetDamageStatisticsNum = 0;
        TovikAllowRandomTimes = VipDataMgr.Instance.GetVIPAddValue(FreeRerolls);
        Forget();
        boxMaybeList = [];
        insidePropList = [.. new bool[Slots]];
        // A fresh record drops the wheel, cards and videoDeal of the run before, which
        // RecordInsideData would not overwrite.
        dataStr = new();
        // A copy, so the run keeps its entries when the profile's list changes; with null,
        // DayEntries reads the profile instead.
        ownEntries = type == Enums.StageType.DailyChallenge ? [.. PlayerDataMgr.Instance.buffEntryList] : null;
        TakeSpeedUp();
        StoryInit();
        SetStage(() => TovikOptionsMgr.Instance.LoadingData());
        EnemySpawnerMgr.Instance.InitData(chapterId, type);
        CameraFollow.Instance.InitData(chapterId, type);
        Player.Instance.InitData();
        CountRun();
        // Until this is set KeepRun stores nothing, so it has to come before the first
        // DequeueEvent.
        isUndecided = true;
        QueueStartEvents();
        if (type == Enums.StageType.Normal)
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.MainLevel_Start, 1);
    }

    /// <summary>Clears the field for whatever comes next.</summary>
    public void ClearScene()
    {
        StopRoutines();
        EnemySpawnerMgr.Instance.ClearEnemy();
        EnemyDropSpawner.Instance.Clear();
        EnemyBulletSpawner.Instance.Clear();
        SupplyBoxSpawner.Instance.ClearList();
        WeaponSys.Instance.InitData();
        Player.Instance.PlayerClear();
        RelicsSkillSys.Instance.ClearSkill();
        PoolManager.Instance.ResetPool();
        SoundSys.Instance?.ClearSound();
        UIDynamicEffectMgr.Instance?.ClearBox();
        // Erases the stored run and ends isUndecided, so a later KeepRun can't write the cleared
        // field back.
        ClearGameInsideData();
    }

    /// <summary>Collects the stage's stories that the player has not heard yet.</summary>
    public void StoryInit()
    {
        storyDic.Clear();
        // Other stage types leave storyDic empty, so neither CheckStroy nor QueueStartEvents finds
        // a story there.
        if (GetCurStageType != Enums.StageType.Normal)
            return;
        foreach (var story in ConfigAssetsMgr.Instance._storyConfig.GetInfoList(GetCurChapterId))
        {
            if (PlayerDataMgr.Instance.CheckStoryId(story.index))
                continue;
            if (!storyDic.TryGetValue(story.type, out var list))
                storyDic.Add(story.type, list = []);
            list.Add(story);
        }
    }

    /// <summary>Tells the story of that moment, when there is one; true then.</summary>
    public bool CheckStroy(Enums.StoryType type)
    {
        if (!storyDic.TryGetValue(type, out var story) || Player.Instance.IsDie || !GameManager.Instance.IsPlaying)
            return false;
        UIMgr.Instance.ShowTip(UITipId.Story, story);
        return true;
    }

    public void EnqueueEvent(Action action)
    {
        // Delegates are equal when target and method are, so the talent entry can wait only once;
        // each QueueTip call makes its own closure and never counts as a repeat.
        if (!startEventQueue.Contains(action))
            startEventQueue.Enqueue(action);
    }

    /// <summary>Shows what comes next before the run; whoever was shown calls this when he closes.</summary>
    public bool DequeueEvent()
    {
        if (startEventQueue.Count == 0)
            return false;
        // Stored before the entry is taken out: with one left, Count is still 1 and isOpening
        // true, so closing the game over the last tip doesn't lose it.
        KeepRun();
        startEventQueue.Dequeue()();
        return true;
    }

    /// <summary>The ground, the weapons and the clock, before anybody steps on the field.</summary>
    private void SetStage(Action loadOptions)
    {
        IsInsideTryEquipment = PlayerDataMgr.Instance.GetTryId() != 0;
        SceneMapControl.Instance.LoadingMap(GetCurChapterId, GetCurStageType);
        WeaponSkillManager.Instance.ForgetPetAndRelics();
        RelicsSkillSys.Instance.InitData();
        UIMgr.Instance.ChangeWindow(UIWindowID.Playing);
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        // A new run loads its options plainly, a resumed one with its stored wandmasterSkillLevel.
        loadOptions();
        GameManager.Instance.IsPlaying = true;
        GameManager.Instance.SetTimeScale_Init(1);
    }

    /// <summary>Nothing of an earlier run counts.</summary>
    private void Forget()
    {
        // Also ends a BeginEvents that still waits, which would otherwise take an entry from the
        // next run's queue.
        StopRoutines();
        propList.Clear();
        InsideSkillList = [];
        damageDic.Clear();
        startEventQueue.Clear();
        areCardsOpen = false;
    }

    /// <summary>A story before the run is over, heard or skipped: what waits behind it comes next.</summary>
    private void OnStory(Enums.StoryType type, bool isEnter)
    {
        if (type == Enums.StoryType.GameStart && !isEnter)
            DequeueEvent();
    }

    private void TakeSpeedUp()
    {
        // The profile's curChapterId decides, not the chapter played. With 2 left, a start at 5
        // leaves 1, while at 4 both stay. A resume restores the flag from the record and pays
        // nothing.
        GetIsAddSpeed = AppData.Instance.addSpeedTimes > 0 && PlayerDataMgr.Instance.curChapterId >= SpeedFromChapter;
        if (GetIsAddSpeed)
            AppData.Instance.addSpeedTimes--;
    }

    private void CountRun()
    {
        // Only InitData comes here, so a resumed run isn't counted twice.
        if (GetCurStageType is not (Enums.StageType.Normal or Enums.StageType.DailyChallenge))
            return;
        AppData.Instance.playerGameTimes++;
        AppData.Instance.normalChapterFightTimes++;
        AppData.SaveData();
        TAStatisticsControl.Instance.SetSuperProperties();
        TAStatisticsControl.Instance.UserSet(TAStatisticsControl.UserSetType.UserSet, "total_fight_num", AppData.Instance.playerGameTimes);
    }

    /// <summary>All that comes before a run, one after the other.</summary>
    private void QueueStartEvents()
    {
        if (GetCurStageType.IsChallenge())
            QueueTip(UITipId.ChallengeDebuff, Params.Factory.Create(GetCurChapterId));
        if (GetCurStageType == Enums.StageType.DailyChallenge)
            QueueTip(UITipId.ShowStageHintEffect);
        if (PlayerDataMgr.Instance.curChapterId >= PowerUpFromChapter && Player.Instance.m_Struct.powerUp_InsideTemp == 0 && Rand.Int(0, 100) < PlayerDataMgr.Instance.Probality_StartPowerUp)
            QueueTip(UITipId.PowerUpTemp);
        if (storyDic.TryGetValue(Enums.StoryType.GameStart, out var story))
            QueueTip(UITipId.Story, Params.Factory.Create(story));
        // Queued without a condition and last, so the queue is never empty when BeginEvents
        // starts.
        EnqueueEvent(Player.Instance.TalentEntry_GameStart);
        Run(BeginEvents());
    }

    /// <summary>Not at once, and never below a pause that was opened in that very frame.</summary>
    private IEnumerator<Wait> BeginEvents()
    {
        yield return Wait.Seconds(Settled);
        // Looks again each frame until time runs, since the tips may stop it themselves, as the
        // power-up offer does.
        while (GameTime.Scale == 0)
            yield return Wait.Frame;
        DequeueEvent();
    }

    private void QueueTip(UITipId id, Params? argument = null) => EnqueueEvent(() => UIMgr.Instance.ShowTip(id, argument));
}
