namespace Tovik.Game;

/// <summary>An account as some platform describes it.</summary>
public class BaseUserData;
