namespace Tovik.Game.Screens;

/// <summary>The tabs of the main menu.</summary>
public sealed class UIMenuBar : Component
{
    public MenuType curMenuType = MenuType.Level;

    public static UIMenuBar? Instance
    {
        get => Global<UIMenuBar>.Value;
        private set => Global<UIMenuBar>.Value = value;
    }

    protected override void OnWake() => Instance = this;

    public enum MenuType
    {
        Shop,
        Equipment,
        Level,
        Talent,
        Pet,
    }
}
