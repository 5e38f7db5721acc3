/*
 * Toggles a help panel, which is hidden whenever this button is enabled.
 */
namespace Tovik.Core;

/// <summary>Opens and closes a help panel.</summary>
public sealed class UIDirectoryButton : Component
{
    public Node? directoryGo;

    protected override void OnEnable()
    {
        if (directoryGo == null)
            return;
        // The panel must know its opener, or the press would close it and the click reopen it.
        if (directoryGo.Get<UIDirectionShow>() is { } panel)
            panel.Opener = this;
        directoryGo.On = false;
    }

    public void Btn_OnShowDirectoryClick()
    {
        if (directoryGo != null)
            directoryGo.On = !directoryGo.On;
    }
}
