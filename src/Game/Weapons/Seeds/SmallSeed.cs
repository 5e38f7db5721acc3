/*
 * Carries a splinter along an arc and bursts it at the end. InitData notes start and heading from
 * the node, so the node must be placed before the call. OnFrame then works out the place from the
 * time flown, which stands still while the game is not playing. Burst strikes around the landing
 * point and gives the splinter back to the pool.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A splinter that flies in an arc and bursts where it lands.</summary>
public sealed class SmallSeed : AbstractBullet
{
    public float m_ExplosionRadius = 10;
    public Template? boomEffect;

    /// <summary>Seconds of its way, how far it leads and how high.</summary>
    public float lifeTime = 1;
    public float move_X = 20;
    public float move_Y = 10;
    public Curve moveCurve = null!;

    /// <summary>What it deals, as a share of the weapon's power.</summary>
    public float powerPercent = 1;

    private Vector3 startPos;
    private Vector3 dir;
    private float moveTime;
    private bool isMove;
    private float hurtAddPercent;

    public void InitData(WeaponSkillInfo info, float hurtAddPre)
    {
        (m_Info, hurtAddPercent) = (info, hurtAddPre);
        startPos = Node.Position;
        dir = Node.Forward;
        moveTime = 0;
        isMove = true;
    }

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isMove || !GameManager.Instance.IsPlaying)
            return;
        moveTime += GameTime.Delta;
        // Capped at 1, so a long frame still lands it on the arc's end.
        var lifePercent = MathF.Min(moveTime / lifeTime, 1);
        // Reckoned from the start each frame: halfway, with move_X 20 and size 1, it is 10 ahead.
        var place = startPos + dir * (lifePercent * move_X * m_Info.size);
        Node.Position = place with { Y = startPos.Y + moveCurve.At(lifePercent) * move_Y * m_Info.size };
        if (moveTime >= lifeTime)
            Burst();
    }

    private void Burst()
    {
        // Stops OnFrame from moving or bursting it again before the next InitData.
        isMove = false;
        Blast(Node.Position, m_ExplosionRadius * m_Info.size, (int)MathF.Round(powerPercent * m_Info.attactPower * (1 + hurtAddPercent)));
        if (boomEffect != null)
        {
            var boom = PoolManager.Instance.GetObject(boomEffect);
            (boom.Position, boom.Scale) = (Node.Position, new(m_Info.size));
        }
        Recycle();
        PlayClip();
    }
}
