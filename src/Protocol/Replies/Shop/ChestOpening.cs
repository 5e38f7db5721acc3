namespace Tovik.Protocol;

/// <summary>The ways to open a chest of the shop.</summary>
public enum ChestOpening
{
    Free = 1,
    Video,
    One,
    Ten,
}
