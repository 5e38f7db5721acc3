/*
 * Keeps a circle on the hero, starts a lasting hurt on enemies that enter it and ends it when they
 * leave. SetInfo can be called again on a live aura to change its size and strength. While
 * enabled, it also hears of enemy deaths and pays experience for those within reach.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>The aura around the hero: whoever stands in it burns and slows down.</summary>
public sealed class Region : AreaBullet
{
    private const float Denser = 0.7f;
    private const float Slack = 1.1f;

    /// <summary>What is left of an enemy's speed inside.</summary>
    public float speedDownF = 0.5f;

    /// <summary>
    /// Kept so that OnDisable leaves the same spawner that OnEnable joined.
    /// </summary>
    private EnemySpawnerMgr waves = null!;
    private bool isScaleDown;
    private int addExpNum;
    private float distance = 1;

    public void SetInfo(WeaponSkillInfo info, bool _isScaleDown, int _addExpNum)
    {
        (m_Info, isScaleDown, addExpNum) = (info, _isScaleDown, _addExpNum);
        var scale = info.size * (isScaleDown ? Denser : 1);
        Node.Scale = new(scale);
        // A radius of 1, size 2 and the denser form give a scale of 1.4 and a reach of 1.4 * 1.1 =
        // 1.54.
        distance = Get<Circle>()!.radius * scale * Slack;
        Follow();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The base call may have given the aura back.
        if (!IsGivenBack)
            Follow();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        waves = EnemySpawnerMgr.Instance;
        waves.OnEnemyDieAction += OnAddExp;
    }

    protected override void OnDisable()
    {
        waves.OnEnemyDieAction -= OnAddExp;
        base.OnDisable();
    }

    protected override void OnEnter(Enemy enemy) => enemy.StartRegionHurt(
        hitEffect, m_Info.cd, m_Info.attactPower * (isScaleDown ? 2 : 1), m_Info.repelCoefficent, (int)m_Info.type, speedDownF);

    protected override void OnLeave(Enemy enemy) => enemy.EndRegionHurt();

    private void Follow() => Node.Position = Player.Instance.Node.Position;

    private void OnAddExp(Node target)
    {
        // Squares are compared, which spares a root.
        if (addExpNum > 0 && Vector3.DistanceSquared(target.Position, Node.Position) < distance * distance)
            Player.Instance.AddExperienceValue(addExpNum);
    }
}
