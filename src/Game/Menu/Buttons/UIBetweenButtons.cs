namespace Tovik.Game;

/// <summary>Keeps the middle of a page free: it shrinks and steps aside when the side groups grow into it.</summary>
public sealed class UIBetweenButtons : Component
{
    private const float Seconds = 0.25f;

    /// <summary>Of what must stay free.</summary>
    public float width = 740;

    private (float Scale, float X) place = (1, 0);

    public void Fit(float left, float right, float page)
    {
        var scale = Math.Min(1, (page - left - right) / width);
        var spare = (page - width * scale) / 2;
        var x = Math.Min(Math.Max(0, left - spare), spare - right);
        if (place == (scale, x))
            return;
        place = (scale, x);
        Node.Motion().Real().ScaleTo(scale, Seconds).With().OffsetXTo(x, Seconds);
    }
}
