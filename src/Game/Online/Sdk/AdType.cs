namespace Tovik.Game;

/// <summary>The kinds of advertising. The game shows videos only.</summary>
public enum AdType
{
    BANNER,
    VIDEO,
    SPLASH,
    INTERSTITIAL,
}
