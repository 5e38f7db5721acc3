/*
 * Slashes in volleys: StartVolley clears the count, Shoot places up to two slashes on the target,
 * and EndVolley sets the clock for the burst. OnStep drives the volley through Tick and releases
 * the burst once aroundTime has come. Apart from that, CreateSmallKnife answers the hero's event
 * for enemies killed by a weapon. ReadPerks fills the fields that switch and scale all this.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Slashes crosses onto the nearest enemy. With perks its victims leave blades behind, and a burst follows each volley.</summary>
public sealed class KnifeFastLauncher : VolleyLauncher
{
    private const float First = 45;
    private const float Second = 135;
    private const float SmallHurt = 0.3f;
    private const float AroundHurt = 3;
    private const float Height = 1;

    public Template m_bullet_small = null!;
    public Template m_bullet_around = null!;

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId = 2;

    /// <summary>Seconds from a volley to the burst after it.</summary>
    public float aroundKnifeWait = 0.3f;

    private int knifeNumberAdd;
    private float knifeHurtUp = 1;
    private bool isCreateSmallKnife;
    private bool isCreateAroundKnife;
    private double aroundTime = double.MaxValue;
    private int thrown;

    protected override int VolleySize => info.num + knifeNumberAdd;

    protected override void Reset()
    {
        base.Reset();
        // A burst still waiting is dropped.
        aroundTime = double.MaxValue;
    }

    protected override void ReadPerks()
    {
        var perks = Player.Instance.m_SpecialStruct;
        (isCreateSmallKnife, isCreateAroundKnife) = (perks.knifeFast_killNewKnife, perks.knifeFast_roundKnife);
        (knifeNumberAdd, knifeHurtUp) = (perks.knifeFast_addKnifeNum, perks.knifeFast_damageUp);
    }

    /// <summary>
    /// Paired with OnDisable: without the removal a disabled launcher would still answer kills, and
    /// enabling it again would make the blades twice.
    /// </summary>
    protected override void OnEnable() => Player.Instance.OnEnemyDieWithWeaponId += CreateSmallKnife;

    protected override void OnDisable() => Player.Instance.OnEnemyDieWithWeaponId -= CreateSmallKnife;

    protected override void StartVolley()
    {
        base.StartVolley();
        thrown = 0;
    }

    protected override void OnStep()
    {
        Tick(Clock.Step);
        if (GameTime.Now < aroundTime)
            return;
        // Disarmed until the next EndVolley, else a burst would follow in each step. It appears
        // where the launcher stands now, not where the volley ended.
        aroundTime = double.MaxValue;
        Take<KnifeAround>(m_bullet_around, Node.Position, Quaternion.Identity).InitData(info, knifeHurtUp * AroundHurt);
    }

    /// <summary>Two at a time, as a cross; an odd last one alone.</summary>
    protected override int Shoot()
    {
        if (Player.Instance.GetCloseInEnemy(attackQueueId) is not { } target)
            return 0;
        // In a volley of 3 the first call makes 2 slashes and the next min(2, 3 - 2) = 1, at 45
        // degrees.
        var count = Math.Min(2, VolleySize - thrown);
        thrown += count;
        for (var i = 0; i < count; i++)
            Slash(IsRed ? m_bulletPre_red : m_bulletPre, target.Position, i == 0 ? First : Second, knifeHurtUp);
        PlayShot();
        return count;
    }

    protected override void EndVolley()
    {
        if (isCreateAroundKnife)
            aroundTime = GameTime.Now + aroundKnifeWait;
    }

    private void CreateSmallKnife(int weaponId, Vector3 pos)
    {
        if (!isCreateSmallKnife || weaponId != (int)type)
            return;
        // With knifeHurtUp at 1 the force is 0.3, below the 0.9 under which KnifeFast strikes with
        // weapon id 0 instead of its own. That keeps the small blades' kills from making further
        // blades.
        Slash(m_bullet_small, pos, 90, knifeHurtUp * SmallHurt);
        Slash(m_bullet_small, pos, 0, knifeHurtUp * SmallHurt);
    }

    private void Slash(Template template, Vector3 at, float degrees, float hurt) =>
        Take<KnifeFast>(template, at with { Y = Height }, Turn.About(degrees)).InitData(info, hurt);
}
