namespace Tovik.Server;

/// <summary>Goods at a reduced price, as they were drawn for one account.</summary>
public sealed class Deal
{
    public int index;
    public int place;
    public int itemId;
    public int number;
    public int price;
    public int discount; // tenths of the full price
    public int taken;
}
