using System.Numerics;

namespace Tovik.Core;

/// <summary>Says a few words above a widget until the player presses anywhere else.</summary>
public sealed class ShowDescribeTip : UIScreen<UIMgr.DescribeClass>
{
    private static readonly Vector2 Above = new(0, 30);

    public Node loadRect = null!;
    public Text describeText = null!;

    protected override void SetParams(UIMgr.DescribeClass words)
    {
        describeText.text = words.describe;
        Bubbles.Put(loadRect, UIDynamicEffectMgr.Instance.UIAnchoredPositionChange(words.boxTrans) + Above);
    }

    public void Btn_OnCloseCLick() => Node.On = false;
}
