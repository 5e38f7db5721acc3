/*
 * Writes a multiplier and its share, both already made into text by the caller, to two labels.
 */
namespace Tovik.Game;

/// <summary>How likely a multiplier is.</summary>
public sealed class TurntableTipItem : Component
{
    public Text x = null!;
    public Text probability = null!;

    public void Init(string multiplier, string share) => (x.text, probability.text) = (multiplier, share);
}
