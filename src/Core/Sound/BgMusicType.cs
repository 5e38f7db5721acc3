/*
 * Keys by which SoundSys.PlayBGMusic finds a track in bgAudioList.
 */
namespace Tovik.Core;

public enum BgMusicType
{
    Main,
    Chapter1,
}
