namespace Tovik.Game;

/// <summary>The board's tools, by their items.</summary>
public enum SkillType
{
    No,

    /// <summary>Fills the energy.</summary>
    TiL = BoardEnergy.Refill,

    /// <summary>Takes a tile away.</summary>
    Delete,

    /// <summary>Swaps two tiles.</summary>
    Exchange,

    /// <summary>Raises a low tile by a level.</summary>
    Up,
}
