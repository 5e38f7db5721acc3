/*
 * Deals lasting damage from three kinds of source: objects that touch the enemy, fires known by
 * name, and the hero's aura. The Start and End methods only note what is active; HurtInRegion,
 * HurtBySources and Burn run each frame and pass damage to the hit methods when a source is due. A
 * record stays in its list after its source ends, because it holds the time of the next hurt.
 * ResetSources drops the records when a life begins.
 */
namespace Tovik.Game;

// Things that hurt as long as they touch it: each has a rhythm that goes on while it is outside, so going in and out doesn't hurt more.
public sealed partial class Enemy
{
    private readonly Records<ContinueSkillDamage> continueDamageList = new();
    private readonly Records<ContinueFireDamage> continueFireList = new();
    private bool isRegion;
    private Template? regionEffect;
    private float regionCd;
    /// <summary>
    /// The time from which the aura may hurt again. EndRegionHurt leaves it as it is, so coming
    /// back doesn't bring it forward.
    /// </summary>
    private double curRegionTime;
    private int regionDamage;
    private float regionRepelF;
    private int regionWeapon;

    private static double Now => World.Current.Clock.Now;

    /// <summary>Some things that hurt it let it take more from everything.</summary>
    private float BurningFactor
    {
        get
        {
            // The largest share counts, not the sum: 0.2 and 0.5 give a factor of 1.5, and with no
            // active source it is 1.
            var more = 0f;
            for (var i = 0; i < continueDamageList.Count; i++)
                if (continueDamageList[i].isDamage)
                    more = MathF.Max(more, continueDamageList[i].exposes);
            return 1 + more;
        }
    }

    /// <summary>An object begins to hurt it.</summary>
    /// <param name="baseAttack">Of the pet to which it belongs.</param>
    /// <param name="exposes">How much more, as a share, it takes from everything meanwhile.</param>
    public void StartContinueHurt(
        Node hurtGo, Template? effect, float cd, int damage, float repel, int weaponId = 0, Action<int>? cb = null, int baseAttack = 0, float exposes = 0)
    {
        // A known object gets new values but keeps curTime: if it hurt at 10 with a cd of 1, left
        // at 10.2 and came back at 10.4, it hurts again at 11. A new one starts at 0 and is due at
        // once.
        var item = Find(hurtGo);
        if (item == null)
        {
            item = continueDamageList.Add();
            (item.skill, item.curTime) = (hurtGo, 0);
        }
        item.isDamage = true;
        item.effect = effect;
        item.cd = cd;
        item.damage = damage;
        item.repelF = repel;
        item.weaponId = weaponId;
        item.cb = cb;
        item.baseAttack = baseAttack;
        item.exposes = exposes;
    }

    public void EndContinueHurt(Node go) => Find(go)?.isDamage = false;

    /// <summary>Sets it on fire: it hurts once, and at most once an interval under one name.</summary>
    public void StartFireHurt(string fireName, Template? effect, float cd, int damage)
    {
        var item = Find(fireName);
        if (item == null)
        {
            item = continueFireList.Add();
            (item.skill, item.curTime, item.isDamage) = (fireName, 0, false);
        }
        // A fire that still waits to burn keeps its first values; the later call is dropped.
        if (item.isDamage)
            return;
        item.isDamage = true;
        item.effect = effect;
        item.cd = cd;
        item.damage = damage;
    }

    public void EndFireHurt(string name) => Find(name)?.isDamage = false;

    /// <summary>It comes into the aura around the hero, which also slows it.</summary>
    public void StartRegionHurt(Template? effect, float cd, int damage, float repel, int weaponId, float downF)
    {
        (isRegion, regionSlowDown) = (true, downF);
        regionEffect = effect;
        regionCd = cd;
        regionDamage = damage;
        regionRepelF = repel;
        regionWeapon = weaponId;
    }

    public void EndRegionHurt() => (isRegion, regionSlowDown) = (false, 1);

    private void ResetSources()
    {
        continueDamageList.Clear();
        continueFireList.Clear();
        isRegion = false;
    }

    private void HurtInRegion()
    {
        if (!isRegion || curRegionTime > Now)
            return;
        curRegionTime = Now + regionCd;
        EnemyHit(regionDamage, regionEffect, regionRepelF, regionWeapon);
    }

    private void HurtBySources()
    {
        for (var i = 0; i < continueDamageList.Count; i++)
        {
            var item = continueDamageList[i];
            if (!item.isDamage || item.curTime > Now || !item.skill.Exists())
                continue;
            // Counted from now, not from the time it was due, so a late frame shifts the rhythm
            // and missed hurts are not made up for.
            item.curTime = Now + item.cd;
            // A pet's damage takes its own path, without share, weapon or callback.
            if (item.baseAttack != 0)
            {
                EnemyHit_Pet(item.damage, item.baseAttack, item.effect, item.repelF);
                continue;
            }
            var share = item.skill.Get<IHurtShare>()?.GetHurtPercent(Node.Position) ?? 1;
            // The cast drops the fraction: a share of 0.35 of 10 hurts for 3.
            EnemyHit((int)(share * item.damage), item.effect, item.repelF, item.weaponId, 0, item.cb);
        }
    }

    private void Burn()
    {
        for (var i = 0; i < continueFireList.Count; i++)
        {
            var item = continueFireList[i];
            if (!item.isDamage || item.curTime > Now)
                continue;
            item.curTime = Now + item.cd;
            EnemyHit(item.damage, item.effect, 0);
            // One lighting burns once. With a cd of 2, a fire that burnt at 0 and is lit again at
            // 0.5 waits until 2.
            item.isDamage = false;
        }
    }

    /// <summary>
    /// StartContinueHurt adds a record only when this finds none, so an object has at most one.
    /// </summary>
    private ContinueSkillDamage? Find(Node source)
    {
        for (var i = 0; i < continueDamageList.Count; i++)
            if (continueDamageList[i].skill == source)
                return continueDamageList[i];
        return null;
    }

    private ContinueFireDamage? Find(string name)
    {
        for (var i = 0; i < continueFireList.Count; i++)
            if (continueFireList[i].skill == name)
                return continueFireList[i];
        return null;
    }

    private sealed class ContinueSkillDamage
    {
        public Node? skill;
        public bool isDamage;
        public Template? effect;
        public float cd;
        public double curTime;
        public int damage;
        public float repelF;
        public int weaponId;
        public Action<int>? cb;
        public int baseAttack;
        public float exposes;
    }

    private sealed class ContinueFireDamage
    {
        public string skill = "";
        /// <summary>
        /// True from the lighting until the burn or EndFireHurt, not for the whole interval as with
        /// objects that touch.
        /// </summary>
        public bool isDamage;
        public Template? effect;
        public float cd;
        public double curTime;
        public int damage;
    }
}
