namespace Tovik.Game;

// What enemies tell him about their wounds and their end, and the marks that his perks leave on them.
public sealed partial class Player
{
    public Template? beedEffect;
    public Template? poisonEffect;
    public Template? enemyThunderEffect;
    public Template? lightningPalsyEffect;

    public void AddEnemyKillNum()
    {
        foreach (var perk in perks)
            perk.OnKill();
    }

    /// <summary>A weapon dealt so much damage.</summary>
    public void HitSuckBlood(int num)
    {
        foreach (var perk in perks)
            perk.OnDamage(num);
    }

    /// <summary>A pet can turn a gem into an orange one, or find a coin.</summary>
    public bool CheckOrangeExpDrop() => false;

    public bool CheckOneGoldDrop() => false;
}
