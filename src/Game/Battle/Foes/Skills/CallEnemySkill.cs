/*
 * Places callNumber doors in one go, hands each the enemy to call and its delay, then waits that
 * same delay before sending the boss back. OnStartSkill starts the Steps routine, and Steps ends
 * the skill itself.
 */
namespace Tovik.Game;

/// <summary>Opens doors through which others come to help him.</summary>
public sealed class CallEnemySkill : BossSkillComponent
{
    private const float EdgeMargin = 7;

    public int callNumber = 5;
    public int callEnemyId = 1;

    /// <summary>Seconds until they come out.</summary>
    public float callWaitingTime = 1.5f;

    public string clipName_09 = "Call";
    public float clipSpeed_09 = 1;
    public Template? callDoorPrefab;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.CallEnemy;

    public override void OnStartSkill()
    {
        Run(Steps());
        Play(clipName_09, clipSpeed_09);
    }

    private IEnumerator<Wait> Steps()
    {
        for (var i = 0; i < callNumber; i++)
        {
            var place = m_Boss.Arena.Any(EdgeMargin) with { Y = Node.Position.Y };
            // Without a prefab no door opens, but the wait and OnEndSkill below still run, so he
            // doesn't stay stuck in this skill.
            if (callDoorPrefab == null)
                continue;
            var door = PoolManager.Instance.GetObject(callDoorPrefab);
            door.Position = place;
            door.Get<BossCallDoor>()!.InitData(m_Enemy, callEnemyId, callWaitingTime);
        }
        yield return Wait.Seconds(callWaitingTime);
        OnEndSkill();
    }
}
