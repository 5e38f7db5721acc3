namespace Tovik.Game;

/// <summary>A ray that joins the pet to the one whom it holds.</summary>
public sealed class Bullet_WrongLocked : AbstractBullet
{
    private const float GrowTime = 0.2f;

    /// <summary>It aims at the chest.</summary>
    private const float Chest = 2.5f;

    /// <summary>Seconds from one hit to the next.</summary>
    public float hurtCd = 0.1f;

    /// <summary>All that is seen. It is one unit long and gets stretched.</summary>
    public Node scaleGo = null!;

    /// <summary>What is seen at the end.</summary>
    public Node lastEffectTrans = null!;

    private Enemy? targetEnumy;
    private float hurtTime;
    private float grown;

    public void InitData(PetAtkSkillInfo info, int basePower)
    {
        TakePower(info, basePower);
        Hide();
    }

    public void SetTarget(Node target)
    {
        RefreshPower();
        (targetEnumy, hurtTime, grown) = (target.Get<Enemy>(), 0, 0);
        Reach();
        scaleGo.On = true;
    }

    public void Hide()
    {
        targetEnumy = null;
        scaleGo.On = lastEffectTrans.On = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (targetEnumy == null || !GameManager.Instance.IsPlaying)
            return;
        grown = MathF.Min(grown + GameTime.Delta / GrowTime, 1);
        // Whom it held may have gone back to its pool already: the ray stays where he was until it is told to let go.
        if (!PetBehaviour.IsAlive(targetEnumy.Node))
            return;
        Reach();
        if (grown < 1 || (hurtTime += GameTime.Delta) < hurtCd)
            return;
        hurtTime -= hurtCd;
        HitByPet(targetEnumy);
    }

    private void Reach()
    {
        var way = targetEnumy!.Node.Position with { Y = Chest } - Node.Position;
        scaleGo.Rotation = Turn.Look(way);
        scaleGo.Scale = new(1, 1, MathF.Max(way.Length() * grown, 0.01f));
        lastEffectTrans.Position = Node.Position + way;
        lastEffectTrans.On = grown >= 1;
    }
}
