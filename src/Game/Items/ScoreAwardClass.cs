namespace Tovik.Game;

/// <summary>What a box contains, and where the box is: the argument of the preview beside it.</summary>
public sealed class ScoreAwardClass
{
    public int titleId;
    public Node boxTrans = null!;
    public List<PropItem> itemList = [];
}
