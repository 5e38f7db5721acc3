/*
 * Checks heroes, skins and the three level tables against each other and against the limits of the
 * screens and of a run. Look applies Hero to each row, then compares rows with one another: a
 * family of perks may belong to one hero only, and the level tables must reach as far as heroes
 * and runs can go. The Weapons pairs tie a hero's perks to his exclusive weapon, and OwnPerks
 * turns his perks into families for the comparison between heroes.
 */
namespace Tovik.Bake.Check;

/// <summary>Heroes, skins and levels.</summary>
internal static class HeroRules
{
    /// <summary>
    /// Both are limits of the game outside these tables: the player levels that a run needs, and
    /// the grades that fit on the screens.
    /// </summary>
    private const int RunLevels = 100;
    private const int Stars = 5;

    /// <summary>Perks that give a weapon of their own.</summary>
    private static readonly (int Perk, int Weapon)[] Weapons =
        [(7021, 19), (7022, 19), (7041, 20), (7051, 25), (7061, 26), (7071, 27)];

    /// <summary>
    /// Hero looks into the skin and item tables too, so a finding at a hero may have to be mended
    /// in another table.
    /// </summary>
    public static void Look(Inspection c)
    {
        var t = c.Tables;
        // The first hero is asked for by his id, apart from the row rules, because a rule for each
        // row can't notice a row that is missing.
        c.Needs(t._heroConfig, [HeroConfig.FirstHero]);
        c.Each(t._heroConfig, Hero);
        foreach (var family in t._heroConfig.Rows.SelectMany(OwnPerks).GroupBy(own => own.Family).Where(family => family.Count() > 1))
            c.At(t._heroConfig, family.First().Hero).Need(false, $"the perks {family.Key}1 and on belong to another hero, too");
        c.Each(t._HeroSkinConfig, (skin, at) =>
        {
            // A skin's piece is checked only where the skin costs pieces; with a cost of 0 the
            // skinPieceId may be left unset.
            at.Item(skin.skinId);
            if (skin.costNum > 0)
                at.Takes(skin.skinPieceId);
            at.Text(skin.nameId);
            at.Text(skin.mesId);
            at.Perks(skin.entryList);
            at.Need(t._heroConfig.GetInfo(skin.heroId) != null, $"there is no hero {skin.heroId}");
            // A perk without a row in the entry table has no type and fails here as well. A skin
            // without perks passes.
            at.Need(
                skin.entryList.All(perk => t._entryConfig.GetInfo(perk)?.type == Enums.EntryType.AddPower),
                "of a skin's perks only those that add power in percent act");
        });

        c.Unbroken(t._heroLevelConfig);
        // The four lists are joined into one price, so they are checked together as what one level
        // costs.
        c.Each(t._heroLevelConfig, (row, at) => at.Price([.. row.blueList, .. row.purpleList, .. row.orangeList, .. row.redList]));
        // The highest cap of all heroes decides how long the level table must be; the appended 1
        // keeps Max from failing when there are no caps.
        var highest = t._heroConfig.Rows.SelectMany(hero => hero.levelLimit).Append(1).Max();
        c.At(t._heroLevelConfig, highest).Need(t._heroLevelConfig.KeyCount >= highest, "a hero can reach this level");

        c.Unbroken(t._levelConfig);
        // The experience of the last level must be at least 100 times that of the one before:
        // after 500 it must be 50,000 or more. That keeps the level out of reach. With fewer than
        // two rows there is nothing to compare.
        var last = t._levelConfig.Rows.TakeLast(2).Select(row => row.exp).ToList();
        c.At(t._levelConfig, t._levelConfig.KeyCount).Need(last.Count < 2 || last[1] >= 100 * last[0], "nobody may leave the last level");
        c.Unbroken(t._playerConfig);
        c.Each(t._playerConfig, (row, at) => at.Need(row.exp > 0, "costs no experience"));
        c.At(t._playerConfig, RunLevels).Need(t._playerConfig.KeyCount >= RunLevels, $"a run needs {RunLevels} levels");

        void Hero(HeroInfo hero, Place at)
        {
            at.Item(hero.heroId);
            at.Takes(hero.pieceId);
            at.Text(hero.nameId);
            at.Text(hero.mesId);
            at.Text(hero.skillNameId);
            at.Text(hero.unlockeId);
            at.Perks([.. hero.skillList, .. hero.skillList_Lv]);
            at.Picture("heroskills", hero.skillIconName);
            at.Need(hero.qua >= Enums.HeroQuality.Blue, "white and green heroes would rise for nothing");
            // The three lists are read side by side by grade, so one entry too few in any of them
            // would shift or end the others.
            at.Need(
                hero.costNum.Count == hero.heroGrade.Count && hero.skillList.Count == hero.heroGrade.Count,
                "needs a price and a perk for each grade");
            at.Need(hero.heroGrade.SequenceEqual(Enumerable.Range(1, hero.TopGrade)), "his grades must be 1, 2, 3 and so on");
            at.Need(hero.TopGrade <= Stars, $"his screens have room for {Stars} grades");
            at.Need(hero.levelLimit.Count == hero.TopGrade, "needs a level cap for each grade");
            // Each cap is compared with the next, and equal ones fail: 20, 40, 60 passes and 20,
            // 20, 40 doesn't.
            at.Need(hero.levelLimit.Zip(hero.levelLimit.Skip(1)).All(caps => caps.First < caps.Second), "his level caps must rise");
            at.Need(hero.skillList_Lv.Count <= hero.levelLimit.Count, "has more perks than levels that unlock them");
            // Where none of his perks is listed, the default pair gives weapon 0, so such a hero
            // must have exclusiveWeaponId 0. One with perk 7041 must have 20. If several match,
            // the first pair in Weapons decides.
            var weapon = Weapons.FirstOrDefault(own => hero.skillList.Contains(own.Perk)).Weapon;
            at.Need(hero.exclusiveWeaponId == weapon, "his own weapon is the one that his perks give");
            // The count is tested before skins[0] is read, so a hero without skins gives a finding
            // and not an exception. Only the first skin's tab is checked.
            var skins = t._HeroSkinConfig.GetHeroSkinIdList(hero.heroId);
            at.Need(skins.Count > 0 && skins[0].skinTab == 1, "needs a skin, the first one marked as shown");
            at.Need(t._itemConfig.GetInfo(hero.heroId)?.templateName != "", "his item names no template for the run");
        }
    }

    /// <summary>The families of perks 701x to 707x, each of which belongs to one hero.</summary>
    private static IEnumerable<(int Family, int Hero)> OwnPerks(HeroInfo hero) =>
        hero.skillList.Select(perk => perk / 10).Where(family => family is >= 701 and <= 707).Distinct().Select(family => (family, hero.heroId));
}
