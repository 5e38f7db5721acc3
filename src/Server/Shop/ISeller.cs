namespace Tovik.Server;

/// <summary>A section with products that do more than grant their list. It hears of every product and picks its own.</summary>
public interface ISeller : ISection
{
    /// <summary>Refuses a product that may not be bought now.</summary>
    void Allow(Turn turn, PayInfo product)
    {
    }

    /// <summary>The product is paid and its list granted. What the feature grants besides, it adds to the items. It must not refuse.</summary>
    void GiveOut(Turn turn, PayInfo product, List<Item> items);
}
