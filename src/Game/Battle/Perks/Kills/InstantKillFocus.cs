namespace Tovik.Game;

/// <summary>Each instant kill shortens the cool-downs for the rest of the run.</summary>
internal sealed class InstantKillFocus(float step) : Perk
{
    public override void OnInstantKill()
    {
        Stats.cdDown_Seckill += step;
        Levels.AddCdReduction(step);
    }

    public override void OnGoOn() => Levels.AddCdReduction(Stats.cdDown_Seckill);
}
