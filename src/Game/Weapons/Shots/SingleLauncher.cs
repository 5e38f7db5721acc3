namespace Tovik.Game;

/// <summary>A weapon that acts once after each rest, exactly as often as its row says.</summary>
public abstract class SingleLauncher : VolleyLauncher
{
    protected override int VolleySize => 1;

    protected override void Begin() => base.StartVolley();

    /// <summary>Without a frame between the rest and the act.</summary>
    protected override void StartVolley()
    {
        base.StartVolley();
        Serve();
    }

    protected override void OnFrame() => Tick(GameTime.Delta);
}
