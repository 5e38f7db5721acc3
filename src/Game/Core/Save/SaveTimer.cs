namespace Tovik.Game.Core;

/// <summary>Stores the changed record a little later, so that many changes in a row are one write.</summary>
public sealed class SaveTimer : Component
{
    private const float Patience = 0.8f;

    private float left;

    public static void Start()
    {
        var timer = Global.Lasting<SaveTimer>("SaveTimer");
        if (timer.left <= 0)
            timer.left = Patience;
    }

    protected override void OnFrame()
    {
        if (left <= 0)
            return;
        left -= RealTime.Delta;
        if (left <= 0)
            AppData.WriteSoon();
    }
}
