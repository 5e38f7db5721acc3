namespace Tovik.Game;

/// <summary>A perk that acts at every so many kills.</summary>
internal abstract class KillCounter(int every) : Perk
{
    /// <summary>Since it last acted.</summary>
    protected abstract ref int Kills { get; }

    public override void OnKill()
    {
        if (++Kills < every)
            return;
        Kills = 0;
        Act();
    }

    protected abstract void Act();
}
