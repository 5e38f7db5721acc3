namespace Tovik.Game;

/// <summary>Several features give one reward a day for a video. These are the ones taken today.</summary>
public sealed class ModuleDataMgr : IDayMirror
{
    private List<int> moduleList = [];

    public static ModuleDataMgr Instance => Mirror.Of<ModuleDataMgr>();

    public event Action? OnModuleRewardRefreshAction;

    public void LoadingData(List<int> moduleIdList) => moduleList = [.. moduleIdList];

    void IDayMirror.NewDay()
    {
        moduleList.Clear();
        OnModuleRewardRefreshAction.Raise();
    }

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
