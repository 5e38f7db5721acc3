namespace Tovik.Game;

/// <summary>One kind of thing to strew.</summary>
public sealed class ScatterKind
{
    public Picture? picture;
    public float size = 1;
    public int count = 1;
    public float shadow = 0.5f;
}
