namespace Tovik.Game;

/// <summary>Opens the mind field by the clock, whether it is open or not.</summary>
internal sealed class MindFieldCall(float period, MindField field) : RepeatingPerk(nameof(MindFieldCall), period)
{
    protected override void Act() => field.Open();
}
