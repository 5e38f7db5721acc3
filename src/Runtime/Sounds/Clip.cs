namespace Tovik.Runtime.Sounds;

/// <summary>A sound by name. One that is heard often has several takes.</summary>
public sealed class Clip(string name, float volume, bool loop, bool inTurn) : Content.IShared
{
    public string Name { get; } = name;

    /// <summary>How loud it was made to be, before a channel's own volume.</summary>
    public float Volume { get; } = volume;

    /// <summary>Its end joins its beginning.</summary>
    public bool Loop { get; } = loop;

    /// <summary>The takes follow each other, as a rising scale does; others are picked by chance.</summary>
    public bool InTurn { get; } = inTurn;

    public List<Take> Takes { get; } = [];

    public override string ToString() => Name;
}
