namespace Tovik.Game;

/// <summary>A video as some network describes it.</summary>
public class BaseAdInfo;
