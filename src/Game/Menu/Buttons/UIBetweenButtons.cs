namespace Tovik.Game;

/// <summary>Keeps the middle of a page free: it shrinks and steps aside when the side groups grow into it.</summary>
public sealed class UIBetweenButtons : Component
{
    private const float Seconds = 0.25f;

    /// <summary>Of what must stay free.</summary>
    public float width = 740;

    private UIFeatureButtons? ring;
    private (float Scale, float X)? place;

    protected override void OnEnable() => place = null;

    protected override void OnStart() => ring = Node.Up<UIPanelType>()?.Node.Find<UIFeatureButtons>();

    protected override void OnLateFrame()
    {
        if (ring == null)
            return;
        var (left, right, page) = (ring.leftGroup.Width, ring.rightGroup.Width, ring.Node.Area!.Extent.X);
        var scale = Math.Min(1, (page - left - right) / width);
        var spare = (page - width * scale) / 2;
        var x = Math.Min(Math.Max(0, left - spare), spare - right);
        if (place == (scale, x))
            return;
        var seconds = place == null ? 0 : Seconds;
        place = (scale, x);
        Node.Motion().Real().ScaleTo(scale, seconds).With().OffsetXTo(x, seconds);
    }
}
