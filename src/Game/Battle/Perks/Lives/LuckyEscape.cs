namespace Tovik.Game;

/// <summary>Any deadly hit may fail.</summary>
internal sealed class LuckyEscape(int chance) : DeathDefier
{
    protected override bool Defies() => Rolls(chance);
}
