namespace Tovik.Server;

/// <summary>A section with products that do more than grant their list. It hears of every product and picks its own.</summary>
public interface ISeller : ISection
{
    /// <summary>The account has what can't be had twice. Nobody can order it, and money that comes for it all the same turns into store credit.</summary>
    bool IsOwned(Turn turn, PayInfo product) => false;

    /// <summary>Refuses a product that may not be bought now.</summary>
    void Allow(Turn turn, PayInfo product)
    {
    }

    /// <summary>The product is paid and its list granted. What the feature grants besides, it adds to the items. It must not refuse.</summary>
    void GiveOut(Turn turn, PayInfo product, List<Item> items);
}
