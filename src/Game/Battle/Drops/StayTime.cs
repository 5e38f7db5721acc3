using System.Numerics;

namespace Tovik.Game;

/// <summary>How long something lies there. After a while it moves on to where the hero is now.</summary>
internal struct StayTime
{
    private const float Longest = 20;

    private float passed;

    public bool IsLeftBehind(Vector3 at) => (passed += GameTime.Delta) >= Longest && Player.Instance.IsCheckMushroomOutDistance(at);
}
