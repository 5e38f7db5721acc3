/*
 * Plants one seed per rest and hands it two perk values that ReadPerks took as the weapon woke.
 * Shoot needs no target, so it returns 1 every time and the volley of one ends at once.
 */
namespace Tovik.Game;

/// <summary>Plants a seed where the hero stands.</summary>
public sealed class BurstSeedLauncher : SingleLauncher
{
    private const int HarderRune = 11015;
    private const int MoreSplintersRune = 11016;

    private float boomHurtPercent;
    private int smallSeedNum;

    protected override void ReadPerks()
    {
        boomHurtPercent = Player.Instance.perks.Share(HarderRune);
        smallSeedNum = Player.Instance.perks.Value(MoreSplintersRune);
    }

    protected override int Shoot()
    {
        Take<BurstSeed>(Node.Position, Player.Instance.Node.Rotation).InitData(info, IsRed ? m_superClip : m_clip, boomHurtPercent, smallSeedNum);
        return 1;
    }
}
