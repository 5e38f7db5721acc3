using System.Numerics;

namespace Tovik.Game;

/// <summary>Shows one of the menu's red points.</summary>
public sealed class UIMarker : Component
{
    public Marker of;
    public Node point = null!;

    public bool IsLit => Markers.Instance.IsLit(of);

    protected override void OnEnable()
    {
        Markers.Instance.Refreshed += Refresh;
        point.On = IsLit;
    }

    protected override void OnDisable() => Markers.Instance.Refreshed -= Refresh;

    private void Refresh()
    {
        if (point.On == IsLit)
            return;
        point.On = IsLit;
        point.Scale = Vector3.Zero;
        point.Motion().Real().ScaleTo(1, 0.25f).Ease(Ease.OutBack);
    }
}
