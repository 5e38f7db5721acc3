using System.Numerics;

namespace Tovik.Game;

// Some bosses fall into smaller ones when they die.
public sealed partial class BossBehavior
{
    private const float ChildDistance = 10;
    private const float ChildMargin = 5;

    public bool isDivide;

    /// <summary>How often a body can fall apart, and into how many.</summary>
    public int divideTime = 5;
    public int divideNumber = 2;

    private int curDivideTimes;

    /// <summary>When he dies, more of him is left.</summary>
    public bool IsPart => isDivide && (curDivideTimes < divideTime || EnemySpawnerMgr.Instance.m_enemyList.Exists(
        node => node != Node && node.Get<Enemy>() is { IsLivingBoss: true } other && other.m_EnemyId == m_Enemy.m_EnemyId));

    /// <summary>How many times the first body fell apart before this one came: each time half the size.</summary>
    public void SetCurDivideNum(int times)
    {
        curDivideTimes = times;
        var size = 1f / (1 << times);
        Node.Scale = new(size);
        m_Enemy.SetNormalSize(size);
    }

    private void OnDie()
    {
        foreach (var skill in skills)
            skill.Clear();
        if (!isDivide || curDivideTimes >= divideTime)
            return;
        curDivideTimes++;
        for (var i = 0; i < divideNumber; i++)
        {
            var way = Vector3.Transform(Node.Forward, Turn.About(360f / divideNumber * i));
            EnemySpawnerMgr.Instance.SpawnBoss(m_Enemy.m_EnemyId, Arena.Keep(Node.Position + way * ChildDistance, ChildMargin), curDivideTimes);
        }
    }
}
