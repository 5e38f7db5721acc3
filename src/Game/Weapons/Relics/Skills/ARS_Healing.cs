namespace Tovik.Game;

/// <summary>A spring that heals once a second.</summary>
public sealed class ARS_Healing : AbstractRelicsSkill
{
    private const float FirstAfter = 0.1f;

    public Template? healEffect;

    private float recoveryNumber;
    private float recoveryTime;

    /// <summary>Below this share of his HP it heals twice as much.</summary>
    private float hpLimit;

    protected override void Read(List<int> p) => (recoveryNumber, hpLimit) = (p[0], Value(RelicEntry.DoubleHealing) * 0.01f);

    protected override void Begin() => recoveryTime = 1 - FirstAfter;

    protected override void ActiveUpdate()
    {
        if ((recoveryTime += GameTime.Delta) < 1)
            return;
        recoveryTime = 0;
        var hero = Player.Instance;
        hero.RecoveryHp(recoveryNumber * 0.01f * (hero.GetHpPercent() < hpLimit ? 2 : 1), false);
        if (healEffect != null)
            PoolManager.Instance.GetObject(healEffect).Position = Node.Position;
    }
}
