namespace Tovik.Game;

/// <summary>A border along the object's z axis: a row of posts, and the wall behind them that holds the hero.</summary>
public sealed class Fence : Component
{
    private const float Thickness = 20;

    /// <summary>A post for rows that lead away from the eye, a length of fence for those across the picture.</summary>
    public Picture post = null!;
    public Picture panel = null!;
    public float size = 4;
    public float spacing = 4;
    public float length = 200;

    protected override void OnStart()
    {
        var wall = new Box { center = new(-Thickness / 2, 0, 0), size = new(Thickness, Thickness, length + Thickness) };
        Node.Add(wall);
        var pieces = (int)(length / spacing);
        var picture = MathF.Abs(Node.Forward.X) > 0.5f ? panel : post;
        for (var i = 0; i < pieces; i++)
        {
            var piece = Node.Add(new Node(picture.Name) { LocalPosition = new(0, 0, length * ((i + 0.5f) / pieces - 0.5f)) });
            piece.Add(new Sprite { picture = picture, size = size, shadow = 0.5f });
        }
    }
}
