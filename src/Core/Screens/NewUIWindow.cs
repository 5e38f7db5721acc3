namespace Tovik.Core;

/// <summary>A window, known by its id.</summary>
public sealed class NewUIWindow : AbstractUIWindow
{
    public UIWindowID window;
}
