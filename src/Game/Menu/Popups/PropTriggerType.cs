namespace Tovik.Game;

/// <summary>How the player has come to the menu.</summary>
public enum PropTriggerType { LogIn, Pause, Result_Success, Result_Default }
