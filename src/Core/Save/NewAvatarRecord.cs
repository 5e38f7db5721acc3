namespace Tovik.Core;

/// <summary>An avatar or frame, and whether the player has seen it.</summary>
public sealed class NewAvatarRecord
{
    public int state;
    public int avatarId;
}
