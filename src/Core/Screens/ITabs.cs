namespace Tovik.Core;

/// <summary>The tabs of the main window, as far as a line about what the player sees needs them.</summary>
public interface ITabs
{
    string Chosen { get; }
}
