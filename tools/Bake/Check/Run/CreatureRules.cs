/*
 * Looks at one made object and returns a sentence for each thing it lacks as an enemy, a shot, a
 * pet's skin or a pet that follows the hero. The first Look picks the checks by the component it
 * finds, and ObjectChecks adds the file to what comes back. An enemy that is a boss has its skills
 * examined too. Nothing is kept between calls, and the findings are made only as the caller reads
 * them.
 */
using System.Reflection;
using Tovik.Runtime.Content;
using Tovik.Runtime.Motion;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Touch;

namespace Tovik.Bake.Check;

/// <summary>What an enemy, or what one throws, or a pet needs before a run can use it.</summary>
internal static class CreatureRules
{
    /// <summary>Some weapons look for enemies at this height.</summary>
    private const float LeastHeight = 3;

    /// <summary>
    /// The arms are tried from the top and only the first match counts, so a model with an Enemy is
    /// not tested as a shot or a pet as well. A model with none of the four gives no findings.
    /// </summary>
    public static IEnumerable<string> Look(Node model) => model switch
    {
        _ when model.Get<Enemy>() is { } enemy => Look(enemy),
        _ when model.Get<BossBulllet>() is { } shot => Look(shot),
        _ when model.Get<PetSkinMode>() is { } pet => Look(pet),
        _ when model.Get<PetBehaviour>() is { } follower => Look(follower),
        _ => [],
    };

    private static IEnumerable<string> Look(Enemy enemy)
    {
        var (node, animator) = (enemy.Node, enemy.mode.Get<Animator>());
        // A missing circle fails the pattern just as a low one does, and a height of exactly 3 is
        // still too low.
        if (node.Layer != Layer.Enemy || node.Get<Circle>() is not { high: > LeastHeight })
            yield return $"an enemy needs the layer Enemy and a circle that is more than {LeastHeight} high";
        if (enemy.moveList.Count == 0)
            yield return "an enemy needs a step to walk";
        if (enemy.isFire && (enemy.firePos == null || !Carries<EnemyBulletBase>(enemy.bulletPrefab)))
            yield return "who shoots needs a muzzle and a bullet";
        // Each prefab is asked for only when its own switch is on.
        if (enemy.isOpenDiePoison && !Carries<EnemyBulletBase>(enemy.diePoisonPrefab) || enemy.isDieExplsion && !Carries<EnemyBulletBase>(enemy.dieExplsionPrefab))
            yield return "who leaves something behind must say what";
        // Comparing with true catches both a missing animator and a missing clip. The skills are
        // looked at only in the other branch, where the animator is known to exist.
        if (animator?.Has("Walk") != true)
            yield return "an enemy needs a clip \"Walk\"";
        else if (node.Get<BossBehavior>() != null)
            foreach (var finding in Skills(node, animator))
                yield return finding;
    }

    private static IEnumerable<string> Look(PetSkinMode pet) =>
        from clip in new[] { "Idle", "Walk", "Attack", "Greet", "Mourn" }
        where pet.skin.Get<Animator>()?.Has(clip) != true
        select $"a pet needs a clip \"{clip}\"";

    /// <summary>
    /// A type has one finding whether its skill is absent or there twice. Distinct keeps several
    /// rows of one type from repeating it.
    /// </summary>
    private static IEnumerable<string> Look(PetBehaviour follower) =>
        from type in ConfigAssetsMgr.BuiltIn._PetAtkSkillConfig.Rows.Select(row => row.type).Distinct()
        where follower.petSkillList.Count(skill => skill.type == type) != 1
        select $"pets know the attack {type}, so the one beside the hero needs it once";

    private static IEnumerable<string> Skills(Node node, Animator animator)
    {
        var skills = node.Components.OfType<BossSkillComponent>().ToArray();
        if (!skills.Any(s => s is not ShieldSkill && s.weight > 0))
            yield return "a boss needs a skill besides his shield";
        foreach (var skill in skills)
        {
            // An empty name means that the skill plays no clip there, so it is passed over.
            foreach (var clip in Clips(skill).Where(clip => clip != "" && !animator.Has(clip)))
                yield return $"{skill.GetType().Name}: there is no clip \"{clip}\"";
            if (skill is PointStrikeSkill point && !Carries<BossCircleBullet>(point.bulletPrefab_05) || skill is AreaStrikeSkill area && !Carries<BossCircleBullet>(area.bulletPrefab_06))
                yield return $"{skill.GetType().Name} needs a BossCircleBullet";
            if (skill is LockingShotSkill { shootNumber: < 2 })
                yield return "a fan needs two shots or more";
        }
    }

    /// <summary>The day's handicap would count twice for the pieces.</summary>
    private static IEnumerable<string> Look(BossBulllet shot) =>
        shot.isDivision && shot.divisionBulletPrefab?.Model.Get<EnemyBulletBase>() is not { isCanFiveHurt: false }
            ? ["what a shot falls into must have isCanFiveHurt off"]
            : [];

    private static bool Carries<T>(Template? template) where T : class => template?.Model.Get<T>() != null;

    /// <summary>
    /// Clip names are found by reflection: public string fields with "clip" in their name, in any
    /// case. A field named otherwise escapes the check in Skills.
    /// </summary>
    private static IEnumerable<string> Clips(BossSkillComponent skill) => skill.GetType()
        .GetFields(BindingFlags.Instance | BindingFlags.Public)
        .Where(f => f.FieldType == typeof(string) && f.Name.Contains("clip", StringComparison.OrdinalIgnoreCase))
        .Select(f => (string)f.GetValue(skill)!);
}
