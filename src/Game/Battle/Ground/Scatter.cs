using System.Numerics;

namespace Tovik.Game;

/// <summary>Strews pictures over a square, each copy in its own way, and leaves room between the tall ones.</summary>
public sealed class Scatter : Component
{
    private const int Attempts = 12;

    /// <summary>So much room stays free in the middle, where a run begins.</summary>
    private const float Clearing = 10;
    private const float Veil = 0.62f;

    public float side = 200;
    public List<ScatterKind> kinds = [];

    /// <summary>The one large thing of a place. It stands in sight of the middle.</summary>
    public ScatterKind? landmark;

    /// <summary>The light in which all of it stands.</summary>
    public Color shade = Color.White;

    private readonly List<Vector3> taken = [];

    /// <param name="chance">A source of its own: what is only seen must not change how a battle goes.</param>
    public void Strew(Random chance)
    {
        taken.Add(new(0, Clearing, 0));
        if (landmark != null)
            Raise(landmark, new((chance.Next(2) * 2 - 1) * (6 + 5 * chance.NextSingle()), 0, 11 + 5 * chance.NextSingle()));
        foreach (var kind in kinds)
            for (var i = 0; i < kind.count; i++)
                Put(kind, chance);
    }

    /// <summary>It is too large to hide anybody: it stands behind all, and a thinner copy of it veils those who pass behind it.</summary>
    private void Raise(ScatterKind kind, Vector3 place)
    {
        var node = Node.Add(new Node(kind.picture!.Name) { LocalPosition = place });
        Shine(node, kind, new(48, 40));
        foreach (var (order, strength) in (ReadOnlySpan<(int, float)>)[(-1, 1), (0, Veil)])
            node.Add(new Node("Look")).Add(new Sprite { picture = kind.picture, size = kind.size, pivot = new(0.5f, 0.14f), tint = Color.White.Fade(strength), order = order, yields = true });
        taken.Add(place + new Vector3(0, 3 * Clearing, Clearing / 2));
    }

    private static void Shine(Node node, ScatterKind kind, Vector2 size) =>
        node.Add(new Node("Light")).Add(new Mark { picture = Pictures.Find("effects/glow"), size = size, tint = kind.light, glow = true, order = -1 });

    private void Put(ScatterKind kind, Random chance)
    {
        var place = Vector3.Zero;
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            place = new((chance.NextSingle() - 0.5f) * side, 0, (chance.NextSingle() - 0.5f) * side);
            if (kind.lies || !IsCrowded(place, kind.size))
                break;
        }
        var node = Node.Add(new Node(kind.picture!.Name) { LocalPosition = place });
        var size = kind.size * (0.85f + 0.3f * chance.NextSingle());
        if (kind.lies)
        {
            node.Add(new Mark { picture = kind.picture, size = new(size, size * kind.picture.Height / kind.picture.Width), tint = kind.light, glow = true, order = -2 });
            return;
        }
        taken.Add(place with { Y = kind.size });
        var shines = kind.light.A > 0;
        node.Add(new Sprite { picture = kind.picture, size = size, tint = shines ? Color.White : shade, shadow = kind.shadow, flip = chance.Next(2) == 0, yields = true });
        if (shines)
            Shine(node, kind, new(size * 3.2f));
    }

    private bool IsCrowded(Vector3 place, float size)
    {
        foreach (var other in taken)
            if (Vector2.DistanceSquared(new(place.X, place.Z), new(other.X, other.Z)) < (size + other.Y) * (size + other.Y) / 4)
                return true;
        return false;
    }
}
