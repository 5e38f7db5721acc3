namespace Tovik.Game;

/// <summary>A purchase as some store describes it.</summary>
public class BasePurchase;
