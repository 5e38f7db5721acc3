/*
 * Keeps the button's pig hopping for as long as he is full and unbought. While enabled it listens
 * to Markers, and a refresh starts or stops the loop only when that state differs from isHopping.
 */
namespace Tovik.Game;

/// <summary>The pig on his button in the menu hops when he is full.</summary>
public sealed class UIPiggButton : Component
{
    private const float Hop = 12;

    private bool isHopping;

    private Node Pig => Get<UIButtonStorageItem>()!.iconImage.Node;

    protected override void OnEnable()
    {
        Markers.Instance.Refreshed += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        Markers.Instance.Refreshed -= Refresh;
        Rest();
    }

    private void Refresh()
    {
        var isFull = ShopDataMgr.Instance.IsCheckPiggBankRedPoint();
        // Without this check a refresh would restart the hop and could take a position in mid-air
        // as the ground.
        if (isFull == isHopping)
            return;
        Rest();
        if (!(isHopping = isFull))
            return;
        var ground = Pig.Area!.Offset;
        Pig.Motion().Real().OffsetTo(ground with { Y = ground.Y + Hop }, 0.12f).OffsetTo(ground, 0.1f).OffsetTo(ground with { Y = ground.Y + Hop }, 0.12f).OffsetTo(ground, 0.1f).Wait(1.6f).Loop();
    }

    private void Rest()
    {
        Pig.Stop();
        isHopping = false;
    }
}
