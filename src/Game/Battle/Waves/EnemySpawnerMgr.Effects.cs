using System.Numerics;

namespace Tovik.Game;

// What hits all enemies at once. The list is walked from its end, because the dead leave it and bosses fall into new ones.
public sealed partial class EnemySpawnerMgr
{
    private const float IceTime = 3;

    /// <summary>Somebody is there whom ice would stop. Bosses don't mind it.</summary>
    public bool HasAnybodyToFreeze => m_enemyList.Exists(static node => node.Get<Enemy>() is { m_Type: not Enums.EnemyType.Boss, m_State: not Enemy.EnemyState.Die });

    /// <summary>A bomb: so many hundredths of the hero's attack for everybody.</summary>
    public void OnBombClear(int hurtNum) => Each(enemy => enemy.CutHp(hurtNum));

    public void OnBossClear() => Each(static enemy => enemy.Die());

    /// <summary>Everybody but the bosses dies.</summary>
    public void OnReviveClear() => Each(static enemy =>
    {
        if (enemy.m_Type != Enums.EnemyType.Boss)
            enemy.Die();
    });

    public void OnIceBlock(Template? effect) => Each(enemy => enemy.IceBlock(IceTime, effect));

    /// <summary>A blast of ice hurts all within its radius and freezes them, but for the strong ones.</summary>
    public void OnIceBlock(Template? effect, int hurtNum, float time, float radius, Vector3 center)
    {
        var near = GetRadiusEnemyList(center, radius);
        for (var i = near.Count - 1; i >= 0; i--)
        {
            var enemy = near[i].Get<Enemy>()!;
            if (enemy.m_Type != Enums.EnemyType.Special)
                enemy.IceBlock(time, effect);
            enemy.CutHp(hurtNum);
        }
    }

    public void OnDizzyAll(float time) => Each(enemy => enemy.StartDizzy(0, time, 1));

    private void Each(Action<Enemy> act)
    {
        for (var i = m_enemyList.Count - 1; i >= 0; i--)
            if (i < m_enemyList.Count)
                act(m_enemyList[i].Get<Enemy>()!);
    }
}
