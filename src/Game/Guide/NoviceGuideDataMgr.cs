namespace Tovik.Game;

/// <summary>The guide for new players: features that announce themselves, and forced steps at which a finger points.</summary>
public sealed partial class NoviceGuideDataMgr
{
    public readonly Queue<Enums.GuideStepEnum> m_ForceGuideQueue = new();

    /// <summary>A feature was announced, and its tab or button may open.</summary>
    public Action? OnRefreshGuideStepChangeAction;

    /// <summary>A step begins, or <see cref="Enums.GuideStepEnum.Empty"/> when none does any more.</summary>
    public Action<Enums.GuideStepEnum>? OnGruideStepEnterAction;

    /// <summary>Waits for the reward tip to close; it runs once.</summary>
    public Action? OnGuideWaitTempAction;

    public Enums.GuideStepEnum CurGuideStep = Enums.GuideStepEnum.Empty;

    public static NoviceGuideDataMgr Instance => Mirror.Of<NoviceGuideDataMgr>();

    public void ResetGuideStep()
    {
        CurGuideStep = Enums.GuideStepEnum.Empty;
        OnGruideStepEnterAction.Raise(CurGuideStep);
    }
}
