namespace Tovik.Game;

/// <summary>Where the relic tip was opened, which decides what can be done in it.</summary>
public enum RelicView
{
    /// <summary>Everything.</summary>
    List = 1,

    /// <summary>Unlocking and raising; the dialog behind it does the wearing.</summary>
    Swap,

    /// <summary>Nothing.</summary>
    Reward,
}
