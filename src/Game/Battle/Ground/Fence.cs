namespace Tovik.Game.Battle;

/// <summary>A border along the object's z axis: a row of posts, and the wall behind them that holds the hero.</summary>
public sealed class Fence : Component
{
    private const float Thickness = 20;

    public Picture picture = null!;
    public float size = 4;
    public float spacing = 4;
    public float length = 200;

    protected override void OnStart()
    {
        var wall = new Box { center = new(-Thickness / 2, 0, 0), size = new(Thickness, Thickness, length + Thickness) };
        Node.Add(wall);
        var posts = (int)(length / spacing);
        for (var i = 0; i < posts; i++)
        {
            var post = Node.Add(new Node("Post") { LocalPosition = new(0, 0, length * ((i + 0.5f) / posts - 0.5f)) });
            post.Add(new Sprite { picture = picture, size = size, shadow = 0.5f });
        }
    }
}
