/*
 * Runs a volley of single spears and follows it with sword sweeps and sometimes an arrow.
 * StartVolley fixes one direction, and each Shoot scatters a spear around it. EndVolley only
 * queues the sweeps in swordNumber; OnStep works them off by the clock, beside the volley's own
 * Tick. The arrow leaves directly from EndVolley.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Throws a flurry of spears, then sweeps with the sword; in its last form each third flurry ends with an arrow.</summary>
public sealed class SSALauncher : VolleyLauncher
{
    private const int Stray = 15;
    private const int TwoSweepsFrom = 5;
    private const int BurstsForArrow = 3;

    public Template m_bulletPre_Sword = null!;
    public Template m_bulletPre_red_Sword = null!;
    public Template m_bulletPre_red_Arrow = null!;
    public Clip? m_clip_sword;
    public Clip? m_clip_arrow;

    public float fireCombooInterval_Sword = 0.05f;

    private int entryAddShootNum;
    private bool isEveryOneShootArrow;
    private int shootRecordNum;
    private int swordNumber;
    private double fireSwordTime;
    private Vector3 direction;

    private static SpecialFieldStruct Perks => Player.Instance.m_SpecialStruct;

    protected override int VolleySize => info.num + entryAddShootNum;

    protected override void Reset()
    {
        base.Reset();
        (shootRecordNum, swordNumber, fireSwordTime) = (0, 0, 0);
    }

    protected override void ReadPerks() => (isEveryOneShootArrow, entryAddShootNum) = (Perks.SSA_isArrowGrowUp, Perks.SSA_spearNumberAdd);

    protected override void Begin() => StartVolley();

    /// <summary>The whole flurry flies the way that it began.</summary>
    protected override void StartVolley()
    {
        base.StartVolley();
        var way = Player.Instance.GetCloseInEnemy(0) is { } target ? target.Position - Node.Position : Node.Forward;
        // Flattened, so that a target standing higher or lower does not tilt the spears or the
        // arrow.
        direction = way with { Y = 0 };
    }

    protected override void OnStep()
    {
        Tick(Clock.Step);
        // The first sweep is due at once after a flurry, the second fireCombooInterval_Sword
        // seconds later; a pause holds them back but keeps them queued.
        if (swordNumber > 0 && GameManager.Instance.IsPlaying && GameTime.Now >= fireSwordTime)
            SweepSword();
    }

    protected override int Shoot()
    {
        Take<SSA_Spear>(Node.Position, Turn.About(Rand.Int(-Stray, Stray)) * Turn.Look(direction)).InitData(info);
        PlayShot();
        return 1;
    }

    protected override void EndVolley()
    {
        // Level 1 gives no sweep, levels 2 to 4 give one, level 5 and above two.
        swordNumber = info.level >= TwoSweepsFrom ? 2 : info.level > 1 ? 1 : 0;
        // The && binds first: it stops here outside the last form, or while fewer than three
        // flurries are counted and the perk is off. The counter rises only in the last form.
        if (!IsRed || ++shootRecordNum < BurstsForArrow && !isEveryOneShootArrow)
            return;
        shootRecordNum = 0;
        Take<SSA_Arrow>(m_bulletPre_red_Arrow, Node.Position, Turn.Look(direction)).InitData(info);
        SoundSys.Instance?.PlayerSoundEffect(m_clip_arrow);
    }

    private void SweepSword()
    {
        swordNumber--;
        fireSwordTime = GameTime.Now + fireCombooInterval_Sword;
        var sword = Take<SSA_Sword>(IsRed ? m_bulletPre_red_Sword : m_bulletPre_Sword, Node.Position, Node.Rotation);
        sword.InitData(info, Perks.SSA_swordDistance);
        sword.Node.Scale *= Perks.SSA_swordDistance;
        SoundSys.Instance?.PlayerSoundEffect(m_clip_sword);
    }
}
