namespace Tovik.Game;

/// <summary>He is stronger while he walks.</summary>
internal sealed class Momentum(float power) : Perk
{
    public override void OnStand(bool stands) => Stats.powerUp_PlayerMove = stands ? 0 : power;
}
