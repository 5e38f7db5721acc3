namespace Tovik.Game;

/// <summary>One kind of thing to strew.</summary>
public sealed class ScatterKind
{
    public Picture? picture;
    public float size = 1;
    public int count = 1;
    public float shadow = 0.5f;

    /// <summary>It shines, and throws this light on the ground.</summary>
    public Color light = Color.Clear;

    /// <summary>It is only that light, in the shape of its picture.</summary>
    public bool lies;
}
