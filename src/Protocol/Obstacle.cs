namespace Tovik.Protocol;

/// <summary>What keeps a server from starting. The game has a text for each, in this order.</summary>
public enum Obstacle { Other, NoRoom, InUse, NoRight, TooNew }
