/*
 * Hurts the hero once on landing, or with isPoison stays as a pool that poisons him while he is
 * within redius. Land starts the pool, and Remain runs it for poisonTime and then ends it.
 */
namespace Tovik.Game;

/// <summary>A lobbed strike that hurts where it lands, or leaves poison there.</summary>
public sealed class BossCircleBullet : LobbedStrike
{
    public bool isPoison;
    public float poisonTime = 2;
    public Node? poisonGo;

    private bool isRunPoison;
    private float poisoned;

    public override void InitData(Node _bossTrans)
    {
        base.InitData(_bossTrans);
        isRunPoison = false;
        poisonGo?.On = false;
    }

    protected override void Land()
    {
        if (isPoison)
        {
            (isRunPoison, poisoned) = (true, 0);
            poisonGo?.On = true;
            // Leaves without BulletDie, or the pool would be gone before Remain could poison
            // anybody.
            return;
        }
        if (IsHeroWithin(redius))
            Hurt();
        BulletDie();
    }

    protected override void Remain(float delta)
    {
        if (!isRunPoison)
            return;
        if (IsHeroWithin(redius))
            Hero.PoisonHurt(attackPower, m_Enemy, true);
        if ((poisoned += delta) >= poisonTime)
            BulletDie();
    }
}
