/*
 * Ties a music type to its clip and settings for SoundSys.PlayBGMusic, where the last matching
 * entry wins.
 */
namespace Tovik.Core;

public sealed class BgAudioClipStruct
{
    public BgMusicType type;
    public Clip? clip;
    public float volume = 1;
    /// <summary>
    /// Zero is played as 1.
    /// </summary>
    public float pitch = 1;
}
