namespace Tovik.Game;

/// <summary>Kills earn a holy shield, under which he runs faster.</summary>
internal sealed class KillShield(int every, HolyShield shield) : KillCounter(every)
{
    private const float Speed = 3;

    protected override ref int Kills => ref Stats.killNum_Shield;

    protected override void Act()
    {
        shield.Open();
        Stats.speedUp_ShieldKeep = Speed;
    }
}
