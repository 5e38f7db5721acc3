namespace Tovik.Game;

/// <summary>What a relic leaves on the field to hurt whoever stands in it. It belongs to no weapon, so no card changes it.</summary>
public abstract class RelicArea : AreaBullet
{
    public float attackInterival = 1;

    protected int attackPower;

    /// <summary>Told what each hit has dealt.</summary>
    protected Action<int>? OnDealt { get; set; }

    public override void OnRefreshInfo(Enums.AttributeType type) { }

    protected override void OnEnter(Enemy enemy) =>
        enemy.StartContinueHurt(Node, hitEffect, attackInterival, RelicsSkillSys.Instance.SkillDamage(enemy, attackPower), 0, cb: OnDealt);
}
