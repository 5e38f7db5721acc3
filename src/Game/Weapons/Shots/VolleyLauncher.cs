using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// A weapon that fires volleys: so many shots, one after another, then a rest. The rest is not counted while a volley runs
/// or waits for a target. A kind calls <see cref="Tick"/> each frame or each physics step.
/// </summary>
public abstract class VolleyLauncher : AbstractLauncher
{
    public Template m_bulletPre = null!;

    /// <summary>The shot of the last form.</summary>
    public Template m_bulletPre_red = null!;

    /// <summary>Seconds from one shot of a volley to the next.</summary>
    public float fireCombooInterval = 0.125f;

    private float m_fireCd;
    private bool isFireComboo;
    private double fireCombooCd;
    private int fireCombooTime;

    /// <summary>Shots of a volley.</summary>
    protected virtual int VolleySize => info.num;

    protected virtual bool IsRested => m_fireCd >= info.cd;

    /// <summary>Seconds since the last volley ended.</summary>
    protected float RestTime => m_fireCd;

    /// <summary>Fires what is due now. Returns how many shots of the volley that were; 0 when there is nobody to aim at.</summary>
    protected abstract int Shoot();

    protected override void Reset() => (m_fireCd, isFireComboo, fireCombooCd, fireCombooTime) = (0, false, 0, 0);

    protected virtual void StartVolley() => (m_fireCd, isFireComboo, fireCombooTime) = (0, true, 0);

    /// <summary>The last shot of a volley is out.</summary>
    protected virtual void EndVolley() { }

    protected void Tick(float delta)
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        if (isFireComboo)
            Serve();
        if (isFireComboo)
            return;
        m_fireCd += delta;
        if (IsRested)
            StartVolley();
    }

    /// <summary>Takes a shot of the weapon's form from the pool and places it.</summary>
    protected T Take<T>(Vector3 at, Quaternion way) where T : AbstractBullet => Take<T>(IsRed ? m_bulletPre_red : m_bulletPre, at, way);

    protected T Take<T>(Template template, Vector3 at, Quaternion way) where T : AbstractBullet
    {
        var shot = PoolManager.Instance.GetObject(template);
        (shot.Position, shot.Rotation, shot.Scale) = (at, way, new(info.size));
        return shot.Get<T>()!;
    }

    /// <summary>Fires the next shot of the volley, if it is time for it.</summary>
    protected void Serve()
    {
        if (GameTime.Now < fireCombooCd)
            return;
        var fired = Shoot();
        if (fired == 0)
            return;
        fireCombooTime += fired;
        fireCombooCd = GameTime.Now + fireCombooInterval;
        isFireComboo = fireCombooTime < VolleySize;
        if (!isFireComboo)
            EndVolley();
    }
}
