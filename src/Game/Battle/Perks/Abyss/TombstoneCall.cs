namespace Tovik.Game;

/// <summary>Calls tombstones by the clock, once for each piece of gear that does so.</summary>
internal sealed class TombstoneCall() : RepeatingPerk(nameof(TombstoneCall), 5)
{
    private Action? calls;

    public void Call(Tombstones stones, int number) => calls += () => stones.CreateDeathTombstone(number);

    protected override void Act() => calls?.Invoke();
}
