namespace Tovik.Game;

/// <summary>Turns something slowly, for the eye.</summary>
public sealed class AxRotate : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = -10;

    protected override void OnFrame() => Node.LocalRotation *= Turn.About(rotateSpeed * GameTime.Delta);
}
