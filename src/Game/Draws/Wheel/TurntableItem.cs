/*
 * Holds the picture and the flicker node of one slot; both methods only hand their argument to
 * these nodes.
 */
namespace Tovik.Game;

/// <summary>A slot of the lucky wheel.</summary>
public sealed class TurntableItem : Component
{
    public int slot;
    public int multiple;
    public Image iconImage = null!;
    public Node flickerAnim = null!;

    public void Init(Picture? icon) => iconImage.picture = icon;

    public void FlickerAnim(bool playBool) => flickerAnim.On = playBool;
}
