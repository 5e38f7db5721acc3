/*
 * Lowers the harm the hero takes while active and hurts enemies reported by the wave spawner's
 * thorns event. It listens for as long as it is enabled, so Prick itself checks that the skill is
 * active.
 */
namespace Tovik.Game;

/// <summary>A coat of thorns: hits cost the hero less, and may hurt who touches him.</summary>
public sealed class ARS_Reduce : AbstractRelicsSkill
{
    private EnemySpawnerMgr waves = null!;
    private int redutionPercent;
    private int thomsNum;

    protected override void Read(List<int> p) => (redutionPercent, thomsNum) = (p[0], Value(RelicEntry.Thorns, RelicEntry.SharperThorns));

    protected override void Begin() => Player.Instance.RelicsMainSkil_Redution(redutionPercent * 0.01f);

    protected override void EndSkills() => Player.Instance.RelicsMainSkil_Redution(0);

    protected override void OnEnable()
    {
        // Kept so that OnDisable unsubscribes from the very object subscribed to here.
        waves = EnemySpawnerMgr.Instance;
        waves.OnEnemyThomsAction += Prick;
    }

    protected override void OnDisable()
    {
        waves.OnEnemyThomsAction -= Prick;
        // The base stops the hum, so this call must stay.
        base.OnDisable();
    }

    private void Prick(Enemy enemy)
    {
        if (m_Data.state == RSState.Active && thomsNum > 0)
            enemy.EnemyHit(Relics.SkillDamage(enemy, thomsNum), null, 0);
    }
}
