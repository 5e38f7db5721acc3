/*
 * Keeps three switches as numbers in the world's storage. The setters take no value but flip what
 * is stored. Those for music and effects then raise OnSoundRefreshAction, on which an enabled
 * SoundSys reads both states again, so the write has to come before the event.
 */
namespace Tovik.Core;

/// <summary>The player's switches for music, effects and vibration.</summary>
public sealed class SoundManager
{
    public const string Key_BGMusicStatus = "Key_BGMusicStatus";
    public const string Key_SoundEffectStatus = "Key_SoundEffectStatus";
    public const string Key_VibrateStatus = "Key_VibrateStatus";

    public static SoundManager Instance => Global.Of<SoundManager>();

    /// <summary>The music or the effects were switched.</summary>
    public event Action? OnSoundRefreshAction;

    public bool GetCurBgMusicState() => IsOn(Key_BGMusicStatus);

    public bool GetCurVoiceState() => IsOn(Key_SoundEffectStatus);

    public bool GetCurVibrateState() => IsOn(Key_VibrateStatus);

    public void SetBgMusicStatus()
    {
        Flip(Key_BGMusicStatus);
        OnSoundRefreshAction.Raise();
    }

    public void SetSoundEffectStatus()
    {
        Flip(Key_SoundEffectStatus);
        OnSoundRefreshAction.Raise();
    }

    public void SetVibrateStatus() => Flip(Key_VibrateStatus);

    /// <summary>
    /// Only 1 is on; a stored 2 would read as off, and the next flip would make it 1.
    /// </summary>
    private static bool IsOn(string key) => Stored.Number(key, 1) == 1;

    private static void Flip(string key) => World.Current.Storage.Set(key, IsOn(key) ? 0 : 1);
}
