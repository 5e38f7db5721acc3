namespace Tovik.Game;

/// <summary>Several features give one reward a day for a video. These are the ones taken today; a new day comes with the login.</summary>
public sealed class ModuleDataMgr
{
    private List<int> moduleList = [];

    public static ModuleDataMgr Instance => Mirror.Of<ModuleDataMgr>();

    public event Action? OnModuleRewardRefreshAction;

    public void LoadingData(List<int> moduleIdList) => moduleList = [.. moduleIdList];

    /// <summary>True when today's reward was taken.</summary>
    public bool CheckModuleVideoShow(Enums.GameModuleType moduleType) => moduleList.Contains((int)moduleType);

    public void AddModuleId(Enums.GameModuleType moduleType)
    {
        if (CheckModuleVideoShow(moduleType))
            return;
        moduleList.Add((int)moduleType);
        OnModuleRewardRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
