/*
 * Fills a bubble with the name and description it is handed and puts it 30 units above the icon's
 * place on the overlay.
 */
using System.Numerics;

namespace Tovik.Core;

/// <summary>Says what a skill does, above its icon.</summary>
public sealed class UISkillDesHint : ClosesOutside
{
    private const float Above = 30;

    public Node loadRect = null!;
    public Text describeText = null!;
    public Text nameText = null!;

    public void Btn_OnCloseCLick() => Node.On = false;

    public void Open(UIMgr.DescribeClassHigh sac)
    {
        Node.On = true;
        SetHint(sac);
    }

    public void SetHint(UIMgr.DescribeClassHigh sac)
    {
        (nameText.text, describeText.text) = (sac.name, sac.describe);
        // The icon's position is first turned into overlay units, y up, so adding Above raises it.
        // The overlay manager must have woken before, as that sets its Instance.
        Bubbles.Put(loadRect, UIDynamicEffectMgr.Instance.UIAnchoredPositionChange(sac.boxTrans) + new Vector2(0, Above));
    }
}
