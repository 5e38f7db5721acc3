using Tovik.Game.Battle;

namespace Tovik.Game.Weapons;

/// <summary>Plants a seed where the hero stands.</summary>
public sealed class BurstSeedLauncher : VolleyLauncher
{
    private const int HarderRune = 11015;
    private const int MoreSplintersRune = 11016;
    private const float HarderBy = 0.3f;
    private const int MoreSplinters = 2;

    private float boomHurtPercent;
    private int smallSeedNum;

    /// <summary>One at a time, whatever the row says of splinters.</summary>
    protected override int VolleySize => 1;

    protected override void ReadPerks()
    {
        boomHurtPercent = Player.Instance.RuneEntry_CheckSkill(HarderRune) ? HarderBy : 0;
        smallSeedNum = Player.Instance.RuneEntry_CheckSkill(MoreSplintersRune) ? MoreSplinters : 0;
    }

    protected override void Begin() => base.StartVolley();

    /// <summary>Without a frame between the rest and the seed, so that seeds fall exactly as often as the row says.</summary>
    protected override void StartVolley()
    {
        base.StartVolley();
        Serve();
    }

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        Take<BurstSeed>(Node.Position, Player.Instance.Node.Rotation).InitData(info, IsRed ? m_superClip : m_clip, boomHurtPercent, smallSeedNum);
        return 1;
    }
}
