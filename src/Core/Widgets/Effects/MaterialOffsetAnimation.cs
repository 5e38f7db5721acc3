/*
 * Scrolls an image by advancing its shift every frame, from zero at each enabling.
 */
namespace Tovik.Core;

/// <summary>Lets a repeated picture pass by.</summary>
public sealed class MaterialOffsetAnimation : Component
{
    public Image material = null!;

    /// <summary>Pictures a second.</summary>
    public float offsetXspeed;
    public float offsetYspeed;

    protected override void OnEnable() => material.shift = default;

    /// <summary>
    /// The remainder keeps the shift bounded: 0.9 plus 0.3 gives 0.2, and negative speeds stay
    /// above -1.
    /// </summary>
    protected override void OnFrame() =>
        material.shift = new((material.shift.X + offsetXspeed * GameTime.Delta) % 1, (material.shift.Y + offsetYspeed * GameTime.Delta) % 1);
}
