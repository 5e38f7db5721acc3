namespace Tovik.Game;

/// <summary>Whoever hits him is hit back and thrown away.</summary>
internal sealed class Counterblow(int power) : Perk
{
    private const float Repel = 40;

    public override void OnHitBy(Enemy enemy) => enemy.EnemyHit(power, Looks.counterblow, Repel);
}
