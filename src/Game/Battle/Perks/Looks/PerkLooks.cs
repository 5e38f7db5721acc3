using System.Numerics;

namespace Tovik.Game;

/// <summary>All that perks show and sound. Each run hangs a fresh one on the hero, so nothing of the last is left on him.</summary>
public sealed class PerkLooks : Component
{
    /// <summary>Seconds between two of a kind: a horde would make hundreds.</summary>
    private const float SparkEvery = 0.03f;
    private const float HealingEvery = 0.8f;
    private const float StealLasts = 0.6f;

    public Sign holyShield = null!;
    public Sign mindField = null!;
    public Sign chill = null!;
    public Sign iceReady = null!;
    public Sign death = null!;
    public Sign spirit = null!;
    public Sign forgetMe = null!;
    public Sign guard = null!;
    public Sign hands = null!;
    public Sign dust = null!;
    public Sign lifeSteal = null!;

    public Template shieldBreak = null!;
    public Template mindBurst = null!;
    public Template iceRing = null!;
    public Template defied = null!;
    public Template steeled = null!;
    public Template gain = null!;
    public Template healing = null!;
    public Template numbed = null!;
    public Template counterblow = null!;
    public Template trailFire = null!;
    public Template trailHit = null!;
    public Template lifeSpark = null!;
    public Template tombstone = null!;
    public Template abyssStaff = null!;
    public Template abyssStaffRed = null!;

    public Clip trailBurn = null!;
    public Clip hpShieldUp = null!;
    public Clip hpShieldDown = null!;
    public Clip staffRises = null!;

    private double nextSpark;
    private double nextHealing;
    private double stealEnd;

    public static Node Play(Template effect, Vector3 at)
    {
        var node = PoolManager.Instance.GetObject(effect);
        node.Position = at;
        return node;
    }

    /// <summary>Leaves an effect where the hero stands.</summary>
    public Node Play(Template effect) => Play(effect, Node.Position);

    public void DrawSpark(Vector3 victim)
    {
        if (IsDue(ref nextSpark, SparkEvery))
            Play(lifeSpark, victim with { Y = 2 });
    }

    public void ShowHealing()
    {
        if (IsDue(ref nextHealing, HealingEvery))
            Play(healing);
    }

    public void ShowLifeSteal() => stealEnd = GameTime.Now + StealLasts;

    /// <summary>Many perks share the glow at his hands and the dust at his feet, so these follow his numbers.</summary>
    protected override void OnFrame()
    {
        if (Node.Up<Player>() is not { } hero)
            return;
        hands.Show(!hero.IsDie && hero.m_Struct.HasPassingPower);
        dust.Show(!hero.IsDie && hero.m_Struct.HasPassingSpeed);
        lifeSteal.Show(GameTime.Now < stealEnd);
    }

    private static bool IsDue(ref double next, float every)
    {
        if (GameTime.Now < next)
            return false;
        next = GameTime.Now + every;
        return true;
    }
}
