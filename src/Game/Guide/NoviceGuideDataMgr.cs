namespace Tovik.Game;

/// <summary>The steps of the guide for new players. Without a guide all of them count as done.</summary>
public sealed class NoviceGuideDataMgr
{
    public static NoviceGuideDataMgr Instance => Mirror.Of<NoviceGuideDataMgr>();

    /// <summary>A step begins, or <see cref="Enums.GuideStepEnum.Empty"/> when none does any more.</summary>
    public Action<Enums.GuideStepEnum>? OnGruideStepEnterAction;

    /// <summary>Waits for the reward tip to close; it runs once.</summary>
    public Action? OnGuideWaitTempAction;

    /// <summary>Forced steps that are still to do.</summary>
    public HashSet<int> OpenSteps { get; } = [];

    /// <summary>The steps that are done, as the server keeps them.</summary>
    public string Progress { get; private set; } = "";

    public void LoadingServerData(string text) => Progress = text;

    public bool IsOverGuideStep(int step) => !OpenSteps.Contains(step);
}
