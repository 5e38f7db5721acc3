namespace Tovik.Runtime.Drawing;

/// <summary>The strip that a moving object leaves behind. It starts empty when enabled and after every jump.</summary>
public sealed class Trail : Visual
{
    public Picture? picture;
    public float width = 0.5f;

    /// <summary>Seconds of game time until a piece has faded.</summary>
    public float time = 0.3f;

    public Color end = Color.Clear;
}
