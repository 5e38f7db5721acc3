namespace Tovik.Game;

/// <summary>A door that opens after a while and lets an enemy out, while the boss lives.</summary>
public sealed class BossCallDoor : Component
{
    /// <summary>Shown as the enemy comes out.</summary>
    public Node? showEffect;

    public float showTime = 0.5f;

    public void InitData(Enemy boss, int enemyId, float waitTime)
    {
        showEffect?.On = false;
        Run(Open(boss, enemyId, waitTime));
    }

    private IEnumerator<Wait> Open(Enemy boss, int enemyId, float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        if (boss.Exists() && boss.m_State != Enemy.EnemyState.Die && GameManager.Instance.IsPlaying)
            EnemySpawnerMgr.Instance.SpawnEnemyOutSide(enemyId, Node.Position);
        showEffect?.On = true;
        yield return Wait.Seconds(showTime);
        PoolManager.Instance.RecycleObject(Node);
    }
}
