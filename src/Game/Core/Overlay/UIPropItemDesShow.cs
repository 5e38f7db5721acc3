namespace Tovik.Game.Core;

/// <summary>Says what an item is, next to its cell.</summary>
public sealed class UIPropItemDesShow : ClosesOutside
{
    public Node loadRect = null!;
    public Node dirRect = null!;
    public Text describeText = null!;
    public Text nameText = null!;

    /// <summary>From the anchor to the arrow.</summary>
    public float stepHigh = 50;

    public void Btn_OnCloseCLick() => Node.On = false;
}
