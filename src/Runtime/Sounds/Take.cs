namespace Tovik.Runtime.Sounds;

/// <summary>One recording of a clip.</summary>
public sealed record Take(string File, float Seconds);
