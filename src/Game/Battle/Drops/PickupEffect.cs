/*
 * Turns a pickup's type into its effect on the hero, the enemies or the run, and keeps no state of
 * its own. PropTrigger calls Do when a pickup has reached the hero, but handles treasure chests
 * itself. A type without a case here does nothing.
 */
namespace Tovik.Game;

/// <summary>What pickups do, found on the ground or taken from the item bar.</summary>
internal static class PickupEffect
{
    private const int BombDamage = 10000;

    /// <summary>
    /// The number counts for Chicken, Gold and MagicWater; the other cases ignore it.
    /// </summary>
    public static void Do(Enums.PropType type, int number)
    {
        var hero = Player.Instance;
        switch (type)
        {
            case Enums.PropType.Magent:
                // No experience is added here: the gems are sent on their way, and each gives its
                // own when it arrives.
                EnemyDropSpawner.Instance.CollectAllExp();
                hero.CreateMagentEffect();
                break;
            case Enums.PropType.Bomb:
                EnemySpawnerMgr.Instance.OnBombClear(BombDamage);
                EnemyBulletSpawner.Instance.Clear();
                UIDynamicEffectMgr.Instance.CreateFlashBoom();
                break;
            case Enums.PropType.Chicken:
                hero.EatChicken(number);
                break;
            case Enums.PropType.Gold:
                GameInsideData.Instance.AddGameGold(number);
                break;
            case Enums.PropType.Sprint:
                hero.PropAddSpeed();
                break;
            case Enums.PropType.IceBlock:
                hero.IceBlock();
                UIDynamicEffectMgr.Instance.CreateFlashBoom();
                break;
            case Enums.PropType.Flames:
                hero.Flames();
                break;
            case Enums.PropType.Meteorite:
                hero.Meteorite();
                break;
            case Enums.PropType.MagicWater:
                RelicsSkillSys.Instance.AddBluePower(number, true);
                break;
        }
    }
}
