/*
 * Keeps a speed factor for each kind of slow, 1 meaning none, and multiplies them in SpeedFactor,
 * from which Walk gets its speed. RecoverSpeed counts some of them down each frame, named timers
 * end others, and the rest wait for a call that lifts them. Stuns and ice also stop the gait,
 * which RunOn starts again. ResetSlows sets the factors back when a life begins.
 */
using System.Numerics;

namespace Tovik.Game;

// What slows, stuns or freezes it. Different kinds multiply; of one kind the last counts.
public sealed partial class Enemy
{
    private const float CriticalSlow = 0.7f;
    private const float CriticalSlowTime = 2;
    private const float ImprisonTime = 2;

    /// <summary>From one stun by weapons to the next a boss needs so many times its length: none holds him for more than a third of a fight.</summary>
    private const float ShakesOff = 3;

    private readonly Timers timers = new();

    /// <summary>The stars around a stunned head.</summary>
    public Node? dizzyGo;

    private float regionSlowDown = 1;
    private float abyssStaffSpeedDown = 1;
    private float forceSprintSpeedDown = 1;
    private float slownDownSpeed_FullHp = 1;
    private float slownDownSpeed_Bow = 1;
    private float slownDown_Bow_Times;
    private float activeDamageSpeedF = 1;
    private float activeDamageTimes;
    private float criticalSpeedF = 1;
    private float criticalSpeedDownCD;
    private float dizzySpeedF = 1;
    private float dizzyTimes;
    private float m_DizzyDamageMul = 1;
    /// <summary>
    /// Game time before which Stagger leaves a boss alone; StartDizzy, when called directly,
    /// doesn't ask it.
    /// </summary>
    private double steadyUntil;
    private int imprisonTimes;
    private float iceBlockSpeedF = 1;
    private Node? iceBlockEffect;
    private Action? thaw;
    private Action? runAgain;

    public bool isDizzy { get; private set; }

    /// <summary>
    /// Two kinds at 0.7 and 0.5 leave 0.35 of the speed; a single 0 stops it, whatever the others
    /// are.
    /// </summary>
    private float SpeedFactor =>
        regionSlowDown * slownDownSpeed_FullHp * slownDownSpeed_Bow * dizzySpeedF * activeDamageSpeedF * criticalSpeedF * iceBlockSpeedF *
        abyssStaffSpeedDown * forceSprintSpeedDown;

    /// <summary>
    /// Replaces factor and time together, so a weaker or shorter slow takes the place of a stronger
    /// one. RecoverSpeed doesn't count a time of 0: such a slow stays until it is replaced or
    /// reset.
    /// </summary>
    public void SetSlownDownSpeedF_Bow(float percent, float times) => (slownDownSpeed_Bow, slownDown_Bow_Times) = (percent, times);

    public void SetSlownDownSpeedF_FullHp(float percent) => slownDownSpeed_FullHp = percent;

    public void StartAbyssStaffSpeedDown(float speedF) => abyssStaffSpeedDown = speedF;

    public void EndAbyssStaffSpeedDown() => abyssStaffSpeedDown = 1;

    public void StartActiveDamageSpeedCD(float percent, float times) => (activeDamageSpeedF, activeDamageTimes) = (percent, times);

    public void OnForceSprintSpeedDown(float percent, float time)
    {
        forceSprintSpeedDown = percent;
        StartTimer("OnForceSprintSpeedDown", time, runAgain ??= () => forceSprintSpeedDown = 1);
    }

    /// <summary>Stuns it: it goes at a share of its speed, and hits may hurt it more.</summary>
    public void StartDizzy(float percent, float times, float dizzyDamageMul)
    {
        isDizzy = true;
        dizzySpeedF = percent;
        dizzyTimes = times;
        m_DizzyDamageMul = dizzyDamageMul;
        // Only a full stop changes the animation. A boss keeps his, and therefore EndDizzy leaves
        // it alone too.
        if (percent == 0 && !IsBoss)
            animator?.CrossFade("Dizzy");
        if (dizzyGo == null)
            return;
        dizzyGo.On = true;
        dizzyGo.Stop();
        dizzyGo.LocalRotation = Quaternion.Identity;
        dizzyGo.Motion().TurnBy(720, 1);
    }

