namespace Tovik.Game;

/// <summary>
/// The player's profile: a mirror of his account, which only the login and accepted answers change. This file has the role;
/// each further subject has a file in the folder of its feature.
/// </summary>
public sealed partial class PlayerDataMgr
{
    public string roleId = AppData.Instance.roleID;
    public int curRoleLevel = 1;

    /// <summary>Collected within the present level.</summary>
    public int curRoleExp;

    /// <summary>1 once the player has opened the questionnaire.</summary>
    public int questionSurveyState;

    public static PlayerDataMgr Instance => Mirror.Of<PlayerDataMgr>();

    public event Action? OnRefreshExpAction;

    public string GetRoleId => roleId;
    public int CurRoleLevel => curRoleLevel;
    public int CurRoleExp => curRoleExp;
    public int GetQuestionSurveyState => questionSurveyState;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private static TAStatisticsControl Analytics => TAStatisticsControl.Instance;

    private int ExpToLeave => Tables._levelConfig[curRoleLevel].exp;

    /// <summary>Takes all that the login tells of the profile. Heroes, avatars and the daily challenge come with lists of their own.</summary>
    public void LoadingData(LoginReply login)
    {
        roleId = login.id;
        curRoleLevel = login.lv;
        curRoleExp = login.expr;
        talentList = [.. login.talent];
        AppData.Instance.roleID = roleId;
        if (login.stage.maxStage != curChapterId)
            selectChapterId = login.stage.maxStage;
        LoadingChapterData(new(login.stage.maxStage, login.stage.stageList));
        LoadingRoleInfoData(login);
        LoadingStoryData(login.storyId);
        LoadingSkillRecordData(login.tujian);
        LoadingTryEquipmentData(login.tryEqt);
        LoadingTemporaryData(login.temporaryEnhance);
        LoadingQuestionSurveyState(login.survey);
        LoadingInsideVedioLayerIdData(login.adLevel);
    }

    /// <summary>Never changes the level: that is the server's to do.</summary>
    public void AddExp(int exp, string scene_id)
    {
        curRoleExp = Balances.Add(curRoleExp, exp);
        Analytics.SetSuperProperties();
        Analytics.DoStatistics_RoleExpChange(exp, curRoleExp, scene_id);
        OnRefreshExpAction.Raise();
        SaveData();
    }

    public bool IsLevelUpRole() => curRoleExp >= ExpToLeave;

    /// <summary>Full at the last level.</summary>
    public float GetExpFillAmount() => Tables._levelConfig.GetInfo(curRoleLevel + 1) == null ? 1 : (float)curRoleExp / ExpToLeave;

    /// <summary>One level up; what is left of the experience carries over.</summary>
    public void LevelUp()
    {
        var price = ExpToLeave;
        curRoleLevel++;
        ShopDataMgr.Instance.RaiseFoundation();
        AddExp(-price, "LevelUpCut");
        var now = World.Current.Clock.Utc();
        Analytics.DoStatistics_RoleLevelUp(SecondsSinceLevelUp(now), curRoleLevel);
        AppData.Instance.roleLevelUpTime = Common.TimeFormatConversion(now);
        AppData.SaveData();
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.RoleLv, curRoleLevel);
    }

    public void SaveData()
    {
        var save = AppData.Instance;
        (save.roleLevel, save.roleExp, save.talentList) = (curRoleLevel, curRoleExp, [.. talentList]);
        AppData.SaveData();
    }

    public void LoadingQuestionSurveyState(int state) => questionSurveyState = state;

    public void SetQuestionSurveyState(int state)
    {
        questionSurveyState = state;
        RefreshRedPoints();
    }

    private static int SecondsSinceLevelUp(DateTime now) =>
        Common.TryParseTime(AppData.Instance.roleLevelUpTime, out var last) ? (int)(now - last).TotalSeconds : 0;

    private static void RefreshRedPoints() => EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
}
