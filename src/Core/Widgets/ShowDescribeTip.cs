using System.Numerics;

namespace Tovik.Core;

/// <summary>Says a few words above a widget until the player presses anywhere else.</summary>
public sealed class ShowDescribeTip : ClosesOutside
{
    private static readonly Vector2 Above = new(0, 30);

    public Node loadRect = null!;
    public Text describeText = null!;

    private NewUITip _tip = null!;

    protected override void OnWake() => _tip = Get<NewUITip>()!;

    protected override void OnEnable() => _tip.onParamChange += SetParams;

    protected override void OnDisable() => _tip.onParamChange -= SetParams;

    public void SetParams(Params? p)
    {
        if (p?.Getobject() is not UIMgr.DescribeClass words)
            return;
        describeText.text = words.describe;
        Bubbles.Put(loadRect, UIDynamicEffectMgr.Instance.UIAnchoredPositionChange(words.boxTrans) + Above);
    }

    public void Btn_OnCloseCLick() => Node.On = false;
}
