namespace Tovik.Game;

/// <summary>Lets a bat hunt around the hero.</summary>
public sealed class ARS_Dracula : AbstractRelicsSkill
{
    /// <summary>Also the skill's look: it is there for as long as the skill is active.</summary>
    public VampireBat vampireBatGo = null!;

    private int attackPower;
    private int vampirePercent;

    protected override SoundType? Hum => SoundType.Dracula;

    protected override void Read(List<int> p) => (attackPower, vampirePercent) = (p[0], Value(RelicEntry.BatHeals, RelicEntry.BatHealsMore));

    protected override void Begin() => vampireBatGo.IntData(attackPower, vampirePercent);

    protected override void EndSkills() => vampireBatGo.Hide();
}
