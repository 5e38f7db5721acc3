using System.Numerics;

namespace Tovik.Core;

/// <summary>Says what an item is, next to its cell.</summary>
public sealed class UIPropItemDesShow : ClosesOutside
{
    public Node loadRect = null!;
    public Node dirRect = null!;
    public Text describeText = null!;
    public Text nameText = null!;

    /// <summary>From the anchor to the arrow.</summary>
    public float stepHigh = 50;

    public void Btn_OnCloseCLick() => Node.On = false;

    /// <summary>Opens above the anchor, or below one that is too near the upper edge.</summary>
    public void SetHint(UIMgr.DescribeClassHigh sac, Vector2 screenVex)
    {
        (nameText.text, describeText.text) = (sac.name, sac.describe);
        var (body, arrow) = (loadRect.Area!.Extent, dirRect.Area!.Extent);
        var at = UIDynamicEffectMgr.Instance.UIAnchoredPositionChange(sac.boxTrans);
        var side = at.Y <= screenVex.Y / 2 - (body.Y + arrow.Y) ? 1 : -1;
        var free = Math.Max(0, (screenVex.X - body.X) / 2);
        loadRect.Area.Offset = new(Math.Clamp(at.X, -free, free), at.Y + side * ((body.Y + arrow.Y) / 2 + stepHigh));
        dirRect.Area.Offset = at with { Y = at.Y + side * stepHigh };
    }
}
