namespace Tovik.Game;

/// <summary>Holds the place, in one of the menu's tables, of what only a feature that is still to come can tell.</summary>
internal static class NotYet
{
    public static bool Known => false;

    public static Action Sent(Op op) => () => _ = op;
}
