namespace Tovik.Core;

/// <summary>Switches an object off while the widget that it belongs to lies outside the display.</summary>
public sealed class CheckUIInsideScreen : Component
{
    public Node? checkGo;

    private bool isInside;

    protected override void OnEnable() => isInside = checkGo?.On ?? false;

    public void UpdateShow()
    {
        if (checkGo == null || UIDynamicEffectMgr.Instance.CheckInsideScreen(Node, Node.Area!.Extent) == isInside)
            return;
        isInside = !isInside;
        checkGo.On = isInside;
    }
}
