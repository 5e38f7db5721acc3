namespace Tovik.Game;

/// <summary>The hit of an elite or a boss makes him stronger and faster.</summary>
internal sealed class Defiance(float power) : TimedPerk(nameof(Defiance), 5)
{
    private const float Speed = 0.15f;

    public override void OnHitBy(Enemy enemy)
    {
        if (enemy.m_Type is Enums.EnemyType.Special or Enums.EnemyType.Boss)
            Begin();
    }

    protected override void Give(bool on) => (Stats.powerUp_BossOrEliteHurt, Stats.speedUp_BossOrEliteHurt) = on ? (power, Speed) : (0, 0);
}
