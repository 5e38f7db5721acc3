using System.Numerics;

namespace Tovik.Game;

/// <summary>Strews pictures over a square, each copy in its own way, and leaves room between the tall ones.</summary>
public sealed class Scatter : Component
{
    private const int Attempts = 12;

    public float side = 200;
    public List<ScatterKind> kinds = [];

    private readonly List<Vector3> taken = [];

    protected override void OnWake()
    {
        // A source of its own: what is only seen must not change how a battle goes.
        var chance = new Random(Node.Parent?.Parent?.Children.Count ?? 0);
        foreach (var kind in kinds)
            for (var i = 0; i < kind.count; i++)
                Put(kind, chance);
    }

    private void Put(ScatterKind kind, Random chance)
    {
        var place = Vector3.Zero;
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            place = new((chance.NextSingle() - 0.5f) * side, 0, (chance.NextSingle() - 0.5f) * side);
            if (!IsCrowded(place, kind.size))
                break;
        }
        taken.Add(place with { Y = kind.size });
        var node = Node.Add(new Node(kind.picture!.Name) { LocalPosition = place });
        var sprite = new Sprite { picture = kind.picture, size = kind.size * (0.85f + 0.3f * chance.NextSingle()), shadow = kind.shadow, flip = chance.Next(2) == 0, yields = true };
        node.Add(sprite);
    }

    private bool IsCrowded(Vector3 place, float size)
    {
        foreach (var other in taken)
            if (Vector2.DistanceSquared(new(place.X, place.Z), new(other.X, other.Z)) < (size + other.Y) * (size + other.Y) / 4)
                return true;
        return false;
    }
}
