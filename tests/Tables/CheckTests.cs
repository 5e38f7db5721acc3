using Tovik.Bake.Check;

namespace Tovik.Tests.Tables;

public sealed class CheckTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the files of another.
    /// </summary>
    private readonly string content = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(content, true);

    /// <summary>
    /// Creates the folders on the way and replaces a file that is already there. The file names use
    /// slashes and lie below the content folder.
    /// </summary>
    private void Write(string file, params string[] lines)
    {
        var path = Path.Combine(content, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllLines(path, lines);
    }

    /// <summary>What the checker finds, with the files named without their folders.</summary>
    private List<string> Findings() =>
        [.. TableChecks.Find(content).Select(finding => finding.Replace(Path.Combine(content, "tables"), "").Replace(content, "").TrimStart(Path.DirectorySeparatorChar))];

    /// <summary>The game's own, to spoil one of them.</summary>
    private string CopyTables()
    {
        var tables = Directory.CreateDirectory(Path.Combine(content, "tables")).FullName;
        // Only the tables are copied, not texts, pictures or templates, so findings about those
        // remain and callers must filter by message.
        foreach (var table in Directory.GetFiles(Path.Combine(Project.Content, "tables"), "*.csv"))
            File.Copy(table, Path.Combine(tables, Path.GetFileName(table)));
        return tables;
    }

    /// <summary>
    /// The ground for the other tests: since the real content yields no finding, one that appears
    /// after a single change comes from that change.
    /// </summary>
    [Fact]
    public void The_game_has_no_mistakes() => Assert.Empty(TableChecks.Find(Project.Content));

    [Fact]
    public void A_screen_without_rows_in_its_tables_is_named()
    {
        // With empty tables every screen would lack rows, yet only the screens handed in may be
        // reported.
        var lacks = ScreenRules.Look(new ConfigTables(), new HashSet<Enum> { UIMenuBar.MenuType.Pet });
        Assert.Contains((UIMenuBar.MenuType.Pet, "PetConfig has no rows"), lacks);
        Assert.All(lacks, found => Assert.Equal(UIMenuBar.MenuType.Pet, found.Screen));
    }

    [Fact]
    public void A_screen_without_a_way_in_and_a_list_that_nobody_fetches_are_named()
    {
        // ShowTip counts as a way into a screen. HideTip does not, and neither does naming a
        // dialog in Load.Of. Of the two operations only SevenDayData is also fetched, through
        // ServerSystem.
        var source = new Source(("Menu.cs", """
            UIMgr.Instance.ShowTip(UITipId.Pow); UIMgr.Instance.HideTip(UITipId.Mask); Load.Of(UIDlgId.Mail, ServerSystem.SevenDayData);
            [Operation(Op.SevenDayData)] [Operation(Op.GetVipData)]
            """));
        HashSet<Enum> screens = [UITipId.Pow, UITipId.Mask, UIDlgId.Mail];
        Assert.Equal(
            [(UITipId.Mask, "nothing leads to this screen"), (UIDlgId.Mail, "nothing leads to this screen")],
            ScreenRules.Unreached(screens, source));
        var buttons = new Dictionary<Enum, Finding> { [PanelButtonType.Vip] = new("Ring.xml", "", 7), [PanelButtonType.Mail] = new("Ring.xml", "", 8) };
        Assert.Equal("Ring.xml(8): no UIMarker shows the marker Mail", $"{Assert.Single(MenuRules.Unseen(screens, buttons))}");
        buttons.Remove(PanelButtonType.Mail);
        Assert.Equal("Ring.xml(7): no page has the feature button Mail", $"{Assert.Single(MenuRules.Unseen(screens, buttons))}");
        // The reverse question: screens that the source shows but the given set lacks. Mask is
        // only hidden there, so it does not count.
        Assert.Equal([UITipId.Pow], ScreenRules.Missing(new HashSet<Enum> { UIDlgId.Mail }, source));
        Assert.EndsWith("): no line fetches the list GetVipData", $"{Assert.Single(MenuRules.Operations(source))}");
    }

    [Fact]
    public void A_button_that_does_nothing_a_text_without_words_and_a_clip_without_its_part_are_named()
    {
        using var game = GameWorld.Empty();
        Write("Bargain.xml", "<Node>", "<GreyButton />", "<GoldButton name=\"buy\" />", "<GoldButton click=\"Btn_OnCloseClick\" />", "<Text id=\"price\" />", "<Text name=\"title\" />", "</Node>");
        Assert.Equal([(3, "the GoldButton buy has no click"), (6, "the Text title has no text")], MenuRules.Dead(Path.Combine(content, "Bargain.xml")).Select(found => (found.Line, found.What)));

        // The clip Discharge needs a part called harm, which a bare node does not have.
        var beam = new Animator { start = "Discharge" };
        new Node("Beam").Add(beam);
        Assert.Equal(["harm"], beam.Missing());
    }

    [Fact]
    public void Shards_that_nobody_can_use_or_win_and_a_finer_skill_that_does_no_more_are_named()
    {
        var tables = CopyTables();
        // One changed number breaks two rules: row 811 now gives shards 30601 that nothing takes,
        // and 30602, which 40602 asks for, has no source left.
        Replace("ProbabilityConfig.csv", "30602,12,25", "30601,12,25");
        // The formula now gives 2, 2, 3, 3, 4 for rows 81 to 85 instead of 2 to 6. Rows 82 and 84
        // therefore equal the row before them, which makes the two findings counted below.
        Replace("PetSkillConfig.csv", "81..85,17,{n-80},{n-79}", "81..85,17,{n-80},{floor(1.5+0.5*(n-80))}");
        var findings = Findings();
        Assert.Single(findings, finding => finding.Contains("811: gives item 30601, which nothing takes"));
        Assert.Single(findings, finding => finding.Contains("40602: asks for item 30602, which nothing gives"));
        Assert.Equal(2, findings.Count(finding => finding.Contains("does no more than a lesser one of its kind")));

        void Replace(string table, string right, string wrong)
        {
            var path = Path.Combine(tables, table);
            var text = File.ReadAllText(path);
            // Fails at once when the real table no longer holds the text to be spoiled; otherwise
            // the replacement would silently do nothing and a later check would fail for an
            // unclear reason.
            Assert.Contains(right, text);
            File.WriteAllText(path, text.Replace(right, wrong));
        }
    }

    [Fact]
    public void A_pet_without_one_of_its_steps_and_an_egg_with_other_chances_are_named()
    {
        var tables = CopyTables();
        // Neither message may appear before the change, or the checks below would prove nothing.
        Assert.DoesNotContain(Findings(), finding => finding.Contains("a gap between their ids") || finding.Contains("its contents have the chances"));
        var pets = Path.Combine(tables, "PetConfig.csv");
        // Shortening the range from 14 to 13 drops the last id of every block written this way.
        File.WriteAllText(pets, File.ReadAllText(pets).Replace("1..14,{20301+n}", "1..13,{20301+n}"));
        var findings = Findings();
        Assert.Equal(13, findings.Count(finding => finding.Contains("a gap between their ids")));
        // Builds on the file that is already shortened. Lowering one quality from 3 to 2 moves its
        // share of the chances to the second place, so the third shows 0 and 95 + 5 make the
        // whole.
        File.WriteAllText(pets, File.ReadAllText(pets).Replace("=quality,2,3", "=quality,2,2"));
        Assert.Contains(Findings(), finding => finding.Contains("its contents have the chances 0/95/0/5/0/0"));
    }

    [Fact]
    public void An_enemy_without_a_row_and_one_without_a_wave_are_named()
    {
        // The copy must come first, as the rows are appended to the real table. Both new rows are
        // Zombies, and neither is put into a wave.
        File.AppendAllLines(Path.Combine(CopyTables(), "EnemyConfig.csv"), ["98,Zombie,100,11,100,8,302", "99,Zombie,100,11,100,8,302"]);
        // Toad is an enemy template without a row, and its skill calls enemy 98. That call is
        // enough to bring 98 into play, so only 99 is left without a wave.
        Write("objects/enemies/Toad.xml", "<Node><Enemy /><CallEnemySkill callEnemyId=\"98\" /></Node>");
        var findings = Findings();
        Assert.Contains("EnemyConfig.csv: Toad: this enemy has no row", findings);
        Assert.Contains("99: Zombie", Assert.Single(findings, finding => finding.Contains("comes in no wave")));
    }

    /// <summary>One product of each kind of gift, card, fund, bank and pass.</summary>
    [Theory]
    [InlineData(203, "MonthConfig")]
    [InlineData(212, "FoundationConfig")]
    [InlineData(222, "InvestConfig")]
    [InlineData(303, "VIPLevelConfig")]
    [InlineData(402, "PiggyBankConfig")]
    [InlineData(1003, "GiftConfig")]
    [InlineData(1304, "StageGiftConfig")]
    [InlineData(1402, "DaysGiftConfig")]
    [InlineData(1498, "DaysGiftConfig")]
    [InlineData(2205, "TimeGiftConfig")]
    [InlineData(7012, "PassPayConfig")]
    public void A_product_that_is_missing_is_named_where_it_is_sold(int product, string seller)
    {
        var products = Path.Combine(CopyTables(), "PayConfig.csv");
        Assert.DoesNotContain(Findings(), finding => finding.Contains($"no product {product}"));
        // The comma after the number keeps longer ids that begin alike, such as 2030 for 203. The
        // product needs a line of its own, as one inside a range would not be dropped.
        File.WriteAllLines(products, File.ReadAllLines(products).Where(line => !line.StartsWith($"{product},")));
        // The finding must come from the table that sells the product, not from the product table.
        Assert.Contains(Findings(), finding => finding.StartsWith($"{seller}.csv") && finding.Contains($"no product {product}"));
    }

    [Fact]
    public void Two_festivals_at_a_time_and_an_activity_that_stands_twice_are_refused()
    {
        // Row 1 begins on day 10 and still runs when row 3 begins on day 17, while row 2 begins on
        // day 24 and clashes with nothing. Row 4 repeats activity 1001 of row 1 on a later day,
        // which is refused although the days do not meet.
        Write("tables/ActivationConfig.csv", "row", "1,10,7,3,1001,192,28", "2,24,7,3,1002,192,28", "3,17,7,8,1,24,0", "4,50,7,3,1001,24,0");
        var findings = Findings();
        Assert.Contains(findings, finding => finding.EndsWith("3: runs on day 17 together with row 1"));
        Assert.Contains(findings, finding => finding.EndsWith("4: activity 1001 stands here twice"));
    }

    [Fact]
    public void An_award_that_a_defeat_would_halve_to_nothing_is_refused()
    {
        var stages = File.ReadAllLines(Path.Combine(Project.Content, "tables", "StageConfig.csv"));
        // The award of 25 pieces of item 7 becomes 1, and half of 1 is nothing in whole numbers.
        Write("tables/StageConfig.csv", [.. stages.Select(line => line.Replace("/7,25\"", "/7,1\""))]);
        Assert.Contains(": 1: a defeat pays half", Findings().Single(finding => finding.Contains("a defeat pays half")));
    }

    [Fact]
    public void A_week_that_nobody_can_finish_is_refused()
    {
        // Rows 1 and 2 share day 1 and mission 20, and the clash is named at the first of them.
        // The three goals give 10 points each.
        Write("tables/SevenTaskConfig.csv", "row", "1,1,1,20,5,0,1,a,1,10,8,10,0", "2,2,1,20,9,0,1,a,1,10,8,10,0", "3,3,2,2,3,0,1,a,1,10,8,10,0");
        // The first reward needs exactly the 30 points there are and passes; the second needs 31.
        Write("tables/SevenRewardConfig.csv", "row", "1,30,\"1,1\",0,0,1", "2,31,\"1,1\",0,0,2");
        // 60 and 30 make 90. The finding carries no line because it belongs to the table as a
        // whole.
        Write("tables/TurntableConfig.csv", "row", "1,2,60", "2,3,30");

        var findings = Findings();

        Assert.Contains("SevenTaskConfig.csv(2): 1: day 1 has two goals of mission 20", findings);
        Assert.Contains("SevenTaskConfig.csv(4): 3: adds up what is a record, or the other way round", findings);
        Assert.Contains("SevenRewardConfig.csv(3): 2: needs 31 points, but all goals give only 30", findings);
        Assert.Contains("TurntableConfig.csv: all: the chances are not 100 in sum", findings);
    }

    [Fact]
    public void The_menu_needs_three_daily_boxes_the_first_avatar_and_the_places_in_its_texts()
    {
        Write("texts.csv", "id,a,b,c,d,e,f", "1040021,锁,Locked,鎖,잠김,Khoá,ロック");
        // This table is unchanged, so its complaint about boxes comes from what the small folder
        // lacks.
        Write("tables/DailyStageConfig.csv", File.ReadAllLines(Path.Combine(Project.Content, "tables", "DailyStageConfig.csv")));
        Write("tables/ItemConfig.csv", "id", "2,1,Name,1,0,coin,coin,coin,Coin,1,1,1");
        var findings = Findings();
        Assert.Contains(findings, finding => finding.StartsWith("DailyStageConfig.csv") && finding.EndsWith("1: needs 3 boxes, as the daily page has"));
        // The text exists in all six languages, so the finding must be about something other than
        // a missing text: the places for numbers that its words do not have.
        Assert.Contains(findings, finding => finding.Contains("1040021") && !finding.Contains("missing") && !finding.Contains("no text"));
        Assert.Contains("ItemConfig.csv: 601: is missing", findings);
    }

    [Fact]
    public void A_mistake_is_named_with_its_file_line_and_row()
    {
        Write("texts.csv", "id,a,b,c,d,e,f", "1,名字,Name,名字,이름,Tên,名前", "2,有{0},Has {0},有{0},있음,Có {0},", "3,a,a,a,a,a,a", "3,a,a,a,a,a,a");
        Write("art/items.xml", "<Pictures><Picture name=\"coin\" /></Pictures>");
        Write("objects/pickups/Coin.xml", "<Node />");
        Write("objects/enemies/Ogre.xml", "<Node><Enemy /></Node>");
        // A second template called Coin, in another folder than the first, makes the name
        // ambiguous.
        Write("objects/services/Coin.xml", "<Node />");
        // Item 2 is correct and must stay without a finding. Item 50 points to a text, a picture
        // and a template that do not exist, and 52 has a name that differs from its text.
        Write("tables/ItemConfig.csv", "id", "2,1,Name,1,0,coin,coin,coin,Coin,1,1,1", "50,9,?,1,1,gone,,coin,Gone,1,1,1", "52,1,Nome,1,0,coin,coin,coin,,1,1,1");
        Write("tables/LevelConfig.csv", "id", "1,5,\"2,1/8,1\"", "3,5,\"51,1\"");
        Write("tables/EnemyConfig.csv", "id", "1,Ogre,300,5,5,5,");

        var findings = Findings();

        string[] expected =
        [
            "texts.csv(3): 2: has no Japanese text",
            "texts.csv(3): 2: the Korean text takes other numbers than the English one: \"있음\"",
            "texts.csv(5): id \"3\": stands there twice",
            "ItemConfig.csv(3): 50: there is no text 9",
            "ItemConfig.csv(4): 52: says \"Nome\" where text 1 says \"Name\"",
            "ItemConfig.csv(3): 50: there is no picture items/gone",
            "ItemConfig.csv(3): 50: there is no template pickups/Gone",
            "ItemConfig.csv: 1: is missing",
            "LevelConfig.csv(2): 1: item 8 does nothing when it is given",
            "LevelConfig.csv(3): 3: there is no item 51",
            "LevelConfig.csv(3): 3: the numbers run from 1 without a gap: 2 is missing",
            "EnemyConfig.csv(2): 1: a boss needs a BossBehavior",
            "EnemyConfig.csv: Coin: two templates have this name",
            "StageConfig.csv: all: has no rows",
        ];
        // Subtracting the findings leaves just the expected messages that did not come, so a
        // failure names them, and further findings do no harm.
        Assert.Empty(expected.Except(findings));
        Assert.DoesNotContain(findings, finding => finding.StartsWith("ItemConfig.csv(2): 2:"));
    }

    [Fact]
    public void A_story_needs_its_speakers_short_lines_and_a_word_from_each_chapters_boss()
    {
        // The lengths sit just past the limits: 29 Chinese letters against 28 and 71 Vietnamese
        // against 70. The 35 Korean letters must still be accepted.
        Write("texts.csv", "id,a,b,c,d,e,f", $"1,{new string('啊', 29)},Hi,啊,{new string('아', 35)},{new string('a', 71)},あ");
        Write("tables/StageConfig.csv", File.ReadLines(Path.Combine(Project.Content, "tables", "StageConfig.csv")).Where(line => line[0] != '#').Take(4).ToArray());
        // A number is stage x 100 + moment x 10 + line, so 111 and 332 agree with their columns.
        // Row 333 stands at stage 2, moment 2, and would have to start with 22.
        Write("tables/StoryConfig.csv", "id", "111,1,1,11,Hi,1,,1,0,0", "332,3,3,33,Hi,1,Speaker_Nobody,2,0,0", "333,2,2,22,Hi,1,,1,0,0");

        var findings = Findings();

        string[] expected =
        [
            "StoryConfig.csv(2): 111: an opening would lie over the picture that teaches to steer",
            "StoryConfig.csv(2): 111: the Chinese line has more than 28 letters",
            "StoryConfig.csv(2): 111: the Vietnamese line has more than 70 letters",
            "StoryConfig.csv(3): 332: there is no template speakers/Speaker_Nobody",
            "StoryConfig.csv(4): 333: its number is stage x 100 + moment x 10 + line",
            "StageConfig.csv(4): 3: the chapter's boss goes without a word",
        ];
        Assert.Empty(expected.Except(findings));
        Assert.DoesNotContain(findings, finding => finding.Contains("Korean line") || finding.Contains("boss comes"));
    }

    [Fact]
    public void Tasks_that_nobody_could_finish_and_avatars_that_nobody_could_win_are_refused()
    {
        Write("texts.csv", "id,a,b,c,d,e,f", "1,{0},Win {0},{0},{0},{0},{0}", "2,a,Win,a,a,a,a");
        Write("tables/ItemConfig.csv", "id", "1,2,Win,0,0,,,,,1,1,2", "8,2,Win,0,0,,,,,1,1,2", "409,2,Win,0,0,,,,,1,1,2");
        // The doubled braces leave a plain {0} in the row. Pass and open decide whether the 20
        // points of a task count for the daily rewards.
        string Task(int id, int text, int pass, int open) => $"{id},{id},{text},Win {{0}},3,\"8,20\",{pass},{open}";
        // Only task 1 counts towards the 20 points: task 2 has pass set and task 4 is not open.
        // The reward at 20 is therefore within reach and the one at 40 is not.
        Write("tables/DailyTaskConfig.csv", "id", Task(1, 1, 0, 1), Task(2, 2, 1, 1), Task(4, 1, 0, 0));
        Write("tables/DailyRewardConfig.csv", "id", "1,20,\"1,5\"", "3,40,\"1,5\"");
        // Both steps ask for 5, but each step must ask for more than the one before.
        Write("tables/AchievementConfig.csv", "id", "101,1,1,1,Win {0},5,\"1,5\"", "102,1,2,1,Win {0},5,\"1,5\"");
        Write("tables/ActivityTaskConfig.csv", "id", "1,5,1,Win {0},3,1,5");
        Write("tables/SignInConfig.csv", "id", "2,\"1,5\"");
        // Item 409 exists, but there is no hero of that number, so an item row alone is not enough
        // for a hero's avatar.
        Write("tables/PalyerIconConfig.csv", "id", "602,1,1,409,1", "603,1,1,77,1", "604,1,3,31,1");

        var findings = Findings();

        string[] expected =
        [
            "DailyTaskConfig.csv(4): 4: the numbers run from 1 without a gap: 3 is missing",
            "DailyTaskConfig.csv(3): 2: text 2 needs one {0}: \"Win\"",
            "DailyRewardConfig.csv(3): 3: the numbers run from 1 without a gap: 2 is missing",
            "DailyRewardConfig.csv(3): 3: needs 40 points, but the open tasks give only 20",
            "AchievementConfig.csv(3): 102: its target 5 is not above the 5 of the step before",
            "ActivityTaskConfig.csv(2): 1: nothing is ever counted under 5",
            "SignInConfig.csv(2): 2: the numbers run from 1 without a gap: 1 is missing",
            "PalyerIconConfig.csv(2): 602: there is no hero 409",
            "PalyerIconConfig.csv(3): 603: there is no item 77",
            "PalyerIconConfig.csv(4): 604: there is no stage 31",
        ];
        Assert.Empty(expected.Except(findings));
        Assert.DoesNotContain(findings, finding => finding.StartsWith("DailyTaskConfig.csv(2): 1:") || finding.StartsWith("DailyRewardConfig.csv(2): 1:"));
    }

    [Fact]
    public void The_first_special_talent_stands_at_level_3()
    {
        // Talent 2001 is the only row, so it is the first of its path and is measured against
        // level 3.
        Write("tables/TalentConfig.csv", "id", "2001,101,1,0,4,1,2,1,HeadStart,,,1,1,5,2");
        Assert.Contains("TalentConfig.csv(2): 2001: the path of the special talents begins at level 3", Findings());
    }

    [Fact]
    public void Relics_and_altar_only_ever_gain_perks_and_slots_one_by_one()
    {
        string Relic(int level, string perks) => $"{level},81101,1,5,82101,{level},50,\"1,2\",50,30,\"{perks}\",1,1,,,1";
        // The last level sets the list: level n must have its first n perks. Level 2 should have
        // 17101 and 17201 but has only 17101. The finding stands at the relic's first row.
        Write("tables/RelicsConfig.csv", "row", Relic(1, "17101"), Relic(2, "17101"), Relic(3, "17101,17201,17773"));
        string Altar(int level, string perks, string slots) => $"{level},1,1,60,30,\"18,6\",\"{perks}\",\"{slots}\"";
        // Level 2 swaps perk 17002 for 17004 instead of adding to it. Level 3 adds one perk
        // rightly, but its second slot number jumps from 1 to 3.
        Write("tables/AltarConfig.csv", "level", Altar(1, "17002", "0,1"), Altar(2, "17004", "1,1"), Altar(3, "17004,17008", "1,3"));

        string[] expected =
        [
            "RelicsConfig.csv(2): 81101: level 2 has other perks than the first 2 of its last level",
            "AltarConfig.csv(2): 1: the first level opens slot 101",
            "AltarConfig.csv(3): 2: has other perks than the level before and at most one more",
            "AltarConfig.csv(4): 3: a level keeps its slots and opens at most one of a kind",
        ];
        Assert.Empty(expected.Except(Findings()));
    }

    /// <summary>
    /// Each case breaks one rule and keeps the others: a skipped grade, a cap that stays at 20, and
    /// three caps for two grades.
    /// </summary>
    [Theory]
    [InlineData("1/3", "20/40", "his grades must be 1, 2, 3 and so on")]
    [InlineData("1/2", "20/20", "his level caps must rise")]
    [InlineData("1/2", "20/40/60", "needs a level cap for each grade")]
    public void A_hero_climbs_grade_by_grade(string grades, string caps, string finding)
    {
        Write("tables/HeroConfig.csv", "row", $"1,401,{grades},{caps},301,10/20,1/2,3/4,1,1,3,x,1,1,100,500,1,0,1");

        Assert.Single(Findings(), found => found.StartsWith("HeroConfig.csv(2)") && found.EndsWith(finding));
    }

    [Fact]
    public void An_active_relic_needs_a_skill_and_the_parameters_that_it_reads()
    {
        // Relic 81101 gets no skill here, while the other two do, so only their parameters can be
        // at fault.
        Write("objects/relics/Skills.xml", "<Node><ARS_CrossBow relicsId=\"81102\" /><ARS_Invincible relicsId=\"81106\" /></Node>");
        string Relic(int row, int id, string parameters) => $"{row},{id},1,5,82101,1,50,\"{parameters}\",50,30,17101,1,1,,,1";
        // The crossbow's 0 stands for its shots a second, and ARS_Invincible gets two parameters
        // where it reads one. The messages name the row number, not the relic id.
        Write("tables/RelicsConfig.csv", "row", Relic(1, 81101, "1,2"), Relic(2, 81102, "80,4,0"), Relic(3, 81106, "3,3"));

        string[] expected =
        [
            "RelicsConfig.csv(2): 1: no skill in objects/relics serves relic 81101",
            "RelicsConfig.csv(3): 2: a crossbow needs more than 0 shots a second",
            "RelicsConfig.csv(4): 3: ARS_Invincible reads 1 parameters",
        ];
        Assert.Empty(expected.Except(Findings()));
    }

    [Fact]
    public void Equipment_must_be_as_merging_and_its_dialogs_expect_it()
    {
        // Two named lists of 11 values, one for each rank. Rank 5, for example, has quality 4 and
        // step 1.
        string[] ladder = ["=quality,1,2,3,4,4,4,5,5,5,5,6", "=step,0,0,0,0,1,2,0,1,2,3,0"];
        string Piece(string ranks, string id, string step, string perks) => $"{ranks},{id},{step},1,1,\"{perks}\",20,1,,1,,,1,4,0";
        Write("tables/EquipmentConfig.csv",
        [
            "row", .. ladder,
            Piece("1..11", "{1010100+n}", "{quality},{step}", "1,2,3,4,5"),
            Piece("1..11", "{1010200+n}", "{quality},0", "1,2,3,4,5"),
            Piece("1..11", "{1010300+n}", "{quality},{step}", "1,2"),
        ]);
        // The range ends one short of level 20.
        Write("tables/EquipmentGradeConfig.csv", "level", "1..19,1,1");
        Write("objects/equipment/PerkLines.xml", "<Node><PerkLine /></Node>");

        var findings = Findings();

        Assert.StartsWith("EquipmentConfig.csv(5): 1010201", Assert.Single(findings, line => line.Contains("its steps are white")));
        Assert.StartsWith("EquipmentConfig.csv(6): 1010301", Assert.Single(findings, line => line.Contains("keeps the perks")));
        Assert.Contains(findings, line => line.EndsWith("20: the row of the highest level is missing"));
        Assert.Contains(findings, line => line.EndsWith("five perk lines, green to red"));
    }

    [Fact]
    public void A_rune_keeps_its_perks_and_its_merge_fits_on_the_bench()
    {
        string Rune(int step, string perks, int materials) => $"{step},{710100 + step},1,1,{step},{step},0,5,\"{perks}\",{materials},,1,,1";
        // Rune 710101 needs 2 materials and fits on the bench, 710102 needs 3 and does not, and
        // 710103 needs none although a merge takes at least one. The broken perks are reported
        // once for the family.
        Write("tables/RuneConfig.csv", "row", Rune(1, "0", 2), Rune(2, "1", 3), Rune(3, "2,1", 0));
        File.Copy(Path.Combine(Project.Content, "theme.xml"), Path.Combine(content, "theme.xml"));

        var findings = Findings();

        Assert.Contains("family 1", Assert.Single(findings, line => line.Contains("keeps the perks")));
        Assert.Contains("710102", Assert.Single(findings, line => line.Contains("too few places")));
        Assert.Contains("710103", Assert.Single(findings, line => line.Contains("at least one other rune")));
    }

    [Fact]
    public void A_chest_shows_super_equipment_in_a_place_of_its_own()
    {
        Write("tables/ItemConfig.csv", "id", "1010104,1,Bow,0,0,,,,,1,4,1", "1010204,1,Scythe,0,0,,,,,1,4,1");
        Write("tables/EquipmentConfig.csv", "row", "1,1010104,4,0,1,1,0,1,1,,1,,,1,4,0", "2,1010204,4,0,1,1,0,1,1,,1,,,1,4,1");
        // Both items have quality 4, with weights 3 and 1, so the chances are 3/4 and 1/4. The
        // last column marks 1010204 as super equipment, whose 25% belongs in the fifth place.
        Write("tables/ProbabilityConfig.csv", "id", "7,,\"1010104,3,1/1010204,1,1\"");
        string Chest(int id, string chances) => $"{id},,1,,,,7,,,,3,1,1,1,,0,0,,1,,{chances},1,,,,,,1";
        // Chest 8 shows 75 and 25 as it should; chest 9 puts all 100 into the fourth place.
        Write("tables/BoxConfig.csv", "id", Chest(8, "0/0/0/75/25/0"), Chest(9, "0/0/0/100/0/0"));

        var findings = Findings();

        Assert.Contains("BoxConfig.csv(3): 9: shows 0 for quality 5, but it is 25%", findings);
        Assert.DoesNotContain(findings, finding => finding.StartsWith("BoxConfig.csv(2): 8: shows"));
    }

    [Fact]
    public void A_card_promises_as_many_shots_as_the_level_brings()
    {
        Write("texts.csv", "id,a,b,c,d,e,f", "1,+1,+1 rocket.,+1,+1,+1,+1", "2,a,More damage.,a,a,a,a");
        string Level(int level, int number, int text) => $"{level},2,{level},1,,100,1,{number},1,2,40,0,{text},,,5,110,1,0.3,0";
        // The numbers 1, 2, 4, 5, 5 rise by 1, 2, 1 and 0. Level 2 matches its "+1 rocket." and
        // level 5 adds nothing and promises nothing, so only levels 3 and 4 are wrong.
        Write("tables/WeaponSkillConfig.csv", "row", Level(1, 1, 2), Level(2, 2, 1), Level(3, 4, 1), Level(4, 5, 2), Level(5, 5, 2));

        var findings = Findings().Where(finding => finding.Contains("the card says"));

        Assert.Equal(
            [
                "WeaponSkillConfig.csv(4): Rocket 3: brings 2 more, but the card says \"+1 rocket.\"",
                "WeaponSkillConfig.csv(5): Rocket 4: brings 1 more, but the card says \"More damage.\"",
            ],
            findings);
    }

    /// <summary>
    /// Each case gives a file, the text to replace, the slip put in its place and words from the
    /// finding it must cause. A leading line break ties a number to the start of a row.
    /// </summary>
    [Theory]
    [InlineData("tables/WaveEnemyConfig.csv", ",3,2,\"50,60\"", ",4,2,\"50,60\"", "there is no camera 4")]
    [InlineData("tables/EnemyConfig.csv", "/405", "", "no elite or boss leaves a chest")]
    [InlineData("tables/EnemyConfig.csv", "Zombie,100,11,100", "Zombie,100,11,400", "enemy 1 takes more than one hit")]
    [InlineData("tables/WaveCurveConfig.csv", "\n101,", "\n102,", "has no curve")]
    [InlineData("tables/WaveEnemyConfig.csv", "\n204,1,60,1,44,,,", "\n204,1,60,1,44,,300,", "within a minute of wave 202 a touch costs")]
    [InlineData("texts.csv", "\n9010078,", "\n9018078,", "9010078: is missing, and ServerSystem.FirstRefusalText asks for it")]
    [InlineData("tables/EntryConfig.csv", ",6014,", ",6914,", "EntryConfig.csv: 6014: is missing")]
    [InlineData("growth.csv", "\n3,", "\n3,-", "stages, power and HP rise")]
    [InlineData("objects/launchers/Weapon_Tornado.xml", "\"Tornado\"", "\"Rocket\"", "no file in objects/launchers has type=\"Tornado\"")]
    [InlineData("shaders/shadow.frag", "in vec4 light", "in vec3 light", "shadow.frag(5): picture.vert gives no vec3 light")]
    [InlineData("shaders/ground.vert", "}", "", "ground.vert: its brackets")]
    public void One_slip_in_the_real_content_is_found(string file, string right, string wrong, string finding)
    {
        // Copies the whole content anew for each case, line by line as text, so that the slip is
        // the only difference in meaning.
        foreach (var path in Directory.GetFiles(Project.Content, "*", SearchOption.AllDirectories))
            Write(Path.GetRelativePath(Project.Content, path), File.ReadAllLines(path));
        // Replaces every occurrence. If the text is not found the copy stays correct, and the
        // check below fails for want of a finding.
        Write(file, File.ReadAllText(Path.Combine(content, file)).Replace(right, wrong));

        // Shader findings come from a check of their own and are added here, so one test serves
        // both kinds of files.
        Assert.Contains(Findings().Concat(ShaderCheck.Find(content)), found => found.Contains(finding));
    }
}
