namespace Tovik.Core;

/// <summary>The full-screen windows, of which one is shown.</summary>
public enum UIWindowID
{
    None,
    Main,
    Playing,
    Explore,
}
