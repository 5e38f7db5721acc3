using System.Numerics;

namespace Tovik.Game;

/// <summary>A slash that stands in the air for a moment and then cuts whoever is in it.</summary>
public sealed class KnifeFast : AbstractBullet
{
    /// <summary>Below this share of the full force it is a small one, whose victims leave nothing behind.</summary>
    private const float Small = 0.9f;

    /// <summary>Seconds until it cuts.</summary>
    public float waitDamageTime = 0.2f;

    /// <summary>Width and length of the cut, before its scale.</summary>
    public Vector2 reach = new(3, 16);

    private float wait;
    private float hurtMul;

    public void InitData(WeaponSkillInfo info, float hurt) => (m_Info, hurtMul, wait) = (info, hurt, waitDamageTime);

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (wait <= 0 || (wait -= GameTime.Delta) > 0)
            return;
        var weapon = hurtMul > Small ? (int)m_Info.type : 0;
        var damage = (int)MathF.Round(hurtMul * m_Info.attactPower);
        var enemies = EnemySpawnerMgr.Instance.GetAllEnemyList();
        for (var i = enemies.Count - 1; i >= 0; i--)
            if (IsInside(enemies[i].Position))
                enemies[i].Get<Enemy>()!.EnemyHit(damage, hitEffect, m_Info.repelCoefficent, weapon);
        var boxes = SupplyBoxSpawner.Instance.GetRadiusBoxList(Node.Position, reach.Length() * m_Info.size);
        for (var i = boxes.Count - 1; i >= 0; i--)
            if (IsInside(boxes[i].Position))
                boxes[i].Get<SupplyBox>()?.Drop();
        PlayClip();
    }

    private bool IsInside(Vector3 place)
    {
        var at = Node.ToLocal(place);
        return MathF.Abs(at.X) <= reach.X / 2 && MathF.Abs(at.Z) <= reach.Y / 2;
    }
}
