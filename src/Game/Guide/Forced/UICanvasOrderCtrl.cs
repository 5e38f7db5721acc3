namespace Tovik.Game;

/// <summary>Parts of a screen that belong to a step without being pointed at, such as the bubble around its button.</summary>
public sealed class UICanvasOrderCtrl : GuideLift
{
    public int normalOrder = 1;
    public int targetOrder = 1;
    public List<Enums.GuideStepEnum> curGuideEnums = [];
    public List<Canvas>? canvasList;

    /// <summary>Outside these steps the parts keep their place in the screen.</summary>
    public bool isHideOverrideSorting = true;

    protected override List<Enums.GuideStepEnum> Steps => curGuideEnums;

    protected override void Lift(bool isPointedAt)
    {
        foreach (var canvas in canvasList ?? [])
        {
            canvas.order = isPointedAt ? targetOrder : normalOrder;
            if (isPointedAt || isHideOverrideSorting)
                canvas.lifted = isPointedAt;
        }
    }
}
