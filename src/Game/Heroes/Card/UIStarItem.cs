using System.Numerics;

namespace Tovik.Game;

/// <summary>The place of a star, and the star that lights it.</summary>
public sealed class UIStarItem : Component
{
    private const float Seconds = 0.2f;

    public Node lightGo = null!;

    private Tween drop;

    public void SetActive(bool isShow)
    {
        drop.Stop();
        (lightGo.On, lightGo.Scale) = (isShow, Vector3.One);
    }

    /// <summary>It falls into its place, out of the picture's front.</summary>
    public void Drop(float delay)
    {
        SetActive(true);
        lightGo.Scale = Vector3.Zero;
        drop = lightGo.Motion().Real().Wait(delay).ScaleTo(2.6f, 0.01f).ScaleTo(0.85f, Seconds).Ease(Ease.InQuad).ScaleTo(1, Seconds / 2);
    }

    protected override void OnDisable() => SetActive(lightGo.On);
}
