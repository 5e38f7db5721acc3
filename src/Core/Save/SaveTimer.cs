namespace Tovik.Core;

/// <summary>
/// Stores the changed record a little later, so that many changes in a row are one write, and at once when the player
/// turns away: nobody knows whether he comes back.
/// </summary>
public sealed class SaveTimer : Component
{
    private const float Patience = 0.8f;

    private float left;

    public void Start()
    {
        if (left <= 0)
            left = Patience;
    }

    protected override void OnFrame()
    {
        if (left <= 0)
            return;
        left -= RealTime.Delta;
        if (left <= 0)
            AppData.WriteSoon();
    }

    protected override void OnAppPause(bool paused) => AppData.OnQuitSave();

    protected override void OnAppFocus(bool focused) => AppData.OnQuitSave();

    protected override void OnAppQuit() => AppData.OnQuitSave();
}
