/*
 * Keeps a tile's place in the grid and fades what stands on it. Strew has to run before
 * ShowHideObstacle, since it gathers the sprites and marks that Fade goes over.
 */
namespace Tovik.Game;

/// <summary>A tile of the ground with what grows and lies on it.</summary>
public sealed class MapItem : Component
{
    private const float FadeTime = 2.3f;

    /// <summary>The floor, and the light that falls on it.</summary>
    public Picture picture = null!;
    public Color light = Color.White;
    public Node ObstacleRoot = null!;

    /// <summary>What drifts around the hero wherever he goes.</summary>
    public Template? air;

    private List<Sprite> obstacles = [];
    private List<(Mark Mark, float Strength)> lights = [];
    private Tween fading;
    /// <summary>
    /// Runs from 0, all shown, to 1, all dissolved. It outlives a stopped tween, so a fade that
    /// turns halfway goes on from there.
    /// </summary>
    private float hidden;
    private int vector_X;
    private int vector_Y;

    public void SetVector(int x, int y) => (vector_X, vector_Y) = (x, y);

    public void GetVector(out int x, out int y) => (x, y) = (vector_X, vector_Y);

    public void ShowHideObstacle(bool flag)
    {
        fading.Stop();
        // Needed for both directions, or the fade would not be seen; only the end of a hiding fade
        // switches it off.
        ObstacleRoot.On = true;
        fading = Node.Motion().To(() => hidden, Fade, flag ? 0 : 1, FadeTime).AtEnd(() => ObstacleRoot.On = flag);
    }

    public void Strew(Random chance)
    {
        foreach (var scatter in Node.FindAll<Scatter>())
            scatter.Strew(chance);
        obstacles = ObstacleRoot.FindAll<Sprite>();
        // Fade overwrites the alpha of the tint, so the full strength is kept here: 0.8 at a share
        // of 0.25 gives 0.6.
        lights = [.. ObstacleRoot.FindAll<Mark>().Select(mark => (mark, mark.tint.A))];
    }

    private void Fade(float share)
    {
        hidden = share;
        foreach (var obstacle in obstacles)
            obstacle.dissolve = share;
        foreach (var (mark, strength) in lights)
            mark.tint = mark.tint with { A = strength * (1 - share) };
    }
}
