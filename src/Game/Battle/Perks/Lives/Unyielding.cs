namespace Tovik.Game;

/// <summary>The first deadly hit of a run fails.</summary>
internal sealed class Unyielding : DeathDefier
{
    private int used;

    protected override bool Defies() => used++ == 0;
}
