namespace Tovik.Game;

/// <summary>Shakes the ground whenever its object appears.</summary>
public sealed class Quake : Component
{
    /// <summary>Units a second at which the eye is thrown.</summary>
    public float speed = 50;

    protected override void OnEnable() => CameraFollow.Instance?.Jolt(speed);
}
