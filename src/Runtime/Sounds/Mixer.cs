namespace Tovik.Runtime.Sounds;

/// <summary>What is heard in a world at this moment: the window plays it, a test reads it.</summary>
public sealed class Mixer
{
    internal void Frame() { }
}
