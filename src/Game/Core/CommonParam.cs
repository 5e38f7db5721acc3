namespace Tovik.Game.Core;

/// <summary>Switches of the program.</summary>
public sealed class CommonParam
{
    private bool openTest;
    private bool openPlatformMode;

    /// <summary>Shows the testers' buttons.</summary>
    public static bool isOpenTest
    {
        get => Own.openTest;
        set => Own.openTest = value;
    }

    /// <summary>The platform brings videos and offers of its own.</summary>
    public static bool isOpenPlatformMode
    {
        get => Own.openPlatformMode;
        set => Own.openPlatformMode = value;
    }

    private static CommonParam Own => Global.Of<CommonParam>();
}
