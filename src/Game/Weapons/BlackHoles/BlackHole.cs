using System.Numerics;

namespace Tovik.Game;

/// <summary>Draws everybody to its middle and grinds them down, until it collapses.</summary>
public sealed class BlackHole : AreaBullet, IHurtShare
{
    /// <summary>How much of its reach, squared, counts as the middle.</summary>
    private const float Middle = 0.3f;
    private const float CollapseTime = 0.5f;

    /// <summary>Units a second by which it draws.</summary>
    public float adsorbSpeed = 10;

    private Action? collapsed;
    private float speeUpAdd = 1;
    private int centerHurtMul = 1;
    private float distance = 12;
    private bool isBurn;
    private float m_KeepTime;

    public void InitData(WeaponSkillInfo info, float speedUp, int centerHurt)
    {
        (m_Info, speeUpAdd, centerHurtMul) = (info, speedUp, centerHurt);
        (isBurn, m_KeepTime) = (true, info.duration);
        var circle = Get<Circle>()!;
        circle.Enabled = true;
        distance = circle.radius * info.size;
    }

    /// <summary>With a rune it hurts more near its middle.</summary>
    public float GetHurtPercent(Vector3 at) => Vector3.DistanceSquared(at, Node.Position) < Middle * distance * distance ? centerHurtMul : 1;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying)
            return;
        if (isBurn && (m_KeepTime -= GameTime.Delta) <= 0)
            Collapse();
        Node.Position += Node.Forward * (m_Info.speed * GameTime.Delta);
    }

    protected override void OnEnter(Enemy enemy)
    {
        enemy.StartAdsorb(Node, speeUpAdd * adsorbSpeed);
        base.OnEnter(enemy);
    }

    protected override void OnLeave(Enemy enemy)
    {
        enemy.EndAdsorb(Node);
        base.OnLeave(enemy);
    }

    private void Collapse()
    {
        isBurn = false;
        Release();
        Get<Circle>()!.Enabled = false;
        Node.Motion().ScaleTo(0, CollapseTime).Then(collapsed ??= Recycle);
    }
}
