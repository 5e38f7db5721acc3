namespace Tovik.Game;

/// <summary>Stands in rings of water for as long as the run lasts.</summary>
public sealed class PetSkill_WaveCrash : PetSkillAbstract
{
    public Bullet_WaveCrash wave = null!;

    public override void InitData()
    {
        base.InitData();
        if (m_AtkInfo is not { } info)
            return;
        wave.Node.Scale = new(info.size);
        wave.InitData(info, attackPowerBase);
    }
}
