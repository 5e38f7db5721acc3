/*
 * Names the numbers of enemy kinds, their bullets and the behaviour and skills of bosses.
 */
namespace Tovik.Tables;

// Enemies and bosses. The numbers stand in tables, saves and requests.
public static partial class Enums
{
    /// <summary>
    /// Punch follows Normal and is therefore 101; Special and Boss restart the count at 200 and
    /// 300.
    /// </summary>
    public enum EnemyType { Normal = 100, Punch, Special = 200, Boss = 300 }

    public enum EnemyBulletType { Fly = 1, Ground, Other }

    public enum BossBehaviorType { Idle, Waiting, Skill, Coming, Dizness }

    public enum BossSkillType
    {
        None = 0, Chase = 1, Sprint = 2, Shoot_Locking = 3, Shoot_360 = 4, Shoot_Point = 5, Shoot_MorePoint = 6, ShortAttack = 7,
        LightWave = 8, CallEnemy = 9, Shoot_AllRound = 10, ShieldRecovery = 11, Vortex = 12,
    }
}
