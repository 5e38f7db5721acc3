using System.Numerics;

namespace Tovik.Game;

/// <summary>Anything that the hero's side throws at enemies. It knows whom it hit lately, and how to hit one or all around.</summary>
public abstract partial class AbstractBullet : Component, IFaint
{
    private static readonly uint Enemies = 1u << Layer.Enemy;
    private static readonly uint Boxes = 1u << Layer.Box;

    public Template? hitEffect;
    public Clip? hitClip;

    /// <summary>What the weapon could do when this was fired, or when an attribute last rose.</summary>
    public WeaponSkillInfo m_Info { get; protected set; } = new();

    private readonly List<WeaponAttackCd> weaponObjList = [];
    private readonly List<Shape> around = [];

    /// <summary>Until then nobody whom it hit may be hit again.</summary>
    private double firstFree;

    /// <summary>Back in the pool it stays on for a moment, and must not go along with the hero.</summary>
    protected bool IsGivenBack => PoolManager.IsParked(Node);

    /// <summary>Its place among the shots in flight.</summary>
    internal int Seat { get; set; }

    protected override void OnEnable()
    {
        weaponObjList.Clear();
        ShotsInFlight.Instance.Add(this);
    }

    protected override void OnDisable() => ShotsInFlight.Instance.Remove(this);

    /// <summary>An attribute rose while this was in flight.</summary>
    public virtual void OnRefreshInfo(Enums.AttributeType type) { }

    protected override void OnFrame()
    {
        if (GameManager.Instance.IsPlaying)
            UpdateWeaponObject();
    }

    public void UpdateWeaponObject()
    {
        var now = GameTime.Now;
        if (now <= firstFree)
            return;
        firstFree = double.MaxValue;
        for (var i = weaponObjList.Count - 1; i >= 0; i--)
        {
            if (weaponObjList[i].time < now)
                weaponObjList.RemoveAt(i);
            else
                firstFree = Math.Min(firstFree, weaponObjList[i].time);
        }
    }

    /// <summary>True for a target that was hit a moment ago and must be left alone; else it is now.</summary>
    public bool CheckEnemy(Node? go, float intervalF)
    {
        if (!go.Exists())
            return false;
        foreach (var item in weaponObjList)
            if (item.obj == go)
                return true;
        weaponObjList.Add(new(go, GameTime.Now + intervalF));
        firstFree = Math.Min(firstFree, weaponObjList[^1].time);
        return false;
    }

    public void PlayClip() => SoundSys.Instance?.PlayerSoundEffect(hitClip);

    /// <summary>Some shots hit some enemies harder.</summary>
    protected virtual int DamageTo(Enemy enemy, int power) => power;

    /// <summary>Hits one enemy with so many hundredths of the hero's attack.</summary>
    protected void Hit(Enemy enemy, int damage, int addHurtNum = 0, Action<int>? cb = null) =>
        enemy.EnemyHit(DamageTo(enemy, damage), hitEffect, m_Info.repelCoefficent, (int)m_Info.type, addHurtNum, cb);

    /// <summary>Hits every enemy around a point and breaks every crate there.</summary>
    protected void Blast(Vector3 centre, float radius, int damage)
    {
        var touch = World.Current.Touch;
        foreach (var shape in touch.Sphere(centre, radius, Enemies, around))
            if (shape.Node.Up<Enemy>() is { } enemy)
                Hit(enemy, damage);
        foreach (var shape in touch.Sphere(centre, radius, Boxes, around))
            shape.Node.Up<SupplyBox>()?.Drop();
    }

    protected void Recycle() => PoolManager.Instance.RecycleObject(Node);

    private readonly record struct WeaponAttackCd(Node obj, double time);
}
