using System.Numerics;

namespace Tovik.Game;

/// <summary>Shows one of the menu's red points. It is small where the player has looked already, or where others come first.</summary>
public sealed class UIMarker : Component
{
    public Marker of;
    public Node point = null!;
    public Node smallPoint = null!;

    private Button? leadsOn;

    /// <summary>In a dialog it competes with no other.</summary>
    private bool isInMenu;

    public bool IsLit => Markers.Instance.IsLit(of);

    /// <summary>Its page is not hidden, as that of a neighbouring chapter is.</summary>
    internal bool IsInSight => Node.Up<Group>() is not { touch: false };

    private bool IsBig => !isInMenu || Markers.Instance.Calls(this);

    internal void Refresh()
    {
        Turn(point, IsBig);
        Turn(smallPoint, IsLit && !IsBig);
    }

    protected override void OnWake()
    {
        isInMenu = Node.Up<MainWindow>() != null;
        // Who presses a chest takes what is in it, and the next one may call.
        leadsOn = of == Marker.Chest ? null : Node.Up<Button>();
    }

    protected override void OnEnable()
    {
        (point.On, smallPoint.On) = (IsBig, IsLit && !IsBig);
        if (!isInMenu)
            return;
        Markers.Instance.InSight.Add(this);
        MainWindow.Instance?.RefreshRedPoint();
        leadsOn?.Clicked += Follow;
    }

    protected override void OnDisable()
    {
        Markers.Instance.InSight.Remove(this);
        leadsOn?.Clicked -= Follow;
    }

    private void Follow() => Markers.Instance.Follow(of);

    private static void Turn(Node point, bool on)
    {
        if (point.On == on)
            return;
        point.On = on;
        point.Scale = Vector3.Zero;
        point.Motion().Real().ScaleTo(1, 0.25f).Ease(Ease.OutBack);
    }
}
