/*
 * Hurts the hero once if he is within redius on landing, then ends.
 */
namespace Tovik.Game;

/// <summary>A lobbed bomb.</summary>
public sealed class BossBoomBullet : LobbedStrike
{
    protected override void Land()
    {
        if (IsHeroWithin(redius))
            Hurt();
        BulletDie();
    }
}
