namespace Tovik.Game;

/// <summary>The player's profile: how far he is, whom he plays and how strong he is.</summary>
public sealed partial class PlayerDataMgr
{
    private const int FirstHero = 401;

    public int curHeroId = FirstHero;
    public int curRoleLevel = 1;
    public string roleId = "#";

    /// <summary>Chances in percent and counts that the server tunes.</summary>
    public int Probality_StartPowerUp;
    public int Probality_InsideLevelUp_Red;
    public int Probality_InsideLevelUp_Normal;
    public int insidePowerUpTimes;

    /// <summary>How far videos are offered in a run: above 1 the reroll, from 3 on the grade-up.</summary>
    public int insideVedioLayerId;

    /// <summary>The day's handicap and buff.</summary>
    public List<int> buffEntryList = [];

    public TryRecord tryRecord = new();

    /// <summary>Stories up to this one were seen.</summary>
    public int maxStoryId;

    /// <summary>True: the stick is ignored, because the camera tells something.</summary>
    public Action<bool>? OnControlJoyStickAction;

    /// <summary>A story begins (true) or ends.</summary>
    public Action<Enums.StoryType, bool>? OnStoryStartOrEndAction;

    public static PlayerDataMgr Instance => Global.Of<PlayerDataMgr>();

    public static float playerBaseSpeed => ConfigAssetsMgr.Instance.GetCommonParam().playerBaseData is { Count: > 2 } data ? data[2] : 30;

    /// <summary>The highest stage reached.</summary>
    public int curChapterId
    {
        get => AppData.Instance.curChapterId;
        set
        {
            AppData.Instance.curChapterId = value;
            AppData.SaveData();
        }
    }

    public int selectChapterId
    {
        get => AppData.Instance.curSelectChapterId;
        set
        {
            AppData.Instance.curSelectChapterId = value;
            AppData.SaveData();
        }
    }

    /// <summary>The trial piece that is lent and not yet used, or 0.</summary>
    public int GetTryId() => tryRecord.state == 0 ? tryRecord.equipmentId : 0;

    public bool CheckStoryId(int index) => index <= maxStoryId;

    public HeroData GetHeroData(int heroId) => new() { heroId = heroId, skinId = ConfigAssetsMgr.Instance._HeroSkinConfig.GetHeroSkinIdList(heroId).FirstOrDefault()?.Key ?? 0 };

    public List<int> GetHeroEntryList() => [];

    public int GetTanlentAddValue(Enums.PlayerAttributeType type) => 0;

    public List<int> GetMainTalentTypeList() => [];

    public void LockedSkillCollectRecord(int weaponType, int level)
    {
        var seen = AppData.Instance.newLockedSkillList;
        if (seen.Exists(r => r.id == weaponType && r.level == level))
            return;
        seen.Add(new() { id = weaponType, level = level });
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
