/*
 * On waking it registers itself both as UIMenuBar and as ITabs, so either lookup finds the same
 * bar.
 */
namespace Tovik.Game;

/// <summary>The tabs of the main menu.</summary>
public sealed class UIMenuBar : Component, ITabs
{
    public MenuType curMenuType = MenuType.Level;

    public static UIMenuBar? Instance
    {
        get => Global<UIMenuBar>.Value;
        private set => Global<UIMenuBar>.Value = value;
    }

    /// <summary>
    /// This is the enum member's name, such as "Level", so renaming a member changes it.
    /// </summary>
    string ITabs.Chosen => curMenuType.ToString();

    protected override void OnWake() => Global<ITabs>.Value = Instance = this;

    public enum MenuType
    {
        Shop,
        Equipment,
        Level,
        Talent,
        Pet,
    }
}
