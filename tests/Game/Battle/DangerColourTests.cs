/*
 * Checks colours and signs on the models in the "bullets" group, so a new shot is covered as soon
 * as it is in the library. Failures list the names of the offending shots.
 */
namespace Tovik.Tests.Game.Battle;

/// <summary>Red, magenta and violet belong to what hurts the hero.</summary>
public sealed class DangerColourTests : IDisposable
{
    private readonly World world = new();

    public DangerColourTests() => Library.Open(typeof(Player).Assembly);

    public void Dispose() => world.Dispose();

    [Fact]
    public void NoShotOfTheHeroIsTintedLikeDanger() =>
        Assert.Empty(Library.Group("bullets")
            .Where(shot => shot.Model.Get<AbstractBullet>() != null && shot.Model.FindAll<Visual>().Exists(visual => Warns(visual.tint)))
            .Select(shot => shot.Name));

    [Fact]
    public void EverythingThatFliesAtHimWearsTheSameSign()
    {
        var shots = Library.Group("bullets").Where(shot => shot.Model.Get<FlyingShot>() != null).ToList();
        // Without any shots the next check would pass without looking at anything.
        Assert.NotEmpty(shots);
        Assert.Empty(shots.Where(shot => !shot.Model.FindAll<Sprite>().Exists(sprite => sprite.picture == Pictures.Find("effects/menace"))).Select(shot => shot.Name));
    }

    /// <summary>
    /// True for clear red, or for purple with both red and blue above green: (0.5, 0.4, 0.7) warns
    /// by the second rule, plain blue by neither.
    /// </summary>
    private static bool Warns(Color color) => color.R - color.G > 0.35f || color.R > color.G + 0.08f && color.B > color.G + 0.25f;
}
