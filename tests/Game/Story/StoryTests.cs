/*
 * Plays the dialogues of battles and checks their taps, their skipping, their report to the server
 * and the room for their text. Opening() starts a stage on an account that has forgotten its
 * stories and returns when one is being told; the boss test builds its battle itself, as its
 * dialogue comes later. Tip and Line look into the live interface and so need a story tip there,
 * while Kept asks the server's account for the highest story it has taken. Most checks pair what
 * is on screen with whether the battle is running.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Battle;
using Tovik.Tests.Game.Online;
using static Tovik.Tables.Enums;

namespace Tovik.Tests.Game.Telling;

public sealed class StoryTests
{
    private static UIMgr UI => UIMgr.Instance;

    private static StoryTip Tip => UI.Node.Find<StoryTip>()!;

    private static bool IsTold => UI.IsShowByTip(UITipId.Story);

    /// <summary>
    /// Looked up anew at each use: the first child that is switched on holds the current line, so a
    /// value kept from before a tap could belong to another panel.
    /// </summary>
    private static Text Line => Tip.moveTrans.Children.First(place => place.On).Find<UITextEffects>()!.Get<Text>()!;

    private static int Kept => SampleAccount.Look(turn => turn.Of<Tovik.Server.Story>().highest);

    [Fact]
    public void A_tap_completes_a_line_the_next_goes_on_and_a_dialogue_is_told_once()
    {
        using var game = Opening(7);
        game.Until(() => Line.Glyphs.Length > 0);
        // Both are compared later: the first letter must not shift when the line is completed, and
        // the wave timer must stand still during the whole dialogue.
        var (first, clock) = (Line.Glyphs[0].Place, BattleWorld.Waves.timer);
        game.Live(0.6f);
        // About half of the line: "Is there a bakery here?" has 2 + 5 + 1 + 6 + 5 = 19 glyphs, as
        // spaces have none.
        Assert.InRange(Line.shown, 8, 11);

        Tap(game);
        Assert.Equal(("Is there a bakery here?", 19, first), (Line.ToString(), Line.Glyphs.Length, Line.Glyphs[0].Place));
        Tap(game);
        game.Live(1.2f);
        Assert.Contains("Kael", game.Words);

        Tap(game);
        game.Live(0.6f);
        Tap(game);
        game.Live(5);
        // Intersect leaves only those of the three texts that are on screen, so the missing "Kael"
        // proves that his name is gone. Five seconds without a tap have not moved the dialogue on.
        Assert.Equal(["Owl", "There is an oven. You're standing in it."], game.Words.Intersect(["Kael", "Owl", Line.ToString()]).Order());
        // The battle waits although the time scale stays 1, so it is not held by stopping the
        // game's time.
        Assert.Equal((clock, 1f), (BattleWorld.Waves.timer, GameTime.Scale));

        Tap(game);
        game.Live(1);
        Assert.Equal((false, true, 712), (IsTold, GameManager.Instance.IsPlaying, Kept));
        // The same stage is set up again within one game; story 712 has been taken by now and must
        // not start a second time.
        BattleWorld.Run.ClearScene();
        BattleWorld.Run.InitData(7, StageType.Normal);
        game.Live(1);
        Assert.False(IsTold);
    }

    [Fact]
    public void The_story_of_the_first_cards_may_follow_an_opening_at_once()
    {
        using var game = Opening(4);
        // Opens the options at the very moment the opening reports its end, so the next story is
        // asked for while the first is still closing.
        PlayerDataMgr.Instance.OnStoryStartOrEndAction += (type, begins) =>
        {
            if (type == StoryType.GameStart && !begins)
                UI.ShowDlg(UIDlgId.TovikOptions, 1);
        };
        Skip(game);
        game.Live(1.5f);
        Assert.Equal((true, 412), (IsTold, Kept));
        Assert.StartsWith("Try the boomerang", Line.ToString());

        Skip(game);
        game.Live(0.3f);
        // Story 421 is kept, yet the battle does not go on here, unlike after the opening in the
        // test before.
        Assert.Equal((false, false, 421), (IsTold, GameManager.Instance.IsPlaying, Kept));
        Assert.Contains(PlayerDataMgr.Instance.tobeSkillList, skill => skill.id == (int)WeaponType.Boomerang);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_dialogue_that_the_server_has_not_taken_stays_unheard(bool isRefused)
    {
        using var game = Opening(7);
        // Put in place after the opening has begun, so that the report of the skipped story stays
        // open until the test answers it.
        var server = new ScriptedServer();
        // Otherwise Skip would wait for an answer that is given only further down.
        game.WaitsForAnswers = false;
        Skip(game);
        var report = server.Requests.Single(request => request.Url.EndsWith("/10069"));
        if (isRefused)
            report.Answer((int)Code.ConditionNotMet);
        else
            report.Say("", System.Net.HttpStatusCode.BadGateway);
        var words = game.Words;
        game.Until(() => game.Errors.Exists(line => line.Contains("712")));
        game.Live(0.3f);
        game.Expect("712", "10069");
        // The game counts a story as heard only when the server has accepted it, but a failed
        // report must not hold up the battle.
        Assert.Equal((0, true), (PlayerDataMgr.Instance.maxStoryId, GameManager.Instance.IsPlaying));
        // New words with a digit may be counters that ran on; any other new word would be a
        // message. A refusal may show one.
        Assert.True(isRefused || game.Words.Except(words).All(word => word.Any(char.IsDigit)), "a missing server is not worth a message");
    }

    [Fact]
    public void Who_skips_the_entrance_of_a_boss_stops_walking_and_the_beaten_boss_has_the_last_word()
    {
        using var game = new BattleWorld(3, has: SampleAccount.ForgetStory);
        LanguageMgr.Instance.SetLanguageById(LanguageType.English);
        BattleWorld.Waves.ParseInsideData(new() { chapterId = 3, seconds = 250 });
        // Keeps the hero alive through the waves, which are rushed until the boss is due.
        BattleWorld.Hero.StartInvincible(60);
        game.Until(() => BattleWorld.Waves.isBossTime, 20, () => game.GetPast());
        BattleWorld.Hero.Node.Position = BattleWorld.Waves.GetBossWallCenterPos() + new System.Numerics.Vector3(0, 0, -65);
        game.Until(() => IsTold);
        Skip(game);
        var place = BattleWorld.Hero.Node.Position;
        game.Live(1.3f);
        // First no step without input, then a step to the right on command: the skipped entrance
        // must neither go on walking him nor keep the control.
        Assert.Equal(place, BattleWorld.Hero.Node.Position);
        game.Walk(new(1, 0));
        game.Live(0.3f);
        game.Stand();
        Assert.True(BattleWorld.Hero.Node.Position.X > place.X);

        BattleWorld.Waves.m_enemyList.Single().Get<Enemy>()!.CutHp(1e9f);
        game.Until(() => IsTold);
        game.Live(3);
        // The result has to wait for the boss's last words, and his body may not begin to dissolve
        // before they are over.
        Assert.False(UI.IsShowByDlg(UIDlgId.Result));
        Assert.Contains("Ogre King", game.Words);
        Assert.Equal(0, game.World.Scene.Components().OfType<BossBehavior>().Single(boss => boss.Running).m_Enemy.mode.dissolve);
        Skip(game);
        game.Until(() => UI.IsShowByDlg(UIDlgId.Result), 3);
        game.Live(1);
        Assert.Equal((343, 4), (Kept, PlayerDataMgr.Instance.curChapterId));
    }

    [Fact]
    public void Every_line_fits_its_panel_in_every_language()
    {
        using var game = Opening(7);
        foreach (var language in Enum.GetValues<LanguageType>())
        {
            LanguageMgr.Instance.SetLanguageById(language);
            foreach (var row in ConfigAssetsMgr.Instance._storyConfig.Rows)
            {
                Line.text = LanguageMgr.GetMessageByTextId(row.desId);
                var room = Line.Node.Area!.Extent;
                // One unit of tolerance for rounding. The least font size of 40 keeps a text from
                // passing merely because it was shrunk.
                Assert.True(Line.Measured.X <= room.X + 1 && Line.Measured.Y <= room.Y + 1 && Line.FontSize >= 40, $"{row.index} in {language}");
            }
        }
    }

    private static BattleWorld Opening(int stage)
    {
        var game = new BattleWorld(stage, has: SampleAccount.ForgetStory);
        // The tests compare English texts, so the language is set here and not left to the
        // account.
        LanguageMgr.Instance.SetLanguageById(LanguageType.English);
        game.Until(() => IsTold);
        return game;
    }

    private static void Tap(GameWorld game) => game.Tap(System.Numerics.Vector2.Zero);

    private static void Skip(GameWorld game) => game.Tap(Tip.Node.FindAll<Button>().Single(button => button.click == nameof(StoryTip.Btn_OnSkipClick)).Node);
}
