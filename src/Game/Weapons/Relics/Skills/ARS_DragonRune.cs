/*
 * Does all its work at the moment of release: Begin shakes the camera, pushes back the enemies
 * within the radius, and stuns or slows them by the perks of the relic's row.
 */
namespace Tovik.Game;

/// <summary>A roar that throws the crowd back, and may slow or stun it.</summary>
public sealed class ARS_DragonRune : AbstractRelicsSkill
{
    private const float SpeedOfForce = 4;
    private const float SlowTime = 2;

    private int sprintDistance;
    private int radius;
    private float speedDownPercent;
    private int dizzyTime;

    /// <summary>
    /// Fixed here because this relic's second parameter is the radius, not seconds as in the base
    /// class.
    /// </summary>
    protected override float Duration => 0.1f;

    protected override void Read(List<int> p)
    {
        sprintDistance = p[0];
        radius = p[1];
        speedDownPercent = Value(RelicEntry.RoarSlows) * 0.01f;
        dizzyTime = Value(RelicEntry.RoarStuns);
    }

    protected override void Begin()
    {
        CameraFollow.Instance?.Shake(1.2f, 0.4f);
        foreach (var node in EnemySpawnerMgr.Instance.GetRadiusEnemyList(Node.Position, radius))
        {
            var enemy = node.Get<Enemy>()!;
            enemy.StartSpasticity_Force(sprintDistance * SpeedOfForce);
            // A stun takes the place of the slowing, so with both perks just the stun is applied.
            if (dizzyTime > 0)
                enemy.StartDizzy(0, dizzyTime, 1);
            else if (speedDownPercent > 0)
                enemy.OnForceSprintSpeedDown(speedDownPercent, SlowTime);
        }
    }
}
