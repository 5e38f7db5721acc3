namespace Tovik.Game;

/// <summary>Plants a seed where the hero stands.</summary>
public sealed class BurstSeedLauncher : SingleLauncher
{
    private const int HarderRune = 11015;
    private const int MoreSplintersRune = 11016;
    private const float HarderBy = 0.3f;
    private const int MoreSplinters = 2;

    private float boomHurtPercent;
    private int smallSeedNum;

    protected override void ReadPerks()
    {
        boomHurtPercent = Player.Instance.RuneEntry_CheckSkill(HarderRune) ? HarderBy : 0;
        smallSeedNum = Player.Instance.RuneEntry_CheckSkill(MoreSplintersRune) ? MoreSplinters : 0;
    }

    protected override int Shoot()
    {
        Take<BurstSeed>(Node.Position, Player.Instance.Node.Rotation).InitData(info, IsRed ? m_superClip : m_clip, boomHurtPercent, smallSeedNum);
        return 1;
    }
}
