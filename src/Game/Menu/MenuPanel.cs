namespace Tovik.Game;

/// <summary>The panels that open in place: over the whole menu, below every dialog.</summary>
public enum MenuPanel { MonthCard, Foundation, NormalGift, Test }
