namespace Tovik.Core;

public static class Flight
{
    private const float Seconds = 0.45f;

    /// <summary>A copy of an icon flies from where something was won to the icon's own place.</summary>
    /// <param name="above">The screen, so that nothing on it covers the flight.</param>
    public static Tween FlyFrom(this Node icon, Node from, Node above)
    {
        var copy = icon.Copy(above, false);
        copy.Area!.Place = from.Area!.Middle;
        // A screen that closes meanwhile keeps nothing of it.
        copy.Add<Flourish>().seconds = 2 * Seconds;
        copy.On = true;
        return copy.Motion().Real().To(() => copy.Area.Place, place => copy.Area.Place = place, icon.Area!.Place, Seconds).Ease(Ease.InQuad).Then(() =>
        {
            copy.Destroy();
            icon.Motion().Real().ScaleTo(1.3f, 0.08f).ScaleTo(1, 0.12f);
        });
    }
}
