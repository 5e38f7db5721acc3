namespace Tovik.Game;

/// <summary>A bat of the hero's own, which sleeps and hunts by turns. It hangs under him; no perk starts it yet.</summary>
public sealed class VampireBatCycle : Component
{
    public VampireBat bat = null!;
    public Node sleepGo = null!;

    /// <summary>Seconds that it sleeps, and that it hunts.</summary>
    public float vampireBatCd = 10;
    public float vampireBatKeep = 5;

    public int attackPower = 100;

    public void OnStartVampireBat() => Player.Instance.StartTimer("VampireBat_CD", vampireBatCd, Hunt);

    private void Hunt()
    {
        (bat.Node.On, sleepGo.On) = (true, false);
        bat.IntData(attackPower, 0);
        Player.Instance.StartTimer("VampireBat_Keep", vampireBatKeep, Sleep);
    }

    private void Sleep()
    {
        bat.Hide();
        (bat.Node.On, sleepGo.On) = (false, true);
        OnStartVampireBat();
    }
}
