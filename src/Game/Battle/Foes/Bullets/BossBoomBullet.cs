using Tovik.Game.Core;

namespace Tovik.Game.Battle;

/// <summary>A lobbed bomb.</summary>
public sealed class BossBoomBullet : LobbedStrike
{
    public Template? boomEffectGo;

    protected override void Land()
    {
        if (IsHeroWithin(redius))
            Hurt();
        if (boomEffectGo != null)
            PoolManager.Instance.GetObject(boomEffectGo).Position = Node.Position;
        BulletDie();
    }
}
