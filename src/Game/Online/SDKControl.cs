namespace Tovik.Game;

/// <summary>What the device can do for the game.</summary>
public sealed class SDKControl
{
    public static SDKControl Instance => Global.Of<SDKControl>();

    /// <summary>Shakes the device (or a gamepad) shortly. The window listens.</summary>
    public event Action? OnVibration;

    public void Vibration()
    {
        if (SoundManager.Instance.GetCurVibrateState())
            OnVibration.Raise();
    }
}
