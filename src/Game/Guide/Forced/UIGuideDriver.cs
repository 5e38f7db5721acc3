namespace Tovik.Game;

/// <summary>Sits on the control of a forced step: lifts it above the mask, and tells the finger where it is.</summary>
public sealed class UIGuideDriver : GuideLift
{
    public List<Enums.GuideStepEnum>? curGuideEnum;

    /// <summary>It stays lifted after its step.</summary>
    public bool isKeepCanvas;

    /// <summary>Where the finger points; the control itself without it.</summary>
    public Node? fingerTrans;
    public int m_SortingOrder = 25;

    private Canvas? canvas;

    protected override List<Enums.GuideStepEnum> Steps => curGuideEnum ??= [];

    /// <summary>For a cell of a list, which shows now this and now that: it serves one step, or none.</summary>
    public void Serve(Enums.GuideStepEnum? step) => AddGuideStep(step ?? Enums.GuideStepEnum.Empty, true);

    public void AddGuideStep(Enums.GuideStepEnum step, bool isAlone)
    {
        if (isAlone)
            Steps.Clear();
        if (step != Enums.GuideStepEnum.Empty && !Steps.Contains(step))
            Steps.Add(step);
        if (Running)
            Refresh();
    }

    protected override void Lift(bool isPointedAt)
    {
        var (guide, target) = (NoviceGuideDataMgr.Instance, fingerTrans ?? Node);
        if (isPointedAt)
        {
            // The tab that leads to the page of this control serves the same step, and has done so.
            if (guide.FingerTrans?.Get<UIGuideDriver>() is { isKeepCanvas: false } before && before != this)
                before.canvas?.lifted = false;
            canvas ??= Get<Canvas>() ?? Node.Add<Canvas>();
            (canvas.order, canvas.lifted, guide.FingerTrans) = (m_SortingOrder, true, target);
            return;
        }
        if (!isKeepCanvas)
            canvas?.lifted = false;
        if (guide.FingerTrans == target)
            guide.FingerTrans = null;
    }
}
