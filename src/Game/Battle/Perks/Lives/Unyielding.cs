namespace Tovik.Game;

/// <summary>The first deadly hit of a run fails.</summary>
internal sealed class Unyielding : DeathDefier
{
    protected override bool Defies() => Stats.defiedNum++ == 0;
}
