namespace Tovik.Game;

/// <summary>A perk that acts at every so many kills.</summary>
internal abstract class KillCounter(int every) : Perk
{
    private int enemyKillNum;

    public override void OnKill()
    {
        if (++enemyKillNum < every)
            return;
        enemyKillNum = 0;
        Act();
    }

    protected abstract void Act();
}
