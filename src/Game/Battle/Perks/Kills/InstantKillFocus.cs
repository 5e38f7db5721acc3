namespace Tovik.Game;

/// <summary>Each instant kill shortens the cool-downs for the rest of the run.</summary>
internal sealed class InstantKillFocus(float step) : Perk
{
    public override void OnInstantKill() => Levels.AddCdReduction(step);
}