    public void EndDizzy()
    {
        // Asked before isDizzy is cleared: ending a stun that isn't there must not touch the
        // animation.
        if (isDizzy && !IsBoss)
            RunOn();
        (isDizzy, dizzySpeedF) = (false, 1);
        dizzyGo?.On = false;
    }

    /// <summary>A weapon stuns it, as some do all the time.</summary>
    public void Stagger(float time)
    {
        if (IsBoss && GameTime.Now < steadyUntil)
            return;
        // A stun of 2 seconds at 10 sets this to 16: the boss is held until 12 and can't be
        // staggered again for 4 more.
        steadyUntil = GameTime.Now + ShakesOff * time;
        StartDizzy(0, time, 1);
    }

    /// <summary>A mirror holds it, once in its life.</summary>
    public void MirrorImprison()
    {
        if (imprisonTimes++ == 0)
            StartDizzy(0, ImprisonTime, 1);
    }

    public void IceBlock(float time, Template? effect)
    {
        if (IsUntouchable || IsBoss)
            return;
        iceBlockSpeedF = 0;
        animator?.Stop();
        // A second freeze keeps the block it has; taking another would lose the first, which could
        // then not go back to the pool.
        if (effect != null && iceBlockEffect == null)
        {
            iceBlockEffect = PoolManager.Instance.GetObject(effect, Node);
            iceBlockEffect.Position = Node.Position;
        }
        StartTimer("IceBlock", time, thaw ??= Thaw);
    }

    public void StartTimer(string name, float time, Action? cb) => timers.Start(name, time, cb);

    public void EndTimer(string name) => timers.End(name);

    private void Thaw()
    {
        iceBlockSpeedF = 1;
        RunOn();
        DropIce();
    }

    private void DropIce()
    {
        if (iceBlockEffect != null)
            PoolManager.Instance.RecycleObject(iceBlockEffect);
        iceBlockEffect = null;
    }

    /// <summary>
    /// A running gait is left alone. Otherwise it starts anew, and with inStep the pattern must
    /// start with it, or leaps and steps would no longer match.
    /// </summary>
    private void RunOn()
    {
        if (IsWalking)
            return;
        animator?.CrossFade("Walk");
        if (inStep)
            ResetSteps();
    }

    private void ResetSlows()
    {
        regionSlowDown = abyssStaffSpeedDown = forceSprintSpeedDown = 1;
        slownDownSpeed_FullHp = slownDownSpeed_Bow = activeDamageSpeedF = criticalSpeedF = iceBlockSpeedF = 1;
        slownDown_Bow_Times = activeDamageTimes = criticalSpeedDownCD = 0;
        (imprisonTimes, steadyUntil) = (0, 0);
        DropIce();
        EndDizzy();
    }

    /// <summary>
    /// A second critical hit restarts the 2 seconds and keeps 0.7; it doesn't become 0.49.
    /// </summary>
    private void SlowByCritical()
    {
        if (Player.Instance.GetIsSlownDownEnemyByCritical)
            (criticalSpeedF, criticalSpeedDownCD) = (CriticalSlow, CriticalSlowTime);
    }

    /// <summary>
    /// With 0.02 seconds left, a frame of 0.03 brings a count to -0.01 and its factor back to 1;
    /// later frames skip it, as it is no longer above 0. The stun is guarded by isDizzy instead, so
    /// one with a time of 0 ends here too.
    /// </summary>
    private void RecoverSpeed(float delta)
    {
        if (slownDown_Bow_Times > 0 && (slownDown_Bow_Times -= delta) <= 0)
            slownDownSpeed_Bow = 1;
        if (isDizzy && (dizzyTimes -= delta) <= 0)
            EndDizzy();
        if (activeDamageTimes > 0 && (activeDamageTimes -= delta) <= 0)
            activeDamageSpeedF = 1;
        if (criticalSpeedDownCD > 0 && (criticalSpeedDownCD -= delta) <= 0)
            criticalSpeedF = 1;
    }
}
