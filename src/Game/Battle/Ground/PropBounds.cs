namespace Tovik.Game;

/// <summary>A length of a corridor's borders, and its place in their row: behind, beside or ahead of the hero.</summary>
public sealed class PropBounds : Component
{
    private int boundsId;

    public void SetBoundsId(int id) => boundsId = id;

    public int GetBoundsId() => boundsId;
}
