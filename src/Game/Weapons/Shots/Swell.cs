namespace Tovik.Game;

/// <summary>Lets an object grow out of nothing and shrink away again. While it is gone it touches nobody.</summary>
public sealed class Swell : Component
{
    private const float Time = 0.5f;

    private Circle circle = null!;
    private Action vanish = null!;
    private Tween move;

    protected override void OnWake()
    {
        circle = Get<Circle>()!;
        vanish = () => circle.Enabled = false;
    }

    public void Grow(float size)
    {
        circle.Enabled = true;
        Become(size);
    }

    public void Shrink() => Become(0).Then(vanish);

    /// <summary>Stands there in full size at once.</summary>
    public void Show(float size)
    {
        move.Stop();
        circle.Enabled = true;
        Node.Scale = new(size);
    }

    private Tween Become(float size)
    {
        move.Stop();
        return move = Node.Motion().ScaleTo(size, Time).Ease(Ease.InOutCubic);
    }
}
