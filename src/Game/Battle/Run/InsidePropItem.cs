namespace Tovik.Game;

/// <summary>One slot of the bar with the items that can be had once in a run.</summary>
public sealed class InsidePropItem
{
    public Enums.PropType type;
    public Image? iconImge;
    public Node? btn_go;
}
