namespace Tovik.Game;

/// <summary>Whether a popup wants to sell something.</summary>
internal enum Offering
{
    Nothing,

    /// <summary>It can wait until the player has been left in peace for a while.</summary>
    Later,

    /// <summary>Its occasion does not come again.</summary>
    Now,
}
