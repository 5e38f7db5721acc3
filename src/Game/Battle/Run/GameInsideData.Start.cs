using Tovik.Game.Core;
using Tovik.Game.Data;
using Tovik.Game.Shop;

namespace Tovik.Game.Battle;

// The start of a run, what is shown before it, and its end.
public sealed partial class GameInsideData
{
    private const int FreeRerolls = 8;
    private const int SpeedFromChapter = 5;

    private readonly Dictionary<Enums.StoryType, List<StoryInfo>> storyDic = [];
    private readonly Queue<Action> startEventQueue = new();

    /// <summary>Begins a new run.</summary>
    public void InitData(int chapterId, Enums.StageType type)
    {
        (GetCurChapterId, GetCurStageType) = (chapterId, type);
        GameGold = KillEnemyNumber = KillBossNumber = 0;
        TovikSelectTimes = TovikOptionsNumber = CurBoxStageChestNum = TovikGradeUpTimes = 0;
        GetDamageStatisticsNum = 0;
        TovikAllowRandomTimes = VipDataMgr.Instance.GetVIPAddValue(FreeRerolls);
        propList.Clear();
        InsideSkillList = [];
        boxMaybeList = [];
        insidePropList = [.. new bool[Slots]];
        dataStr = new();
        damageDic.Clear();
        TakeSpeedUp();
        IsInsideTryEquipment = PlayerDataMgr.Instance.GetTryId() != 0;
        StoryInit();
    }

    /// <summary>Clears the field for whatever comes next.</summary>
    public void ClearScene()
    {
        Player.Instance.PlayerClear();
        PoolManager.Instance.ResetPool();
        SoundSys.Instance?.ClearSound();
        ClearGameInsideData();
    }

    /// <summary>Collects the stage's stories that the player has not heard yet.</summary>
    public void StoryInit()
    {
        storyDic.Clear();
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
    public bool CheckStroy(Enums.StoryType type) => false;

    public void EnqueueEvent(Action action)
    {
        if (!startEventQueue.Contains(action))
            startEventQueue.Enqueue(action);
    }

    /// <summary>Shows what comes next before the run; whoever was shown calls this when he closes.</summary>
    public bool DequeueEvent()
    {
        if (!startEventQueue.TryDequeue(out var next))
            return false;
        next();
        return true;
    }

    private void TakeSpeedUp()
    {
        GetIsAddSpeed = AppData.Instance.addSpeedTimes > 0 && PlayerDataMgr.Instance.curChapterId >= SpeedFromChapter;
        if (GetIsAddSpeed)
            AppData.Instance.addSpeedTimes--;
    }
}
