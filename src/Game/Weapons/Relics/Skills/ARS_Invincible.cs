/*
 * Makes the hero invincible for a set time and changes his speed until the skill ends, also when
 * his death ends it.
 */
namespace Tovik.Game;

/// <summary>A golden charge: nothing hurts the hero, and he may run faster.</summary>
public sealed class ARS_Invincible : AbstractRelicsSkill
{
    private int speedUpPercent;

    public override int Parameters => 1;

    /// <summary>
    /// The row needs just one parameter, so the base's reading of the second would fail.
    /// </summary>
    protected override float Duration => m_Info.skillParams[0];

    protected override void Read(List<int> p) => speedUpPercent = Value(RelicEntry.ChargeSpeed, RelicEntry.MoreChargeSpeed);

    protected override void Begin()
    {
        Player.Instance.RelicsMainSkil_Invincible(Duration);
        Player.Instance.RelicsMainSkil_SpeedChange(speedUpPercent * 0.01f);
    }

    protected override void EndSkills() => Player.Instance.RelicsMainSkil_SpeedChange(0);
}
