namespace Tovik.Game;

/// <summary>Whoever hits him can hardly move for a moment.</summary>
internal sealed class SlowingSkin(float speed) : Perk
{
    private const float Lasts = 1;

    public override void OnHitBy(Enemy enemy)
    {
        enemy.StartActiveDamageSpeedCD(speed, Lasts);
        PerkLooks.Play(Looks.numbed, enemy.Node.Position);
    }
}
