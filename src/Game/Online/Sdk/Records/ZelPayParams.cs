namespace Tovik.Game;

/// <summary>A payment in the publisher's own store.</summary>
public sealed class ZelPayParams : PayParams;
