namespace Tovik.Runtime.Device;

/// <summary>What a key or a button of the gamepad asks of the widgets.</summary>
public enum Command { None, Confirm, Back, Next, Previous }
