namespace Tovik.Game;

/// <summary>
/// A mirror of the account in which some products change more than the items. It hears of every one and picks its own, also of
/// one that was paid before the game was closed. They are found by themselves.
/// </summary>
public interface IBuyer
{
    void Bought(PayInfo product, OrderPush order);
}
