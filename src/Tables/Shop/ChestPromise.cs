namespace Tovik.Tables;

/// <summary>A kind of piece that a chest brings at the latest after so many openings.</summary>
public enum ChestPromise
{
    None,
    Blue,
    Purple,
    Super,

    /// <summary>One of the super pieces that weigh the most in that chest.</summary>
    Featured,
}
