/*
 * Stops the run while the dialog is enabled and restores time and play from the continue button,
 * before the dialog hides itself. The sound button treats effects and music as one switch, whose
 * joint state ShowVoice keeps in isOpen.
 */
using Tovik.Game.Battle;
using Tovik.Game.Core;

namespace Tovik.Game.Screens;

/// <summary>Stops the run for a moment.</summary>
public sealed class PauseDlg : Component
{
    /// <summary>Shown while there is no sound.</summary>
    public Node voiceCloseGo = null!;

    private bool isOpen;

    protected override void OnEnable()
    {
        GameManager.Instance.PauseGame();
        GameManager.Instance.SetTimeScale_Force(0);
        ShowVoice();
    }

    public void Btn_OnContinueClick()
    {
        GameManager.Instance.SetTimeScale_Recover();
        GameManager.Instance.ContinueGame();
        Get<NewUIDlg>()!.Hide();
    }

    /// <summary>Switches effects and music together.</summary>
    public void Btn_OnVoiceClick()
    {
        var sound = SoundManager.Instance;
        // Only a channel that agrees with isOpen is switched: with effects on and music off,
        // isOpen is false, so just the music changes and both end up on.
        if (sound.GetCurVoiceState() == isOpen)
            sound.SetSoundEffectStatus();
        if (sound.GetCurBgMusicState() == isOpen)
            sound.SetBgMusicStatus();
        ShowVoice();
    }

    private void ShowVoice()
    {
        isOpen = SoundManager.Instance.GetCurVoiceState() && SoundManager.Instance.GetCurBgMusicState();
        voiceCloseGo.On = !isOpen;
    }
}
