/*
 * Runs in two timed phases from one routine: storageTime with the first effect, then suckTime with
 * the second while the player is drawn to this node. The routine ends the pull itself when it runs
 * its course, and Clear does so when it is cut short.
 */
namespace Tovik.Game;

/// <summary>Draws a deep breath, then sucks the hero in.</summary>
public sealed class VortexSkill : BossSkillComponent
{
    public Node? vortextEffectGo_before;

    /// <summary>Seconds that he gathers strength.</summary>
    public float storageTime = 2;
    public string clipName_Storage = "Storage";
    public float clipSpeed_Storage = 1;

    public Node? vortextEffectGo_after;

    /// <summary>Units a second by which the hero is drawn, and for how long.</summary>
    public float suckSpeed = 40;
    public float suckTime = 5;
    public string clipName_Suck = "Suck";
    public float clipSpeed_Suck = 1;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Vortex;

    public override void Clear()
    {
        // Stops the routine first. Its remaining steps then never run, so both effects and the
        // hold on the hero have to be undone here.
        base.Clear();
        vortextEffectGo_before?.On = false;
        LetGo();
    }

    public override void OnStartSkill() => Run(Steps());

    private IEnumerator<Wait> Steps()
    {
        vortextEffectGo_before?.On = true;
        Play(clipName_Storage, clipSpeed_Storage);
        yield return Wait.Seconds(storageTime);
        vortextEffectGo_before?.On = false;
        vortextEffectGo_after?.On = true;
        Play(clipName_Suck, clipSpeed_Suck);
        Player.Instance.StartBeVortex(Node, suckSpeed);
        yield return Wait.Seconds(suckTime);
        LetGo();
        OnEndSkill();
    }

    /// <summary>
    /// Shared by the normal end and by Clear, so it also runs when no pull has begun.
    /// </summary>
    private void LetGo()
    {
        vortextEffectGo_after?.On = false;
        Player.Instance.EndBeVortex(Node);
    }
}
