/*
 * Checks the weapon, attribute and collection tables of a run against each other, the texts and
 * the game's launcher files. Look goes through the values of both enums rather than the rows, so a
 * type without rows is found too. Levels comes first for each type, then Weapon or Attribute
 * judges each row by itself, and Promise compares a weapon's row with the level before it.
 * Collected follows a collection row into the other two tables and the stories. All findings
 * gather in the Inspection.
 */
namespace Tovik.Bake.Check;

/// <summary>Weapons and attributes of a run, and their collection.</summary>
internal static class SkillRules
{
    /// <summary>
    /// Weapon holds this list against IsOfHero in both directions: a type listed here whose row is
    /// not of a hero is a finding, and so is a hero's row whose type is not listed.
    /// </summary>
    public static readonly HashSet<Enums.WeaponType> OfHeroes = Weapons(19, 20, 25, 26, 27);

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        foreach (var type in Enum.GetValues<Enums.WeaponType>())
        {
            var levels = type == Enums.WeaponType.MagicalSpell ? 10 : 6;
            Levels(c, t._weaponSkillConfig, type, levels);
            // Levels has reported a type without rows by now, since an empty list is never 1 to 6.
            // The checks below need a first row.
            if (!t._weaponSkillConfig.Types.TryGetValue(type, out var rows))
                continue;
            c.At(t._weaponSkillConfig, type, rows[0]).Need(
                c.Names.Values("launchers", "type").Contains($"{type}"),
                $"no file in objects/launchers has type=\"{type}\"");
            foreach (var row in rows)
                Weapon(row, c.At(t._weaponSkillConfig, $"{type} {row.level}", row), rows[0].redMust);
            // Each row is paired with the one before it: six rows give five pairs, 1-2 to 5-6. The
            // first has nothing to be compared with, and a last form is passed over.
            foreach (var (before, row) in rows.Zip(rows.Skip(1)))
                if (!row.IsLastForm)
                    Promise(before, row, c.At(t._weaponSkillConfig, $"{type} {row.level}", row));
        }
        foreach (var type in Enum.GetValues<Enums.AttributeType>())
        {
            Levels(c, t._attributeSkillConfig, type, 5);
            if (!t._attributeSkillConfig.Types.TryGetValue(type, out var rows))
                continue;
            foreach (var row in rows)
                Attribute(row, c.At(t._attributeSkillConfig, $"{type} {row.level}", row));
        }
        c.Unbroken(t._skillCollectConfig);
        c.Each(t._skillCollectConfig, Collected);

        void Promise(WeaponSkillInfo before, WeaponSkillInfo row, Place at)
        {
            var more = row.num - before.num;
            var text = t._languageConfig.GetText(row.desId, Enums.LanguageType.English);
            at.Need(text?.Contains("{0}") != true || row.attactPower > before.attactPower, $"hits no harder, but the card says \"{text}\"");
            // The space behind the number keeps "+1" from being found in "+10". When num goes from
            // 2 to 3, the card must say "+1 "; when it does not rise, the only plus allowed is the
            // one in "+{0}".
            at.Need(
                text == null || (more > 0 ? text.Contains($"+{more} ") : !text.Replace("+{0}", "").Contains('+')),
                $"brings {more} more, but the card says \"{text}\"");
        }

        void Collected(SkillCollectInfo row, Place at)
        {
            var type = (Enums.WeaponType)row.skillId;
            var weapon = t._weaponSkillConfig.GetInfo(type, 1);
            // A number without a weapon gives null, which fails this pattern. The partner check
            // below lets null pass, so the same mistake is not reported twice.
            at.Need(weapon is { exclusivesTab: 0 } && type != Enums.WeaponType.GunOrigin, $"weapon {row.skillId} is not collected");
            at.Need(
                t._attributeSkillConfig.GetInfo((Enums.AttributeType)row.attributeId, 1) != null,
                $"there is no attribute {row.attributeId}");
            at.Need(weapon == null || weapon.redMust == row.attributeId, $"weapon {row.skillId} goes with attribute {weapon?.redMust}");
            at.Text(row.skillDesId);
            at.Text(row.attributeDesId);
            at.Text(row.redSkillDesId);
            at.Need(
                row.lockStoryId == 0 || StoryRules.EndsDialogue(t._storyConfig, row.lockStoryId),
                $"story {row.lockStoryId} is not the last line of a dialogue");
        }
    }

    private static void Levels<TRow, TType>(Inspection c, LevelledConfig<TRow, TType> table, TType type, int levels)
        where TRow : class, ILevelledRow<TRow, TType>
        where TType : struct, Enum
    {
        // Comparing the sequences finds gaps, doubles and wrong order alike: 1, 2, 2, 3 fails just
        // as 1, 3 does.
        var found = table.Types.TryGetValue(type, out var rows) ? rows.Select(row => row.Level) : [];
        c.At(table, type).Need(found.SequenceEqual(Enumerable.Range(1, levels)), $"needs the levels 1 to {levels}");
    }

    private static void Weapon(WeaponSkillInfo row, Place at, int redMust)
    {
        at.Text(row.nameId);
        at.Text(row.desId);
        at.Picture("skills", row.spriteName);
        // The partner comes from the first row, so a level that differs from it is the one
        // reported.
        at.Need(row.redMust == redMust && redMust is >= 101 and <= 110, "needs one partner from 101 to 110 on all levels");
        at.Need(row is { cd: > 0, speed: > 0, duration: > 0, size: > 0 }, "cool-down, speed, duration and size are above 0");
        at.Need(row.limitCd > 0 && row.limitCd <= row.cd, "the shortest cool-down is above 0 and not above the cool-down");
        at.Need(OfHeroes.Contains(row.type) == row.IsOfHero, "only weapons of heroes are exclusive");
        at.Need(row.attactPower > 0, "has no power");
        // An interval of 0 is a finding for these five types only.
        at.Need(row.attackInterval > 0 || row.type is not (Enums.WeaponType.SurroundGuard or Enums.WeaponType.BurnBottle
            or Enums.WeaponType.BlackHole or Enums.WeaponType.Tornado or Enums.WeaponType.Tentacle), "would hit in every frame");
        at.Need(row.type != Enums.WeaponType.Sickle || row.num <= 8, "throws more than 8");
        at.Need(row is not { type: Enums.WeaponType.MagicalSpell, level: 10, num: > 11 }, "calls more than 11 swords");
        // BoomBoom is held to this at level 6 only, LightningMace at each level.
        at.Need(
            row.penetrate >= 1 || row is not ({ type: Enums.WeaponType.BoomBoom, level: 6 } or { type: Enums.WeaponType.LightningMace }),
            "pierces at least 1");
    }

    private static void Attribute(AttributeSkillInfo row, Place at)
    {
        at.Text(row.nameId);
        at.TextWithNumber(row.desId);
        at.Picture("skills", row.spriteName);
        at.Need(row.addNum > 0, "adds nothing");
    }

    private static HashSet<Enums.WeaponType> Weapons(params int[] ids) => [.. ids.Select(id => (Enums.WeaponType)id)];
}
