namespace Tovik.Game;

/// <summary>The edge of the picture glows red and beats like a heart while the hero is near his end.</summary>
public sealed class DangerFrame : Component
{
    private const float Near = 0.3f;
    private const float Beat = 7;
    private const float Ease = 4;

    public Image frame = null!;

    private float glow;

    protected override void OnFrame()
    {
        var hero = Player.Instance;
        var left = hero == null || hero.IsDie ? 0 : hero.GetHpPercent();
        var wanted = left is > 0 and < Near ? 1 - 0.5f * left / Near : 0;
        glow += (wanted - glow) * Math.Min(1, Ease * GameTime.Delta);
        frame.color = Color.White.Fade(glow < 0.01f ? 0 : glow * (0.75f + 0.25f * (float)Math.Sin(GameTime.Now * Beat)));
    }
}
