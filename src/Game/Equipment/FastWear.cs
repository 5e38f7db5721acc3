namespace Tovik.Game;

/// <summary>What quick wear has done.</summary>
public enum FastWear
{
    Plain,

    /// <summary>Some of the new pieces have taken over the levels of the old ones.</summary>
    WithLevels,
}
