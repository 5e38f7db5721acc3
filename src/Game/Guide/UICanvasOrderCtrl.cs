namespace Tovik.Game;

/// <summary>Lifts parts of a screen above the guide's mask while one of its steps points at them.</summary>
public sealed class UICanvasOrderCtrl : Component
{
    public int normalOrder = 1;
    public int targetOrder = 1;
    public List<Enums.GuideStepEnum> curGuideEnums = [];
    public List<Canvas>? canvasList;

    /// <summary>Outside these steps the parts keep their place in the screen.</summary>
    public bool isHideOverrideSorting = true;

    protected override void OnEnable()
    {
        if (isHideOverrideSorting)
            foreach (var canvas in canvasList ?? [])
                canvas.lifted = false;
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction += Refresh;
    }

    protected override void OnDisable() => NoviceGuideDataMgr.Instance.OnGruideStepEnterAction -= Refresh;

    private void Refresh(Enums.GuideStepEnum step)
    {
        var lifts = curGuideEnums.Contains(step);
        foreach (var canvas in canvasList ?? [])
        {
            canvas.order = lifts ? targetOrder : normalOrder;
            if (lifts || isHideOverrideSorting)
                canvas.lifted = lifts;
        }
    }
}
