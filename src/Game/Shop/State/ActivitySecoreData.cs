namespace Tovik.Game;

/// <summary>Goods of the limited event.</summary>
public sealed class ActivitySecoreData
{
    public int index;
    public int buyNum;
    public int state;
}
