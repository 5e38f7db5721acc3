/*
 * Deals all the damage of a swing at once, inside InitData, and then only keeps the picture beside
 * the hero until the pool's timer ends. UpdatePos sets the centre of the quarter, and Hurt
 * searches a box around that same centre, first for enemies and then for supply boxes.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>One swing of the club. It strikes a whole quarter at once; what stays beside the hero is only seen.</summary>
public sealed class Club : AbstractBullet
{
    private const int ShockSkill = 15;
    private const float Height = 10;

    private static readonly uint Enemies = 1u << Layer.Enemy;
    private static readonly uint Boxes = 1u << Layer.Box;

    /// <summary>Width and depth of the quarter that it strikes.</summary>
    public Vector2 hurtVec2 = new(30, 10);

    /// <summary>Its last form may stun: how often in a hundred swings, and for how long.</summary>
    public int dizzyPercent = 10;
    public float dizzyTime = 1;

    public Node modeTrans = null!;
    public Sprite club = null!;

    /// <summary>
    /// Both searches in Hurt fill this one list, which saves an allocation for each swing.
    /// </summary>
    private readonly List<Shape> found = [];
    private Vector3 centerStep;
    private Vector3 side;
    /// <summary>
    /// In spite of its name it scales the chance to stun; the damage of a stunning swing is scaled
    /// by Perks.club_dizzyDamageMul.
    /// </summary>
    private float m_DizzyDamageMul = 1;

    private static WeaponAdditionStruct Perks => Player.Instance.m_WeaponStruct;

    /// <summary>Where a quarter lies: 1 ahead to the right, then on against the clock.</summary>
    public static Vector3 Side(int quadrant) => new(quadrant is 1 or 4 ? 1 : -1, 0, quadrant < 3 ? 1 : -1);

    public void InitData(WeaponSkillInfo info, int quadrant, Vector3 step, float dizzyDamageMul)
    {
        m_Info = info;
        centerStep = step;
        side = Side(quadrant);
        m_DizzyDamageMul = dizzyDamageMul;
        Get<PoolObject>()!.SetTime(info.duration);
        modeTrans.LocalRotation = Turn.About(side.Z > 0 ? 0 : 180);
        club.flip = side.X < 0;
        // UpdatePos needs the step, the side and the info set above, and Hurt strikes around the
        // position it sets, so this order must stay.
        UpdatePos();
        Hurt();
    }

    public override void OnRefreshInfo(Enums.AttributeType type) => m_Info = WeaponSkillManager.Instance.GetCurWeaponInfo(m_Info.type, 5);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GameManager.Instance.IsPlaying && !IsGivenBack)
            UpdatePos();
    }

    /// <summary>
    /// The centre lies half a box from the near corner. At size 1 and 30 by 10 that is 15 and 5, so
    /// the box reaches from the corner to 30 and 10.
    /// </summary>
    private void UpdatePos() =>
        Node.Position = Player.Instance.Node.Position + centerStep + new Vector3(side.X * hurtVec2.X, 0, side.Z * hurtVec2.Y) * (m_Info.size / 2);

    private void Hurt()
    {
        var half = new Vector3(hurtVec2.X, Height, hurtVec2.Y) * (m_Info.size / 2);
        var touch = World.Current.Touch;
        // One roll counts for the whole swing: with a factor of 1.5 and 10 percent, a roll below
        // 15 stuns. The higher damage then goes to each enemy struck.
        var isDizzy = m_Info.IsLastForm && Rand.Int(0, 100) < m_DizzyDamageMul * dizzyPercent;
        var damage = m_Info.attactPower * (isDizzy ? Perks.club_dizzyDamageMul : 1);
        foreach (var shape in touch.Box(Node.Position, half, Enemies, found))
        {
            if (shape.Node.Up<Enemy>() is not { } enemy)
                continue;
            // The shock, unlike the stun, is rolled anew for each enemy.
            var shock = AddHurtDamage();
            Hit(enemy, damage, shock);
            if (shock > 0 && Player.Instance.enemyThunderEffect is { } thunder)
                PoolManager.Instance.GetObject(thunder).Position = enemy.Node.Position;
            // Asked after the hit, which may have killed the enemy.
            if (isDizzy && enemy.m_State != Enemy.EnemyState.Die)
                enemy.Stagger(dizzyTime);
        }
        // This must be asked before the next search, which uses the same list.
        if (found.Count > 0)
            PlayClip();
        foreach (var shape in touch.Box(Node.Position, half, Boxes, found))
            shape.Node.Up<SupplyBox>()?.Drop();
        if (found.Count > 0)
            PlayClip();
    }

    /// <summary>
    /// Gives the extra damage of a shock, or 0 when the roll fails; a success also raises the skill
    /// event.
    /// </summary>
    private static int AddHurtDamage()
    {
        if (Rand.Int(0, 100) >= Perks.club_shockPro)
            return 0;
        GameInsideData.Instance.OnSkillReleaseClickAction.Raise(ShockSkill);
        return Perks.club_shockDamage;
    }
}
