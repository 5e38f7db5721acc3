using System.Numerics;

namespace Tovik.Game;

/// <summary>Shows one of the menu's red points. It is small where the player has looked already, or where others come first.</summary>
public sealed class UIMarker : Component
{
    public Marker of;
    public Node point = null!;
    public Node smallPoint = null!;

    private Button? leadsOn;

    public bool IsLit => Markers.Instance.IsLit(of);

    /// <summary>The player has not followed it since it was lit.</summary>
    public bool IsNew => Markers.Instance.IsNew(of);

    /// <summary>Others come first.</summary>
    public bool StandsBack
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    protected override void OnWake() => leadsOn = Node.Up<Button>();

    protected override void OnEnable()
    {
        Markers.Instance.Refreshed += Refresh;
        leadsOn?.Clicked += Follow;
        point.On = IsNew && !StandsBack;
        smallPoint.On = IsLit && !point.On;
    }

    protected override void OnDisable()
    {
        Markers.Instance.Refreshed -= Refresh;
        leadsOn?.Clicked -= Follow;
    }

    private void Follow() => Markers.Instance.Follow(of);

    private void Refresh()
    {
        var isBig = IsNew && !StandsBack;
        Turn(point, isBig);
        Turn(smallPoint, IsLit && !isBig);
    }

    private static void Turn(Node point, bool on)
    {
        if (point.On == on)
            return;
        point.On = on;
        point.Scale = Vector3.Zero;
        point.Motion().Real().ScaleTo(1, 0.25f).Ease(Ease.OutBack);
    }
}
