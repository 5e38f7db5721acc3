/*
 * At each tick takes the slowing back from all it slowed the last time, then, at full HP, slows
 * those now in reach.
 */
namespace Tovik.Game;

/// <summary>While he is unhurt, enemies near him are slower.</summary>
internal sealed class ChillAura(float speed) : RepeatingPerk(nameof(ChillAura), 0.15f)
{
    private const float slownDownRadius = 10;

    private readonly List<Enemy> slowed = [];

    protected override void Act()
    {
        // Comes before the HP check, so that enemies are freed when he is hurt too.
        foreach (var enemy in slowed)
            enemy.SetSlownDownSpeedF_FullHp(1);
        slowed.Clear();
        var isUnhurt = Hero.GetHpPercent() >= 1;
        Looks.chill.Show(isUnhurt);
        if (!isUnhurt)
            return;
        foreach (var node in EnemySpawnerMgr.Instance.GetRadiusEnemyList(Hero.Node.Position, slownDownRadius))
        {
            slowed.Add(node.Get<Enemy>()!);
            slowed[^1].SetSlownDownSpeedF_FullHp(speed);
        }
    }
}
