/*
 * Plays whole scenes against a test server and checks that the managers in the game and the
 * account on the server hold the same after runs, claims and restarts. A test calls Start, acts
 * through Win, Accepts or SampleAccount, and often calls Start again to see what has lasted. Start
 * replaces the game but keeps the storage and the server, so those two fields carry a profile from
 * one game to the next. Reopen instead loads the scene again inside the same game.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Profile;

/// <summary>The profile and the account on the server go in step, through runs, claims and restarts.</summary>
public sealed class AccountTests : IDisposable
{
    /// <summary>
    /// Handed to each game that Start opens. With a new one per game, a second Start would no
    /// longer be a restart on the same device.
    /// </summary>
    private readonly Storage storage = new();
    private TestServer server = TestServer.InMemory(developer: true);
    private GameWorld? game;

    /// <summary>
    /// Asks for the current instance at each use, because Start puts another game in place between
    /// two reads.
    /// </summary>
    private static PlayerDataMgr Role => PlayerDataMgr.Instance;

    private static int Diamonds => CurrencyMgr.Instance.GetTokensById(1);

    public void Dispose()
    {
        // Still null if a test ends before its first Start.
        game?.Dispose();
        server.Dispose();
    }

    [Fact]
    public void The_last_stage_is_passed_once_and_then_opens_its_chest_and_its_challenge()
    {
        // Stage 30 is not passed yet, so the chest is out of reach until Win.
        Start(30);
        Assert.Equal((false, AwardStatue.NotReached), (Role.IsPassed(30), Role.JudgeStageAwardStatue(30)));
        Win();
        // Kept to compare after the second win: only the first pass may move the difficulty, and a
        // repeat must leave both this number and IsFirstPassChapter alone.
        var n = AppData.Instance.difficult_N;
        Assert.True(Role.IsFirstPassChapter && n > 0.9f);

        Start();
        Assert.Equal((30, true, AwardStatue.Claimable), (Role.curChapterId, Role.IsPassed(30), Role.JudgeStageAwardStatue(30)));
        Assert.True(Accepts(ServerSystem.GetChapterReward(30).Ask(_ => Role.GetStageReward(30))));
        Assert.True(Accepts(ServerSystem.Result(new() { fightType = RunInfo.Challenge, fightSecond = 60, killCount = 5, maxWave = 1, stageId = 30, isPass = 1, maxChallenge = 1, killBossCount = 1 }).Ask()));
        Win();
        Assert.Equal((n, false), (AppData.Instance.difficult_N, Role.IsFirstPassChapter));
    }

    [Fact]
    public void Both_forms_of_a_weapon_stay_new_and_pay_three_rewards_once()
    {
        const int weapon = 5;
        Start();
        // Choosing the weapon up to RedLevel in one run brings out both of its forms, which come
        // back after the restart as levels 1 and 6.
        for (var level = 1; level <= WeaponSkillInfo.RedLevel; level++)
            TovikOptionsMgr.Instance.ChooseTovikOption(weapon);
        Win();

        Start();
        Assert.Equal([(weapon, 1), (weapon, 6)], Role.tobeSkillList.Select(form => (form.id, form.level)));
        var before = Diamonds;
        int[] rewards = [CollectReward.NormalForm, CollectReward.RedForm, CollectReward.Whole];
        foreach (var type in rewards)
        {
            Assert.True(Role.IsCheckSkillCollectRedPoint());
            Assert.True(Claim(type));
        }
        Assert.False(Role.IsCheckSkillCollectRedPoint());
        // Claim serves as the predicate here, so all three rewards are asked for a second time and
        // each must be refused.
        Assert.DoesNotContain(rewards, Claim);
        // The three rewards come to 60 together. Wallet and ledger are read after the refused
        // claims, so a second payment on either side would show.
        Assert.Equal((before + 60, before + 60), (Diamonds, SampleAccount.Look(turn => turn.Ledger.Held(1))));
        game!.Expect($"{(int)Code.AlreadyTaken}");

        bool Claim(int type) => Accepts(ServerSystem.GetSkillCollectRewarrd(weapon, type).Ask(() => Role.GetSkillCollectReward(weapon, type)));
    }

    [Fact]
    public void A_finished_story_reveals_its_weapon_on_both_sides()
    {
        Start(30);
        // Done after Start, so that the story counts as unfinished before the row is looked up and
        // the marker is checked.
        SampleAccount.Change(SampleAccount.ForgetStory);
        var row = ConfigAssetsMgr.Instance._skillCollectConfig.Rows.First(row => row.lockStoryId > 0);
        Assert.False(Role.CheckStoryId(row.lockStoryId) || Role.IsCheckSkillCollectRedPoint());

        Assert.True(Accepts(ServerSystem.SubmitStoryRecord(row.lockStoryId).Ask(() => Role.AddStoryId(row.lockStoryId))));
        // An earlier story must not lower the maximum: maxStoryId stays at lockStoryId, also after
        // the restart.
        Role.AddStoryId(row.lockStoryId - 1);

        Assert.Equal((row.lockStoryId, true), (Role.maxStoryId, Role.IsCheckSkillCollectRedPoint()));
        Start();
        Assert.Equal((row.lockStoryId, true), (Role.maxStoryId, Role.IsCheckSkillCollectRedPoint()));
    }

    [Fact]
    public void Experience_for_two_levels_gives_two_levels_one_after_the_other()
    {
        Start();
        var levels = ConfigAssetsMgr.Instance._levelConfig;
        // Enough for levels 1 and 2 with 3 points over, so the run ends at level 3 with 3 points.
        SampleAccount.Give((7, levels[1].exp + levels[2].exp + 3));
        List<(bool Expected, int Gold)> answers = [];
        // Asks once more than the experience can pay for. The third answer must bring no level and
        // no gold.
        for (var i = 0; i < 3; i++)
            Accepts(ServerSystem.RoleLevelUp().Ask(reply =>
            {
                // Read before LevelUp, which uses up the experience that IsLevelUpRole judges by.
                answers.Add((Role.IsLevelUpRole(), reply.rewards.Where(item => item.f_itemid == 2).Sum(item => item.num)));
                if (reply.addLv > 0)
                    Role.LevelUp();
            }));

        Assert.Equal([(true, GoldOf(1)), (true, GoldOf(2)), (false, 0)], answers);
        Assert.Equal((3, 3), (Role.curRoleLevel, Role.curRoleExp));
        Start();
        Assert.Equal((3, 3), (Role.curRoleLevel, Role.curRoleExp));

        int GoldOf(int level) => levels[level].passAward.Single(award => award.itemId == 2).number;
    }

    [Fact]
    public void The_avatar_of_a_stage_is_new_until_he_has_looked_at_it()
    {
        const int avatar = 612;
        Start(3);
        // CheckAvatarLocked answers false before the win and true after it, so true stands for an
        // avatar that he has.
        Assert.False(Role.CheckAvatarLocked(Enums.AvatarType.Avatar, avatar));
        Win();

        Start();
        Assert.Equal((true, true), (Role.CheckAvatarLocked(Enums.AvatarType.Avatar, avatar), Role.CheckAvatarRedPoint(avatar)));
        // Marks the avatar as looked at. The restart that follows shows that the mark is kept.
        Role.SetNewAvatarIdList(avatar);
        Start();
        Assert.False(Role.CheckAvatarRedPoint());
    }

    [Fact]
    public void Whatever_can_be_won_is_booked_as_the_server_books_it_and_is_there_after_a_restart_of_both()
    {
        // The server made with the fields gives way to one from Open before the first Start,
        // because this test restarts the server too.
        server.Dispose();
        server = TestServer.Open();
        Start();
        var tables = ConfigAssetsMgr.Instance;
        // Twice, so that second copies are compared too. Points end with their event, and none runs for a newcomer.
        var all = Holdings.Items.Where(id => Tovik.Tables.Items.KindOf(id) != ItemKind.ActivityScore).Union(tables._equipmentConfig.Keys.Where((_, i) => i % 13 == 0)).Union(tables._RuneConfig.Keys.Where((_, i) => i % 13 == 0))
            .Select(id => new Item(id, 2)).ToList();
        // The same list is granted once on the server and once in the game. Neither side hears of
        // it from the other, so the comparison after the restart sets two separate bookings side
        // by side.
        server.Edit(SampleAccount.Name, turn => turn.Ledger.Grant(all));
        ProbabilityDropMgr.Instance.Grant(all, "TestPanel");
        game!.Live(0.5f);
        var booked = Holdings.Of(all.Select(item => item.id));

        server.Restart();
        Start();
        Assert.Equal(booked, Holdings.Of(all.Select(item => item.id)));
        // Equal lists would also come from two sides that both ignore an item; a line ending in 0
        // gives that away.
        Assert.DoesNotContain(booked, line => line.EndsWith(": 0", StringComparison.Ordinal));
        Assert.Equal(7, Role.GetHeroNumber());
    }

    [Fact]
    public void The_first_run_waits_for_the_heroes_and_is_fought_by_the_one_he_chose()
    {
        Start();
        SampleAccount.Give((402, 1), (40202, 1));
        // Asked without a callback, so the test changes nothing in Role itself. The hero and the
        // skin have to arrive through the replies after Reopen.
        Assert.True(Accepts(ServerSystem.ChangeHeroId(402).Ask()) && Accepts(ServerSystem.ChangeHeroSkinId(402, 40202).Ask()));

        Reopen();
        game!.Until(() => GameManager.Instance.IsPlaying, 1);
        Assert.Equal((402, 40202), (Role.curHeroId, Role.CurSkinId));
        Assert.Equal(Role.GetPlayerHp(), Player.Instance.m_Struct.GetTotalHp());
        Assert.Contains(Player.Instance.Node.FindAll<Sprite>(), sprite => sprite.picture?.Name == "figures/Skin_40202");
        Assert.Equal((2, 3), (Role.buffEntryList.Count, Role.dailyChallengRewardDic.Count));
    }

    [Fact]
    public void Without_an_answer_it_begins_after_two_seconds()
    {
        Start();
        game!.WaitsForAnswers = false;
        _ = new Online.ScriptedServer();
        Reopen();
        // Together with the next wait this brackets the start: not yet at 1.8 seconds, but at 2.3
        // at the latest.
        game.Live(1.8f);
        Assert.False(GameManager.Instance.IsPlaying);
        game.Until(() => GameManager.Instance.IsPlaying, 0.5f);
    }

    /// <summary>The scene anew, with only what a login tells.</summary>
    private void Reopen()
    {
        LoadingDataMgr.Instance.Begin(server.Visit(SampleAccount.Name).Login);
        // Cleared before the scene loads, or a wait for IsPlaying could be met by the run before.
        GameManager.Instance.IsPlaying = false;
        Launch.Instance.Stage = 1;
        game!.World.Load("Game");
    }

    /// <summary>Closes the game if it is open, and opens it.</summary>
    private void Start(int stage = 1)
    {
        // Quits before disposing, so that the old game ends as a closed one does. The stage given
        // here does not undo a stored profile: after Start(30) and a win, a plain Start still
        // finds chapter 30.
        game?.World.Quit();
        game?.Dispose();
        game = GameWorld.Open(stage, storage: storage, server: server);
        UIMgr.Instance.HideAllDlgAndTip();
        GameInsideData.Instance.InitData(Role.selectChapterId, Enums.StageType.Normal);
        game.Live(0.2f);
    }

    /// <summary>
    /// Ends the run by FastPass, waits for the result dialog and lets one more second pass before
    /// the caller reads the profile or restarts.
    /// </summary>
    private void Win()
    {
        game!.Live(0.5f);
        EnemySpawnerMgr.Instance.FastPass();
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
        game.Live(1);
    }

    /// <summary>
    /// Runs the game until the request has ended, since the answer comes in while frames pass, and
    /// returns false if the failure handler was called.
    /// </summary>
    private bool Accepts(Request request)
    {
        var failed = false;
        request.Else(_ => failed = true);
        game!.Until(() => request.Ended);
        return !failed;
    }
}
