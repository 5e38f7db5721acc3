namespace Tovik.Server;

/// <summary>An order that is not given out yet.</summary>
public sealed class Order
{
    public string id = "";
    public int payId;
    public PayWith type;
    public bool isPaid;
}
