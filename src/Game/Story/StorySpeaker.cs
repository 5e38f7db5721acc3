namespace Tovik.Game;

/// <summary>A figure of content/objects/speakers.</summary>
public sealed class StorySpeaker : Component
{
    public int nameId;
}
