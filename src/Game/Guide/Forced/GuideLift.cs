namespace Tovik.Game;

/// <summary>Lifts something above the guide's mask while one of its steps runs, also when it appears in the middle of one.</summary>
public abstract class GuideLift : Component
{
    private NoviceGuideDataMgr? heard;

    protected abstract List<Enums.GuideStepEnum> Steps { get; }

    protected abstract void Lift(bool isPointedAt);

    protected void Refresh() => Refresh(NoviceGuideDataMgr.Instance.CurGuideStep);

    protected override void OnEnable()
    {
        heard = NoviceGuideDataMgr.Instance;
        heard.OnGruideStepEnterAction += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        heard?.OnGruideStepEnterAction -= Refresh;
        Lift(false);
    }

    private void Refresh(Enums.GuideStepEnum step) => Lift(Steps.Contains(step));
}
