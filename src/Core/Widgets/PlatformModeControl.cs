namespace Tovik.Core;

/// <summary>Shows some objects only on a platform with offers of its own, and others only elsewhere.</summary>
public sealed class PlatformModeControl : Component
{
    public Node? closeGo;
    public Node? closeGo_2;
    public Node? openGo;
    public Node? openGo_2;

    protected override void OnEnable()
    {
        Switch(closeGo, !CommonParam.isOpenPlatformMode);
        Switch(closeGo_2, !CommonParam.isOpenPlatformMode);
        Switch(openGo, CommonParam.isOpenPlatformMode);
        Switch(openGo_2, CommonParam.isOpenPlatformMode);
    }

    private static void Switch(Node? node, bool on)
    {
        if (node != null)
            node.On = on;
    }
}
