namespace Tovik.Core;

/// <summary>A help panel. The button that opens it closes it too, so a press there is left to the button.</summary>
public sealed class UIDirectionShow : ClosesOutside
{
    internal UIDirectoryButton? Opener { get; set; }

    protected override bool Keeps(Node? pressed) => base.Keeps(pressed) || pressed?.Up<UIDirectoryButton>() is { } button && button == Opener;
}
