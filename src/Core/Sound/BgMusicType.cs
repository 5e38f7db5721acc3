namespace Tovik.Game.Core;

public enum BgMusicType
{
    Main,
    Chapter1,
}
