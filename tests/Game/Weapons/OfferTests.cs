/*
 * Plays the two offers of a run against a sample server: raising the weapon just picked, for
 * diamonds or a video, and a power-up for a video. The constructor starts a battle with 500
 * diamonds and a chance of 100; a test then opens an offer, mostly through Pick or
 * BeginWithPowerUp, and answers it with taps or keys. Results are read from the client's managers
 * and from the account on the server. NoServer and LoseTheAnswer break the line in two ways: the
 * request never arrives, or only its answer is lost.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Battle;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Weapons;

/// <summary>The grade-up after a pick and the power-up before a run, by touch and with the server.</summary>
public sealed class OfferTests : IDisposable
{
    private const int Gun = 18, Rocket = 2, Thunder = 3, ThundersPartner = 103;
    private const float Settled = 0.8f;

    private readonly BattleWorld battle = new(5);

    public OfferTests()
    {
        // Grants the difference to what is held, so that a test starts from exactly 500.
        SampleAccount.Change(turn => turn.Ledger.Grant(Ledger.Diamond, 500 - turn.Ledger.Held(Ledger.Diamond)));
        (Profile.Probality_InsideLevelUp_Normal, Profile.Probality_InsideLevelUp_Red) = (100, 100);
        battle.Play(1);
    }

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;
    private static TovikOptionsMgr Options => TovikOptionsMgr.Instance;
    private static TovikOptionsDlg Cards => UIMgr.Instance.Node.Find<TovikOptionsDlg>()!;
    private static bool IsOffered => UIMgr.Instance.IsShowByTip(UITipId.TovikGradeUp);

    /// <summary>
    /// The client's count and the server's side by side, so that a charge known to only one of them
    /// shows.
    /// </summary>
    private static (int InGame, int OnServer) Diamonds =>
        (CurrencyMgr.Instance.GetTokensById(Ledger.Diamond), SampleAccount.Look(turn => turn.Ledger.Held(Ledger.Diamond)));

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Diamonds_buy_a_level_three_times_in_a_run()
    {
        // With a scale other than 1 the test can tell whether closing the offer brings back the
        // former speed or just sets 1.
        GameManager.Instance.SetTimeScale_Init(2);
        for (var bought = 1; bought <= 3; bought++)
        {
            Pick(Gun);
            Assert.Equal((true, false), (IsOffered, GameManager.Instance.IsPlaying));
            battle.Tap("buyButton");
            // The second tap must not be charged: after the first round 450 are left, not 400.
            battle.Tap("buyButton");
            battle.Until(() => !IsOffered, 1);
            Assert.Equal((500 - 50 * bought, 500 - 50 * bought), Diamonds);
            Assert.Equal((1 + bought, true, 2), (Options.GetSkillNumByType(Gun), GameManager.Instance.IsPlaying, GameTime.Scale));
        }
        // 350 diamonds would still pay for it, so it is the number of purchases that ends the
        // offers.
        Pick(Gun);
        Assert.False(IsOffered);
    }

    [Fact]
    public void Without_an_answer_nothing_is_charged_or_given_and_the_next_press_works()
    {
        Pick(Gun);
        Http.Use(new NoServer());
        battle.Tap("buyButton");
        battle.Until(() => battle.Words.Contains(LanguageMgr.GetMessageByTextId(9010046)));
        // Six more seconds leave time for a late charge or level to show.
        battle.Play(6);
        Assert.Equal(((500, 500), 1, true), (Diamonds, Options.GetSkillNumByType(Gun), IsOffered));
        Assert.NotNull(Tovik.Benchmarks.Interruptions.Next());
        Http.Use(SampleAccount.Server.Desk.Handler());
        battle.Play(3);
        battle.Errors.Clear();
        battle.Tap("buyButton");
        battle.Until(() => !IsOffered, 1);
        Assert.Equal(((450, 450), 2), (Diamonds, Options.GetSkillNumByType(Gun)));
    }

    [Fact]
    public void When_only_the_answer_is_lost_the_next_press_brings_the_level_that_is_paid()
    {
        Pick(Gun);
        LoseTheAnswer(Op.InsideGradeUp, "buyButton");
        // The server has taken the 50 and the client's count has followed, but the level is still
        // missing.
        Assert.Equal(((450, 450), 1, true), (Diamonds, Options.GetSkillNumByType(Gun), IsOffered));
        battle.Tap("buyButton");
        battle.Until(() => !IsOffered, 1);
        // The second press has cost nothing: both counts stay at 450 while the level rises.
        Assert.Equal(((450, 450), 2), (Diamonds, Options.GetSkillNumByType(Gun)));
    }

    [Fact]
    public void An_answer_that_finds_the_offer_closed_counts_once_and_leaves_the_clock_alone()
    {
        Pick(Gun);
        var tip = UIMgr.Instance.Node.Find<TovikGradeUpTip>()!;
        // Clicks and closes with no frame in between, so that the answer finds the tip gone.
        tip.Node.Find("buyButton")!.Get<Button>()!.Click();
        tip.Btn_OnCloseClick();
        UIMgr.Instance.ShowDlg(UIDlgId.Pause);
        battle.Play(1);
        // The level is given, but the pause dialog opened meanwhile must keep the game halted.
        Assert.Equal(((450, 450), 2, false), (Diamonds, Options.GetSkillNumByType(Gun), GameManager.Instance.IsPlaying));
    }

    /// <summary>However the game ends over the offer.</summary>
    [Fact]
    public void A_pick_is_kept_before_the_offer_to_raise_it_is_answered()
    {
        UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, 1);
        Options.ChooseTovikOption(Rocket);
        Cards.Btn_OnHideDlg(Rocket);
        Assert.True(IsOffered);
        // The stored text must already hold the rocket at level 1, and no cards that still wait
        // for a pick.
        Assert.Contains($"/{Rocket},1/", AppData.Instance.gameInsideData);
        Assert.DoesNotContain("cards", AppData.Instance.gameInsideData);
    }

    [Fact]
    public void A_video_gives_the_level_and_declining_gives_nothing()
    {
        Pick(Gun);
        battle.Tap("declineButton");
        Assert.Equal((1, true), (Options.GetSkillNumByType(Gun), GameManager.Instance.IsPlaying));
        Pick(Gun);
        battle.Tap("videoButton");
        battle.Until(() => !IsOffered);
        Assert.Equal(((500, 500), 2, true, 1), (Diamonds, Options.GetSkillNumByType(Gun), GameManager.Instance.IsPlaying, GameTime.Scale));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    public void Whoever_runs_on_with_keys_after_his_pick_declines_with_the_next_Enter(float after)
    {
        BattleWorld.Run.KeepCards([Gun, Rocket, Thunder]);
        BattleWorld.Hero.LevelUpPlayerInfo(1);
        // The stick is held while the level-up opens and again after the pick, as by a player who
        // never stops running.
        battle.World.Input.Stick = Vector2.UnitY;
        battle.Play(1);
        battle.World.Input.Stick = default;
        battle.Play(0.5f);
        Enter();
        battle.Play(after);
        battle.World.Input.Stick = Vector2.UnitY;
        battle.Play(1.5f);
        // The held stick must end on the button that costs nothing, so that the second Enter
        // spends no diamonds.
        Assert.Equal((true, "declineButton"), (IsOffered, battle.World.Keys.Highlighted?.Name));
        Enter();
        battle.Play(0.5f);
        Assert.Equal(((500, 500), 1, true), (Diamonds, Options.GetSkillNumByType(Gun), GameManager.Instance.IsPlaying));

        void Enter()
        {
            battle.World.Input.Command = Command.Confirm;
            battle.Play(2 * GameWorld.Frame);
        }
    }

    [Theory]
    [InlineData(Rocket, false, 100, Rocket)]
    [InlineData(Thunder, false, 100, 0)]
    [InlineData(101, false, 100, 0)]
    [InlineData(101, true, 100, Thunder)]
    [InlineData(Rocket, true, 100, Thunder)]
    [InlineData(Rocket, true, 0, 0)]
    public void A_last_form_within_reach_leaves_no_room_for_another_offer(int picked, bool hasPartner, int chanceOfLastForm, int offered)
    {
        // Rocket stands at 1 and Thunder at 5, one short of its last form, for which
        // ThundersPartner is needed. With the partner and a chance of 100, picking Rocket or 101
        // offers Thunder. With a chance of 0, picking Rocket offers nothing, not even Rocket's own
        // next level, which it does get when the partner is missing.
        foreach (var option in (int[])[Rocket, 101, Thunder, Thunder, Thunder, Thunder, Thunder, hasPartner ? ThundersPartner : 101])
            Options.ChooseTovikOption(option);
        Profile.Probality_InsideLevelUp_Red = chanceOfLastForm;
        var pair = Options.GetTovikGradeUpItem(out var isGradeUp, picked);
        Assert.Equal(offered, isGradeUp ? pair[1].type : 0);
    }

    /// <summary>
    /// Each row differs from 5, 3 and Gun in a single value, and that alone must stop the offer.
    /// </summary>
    [Theory]
    [InlineData(1, 3, Gun)]
    [InlineData(5, 2, Gun)]
    [InlineData(5, 3, OptionKind.Heal)]
    public void Nothing_is_offered_in_the_first_stage_without_videos_or_after_the_heal(int reached, int videos, int picked)
    {
        (Profile.curChapterId, Profile.insideVedioLayerId) = (reached, videos);
        Assert.False(Cards.CheckTovikGradeUp(picked));
    }

    [Fact]
    public void A_watched_video_counts_for_the_power_up_until_the_server_has_answered()
    {
        BeginWithPowerUp();
        Assert.Contains("+15%", battle.Words);
        Http.Use(new NoServer());
        battle.Tap("videoButton");
        battle.Play(VideoScreen.Seconds + 3);
        // The video is over but the server hasn't answered: no power is given yet and the clock
        // still stands.
        Assert.Equal((0, 0), (BattleWorld.Hero.m_Struct.powerUp_InsideTemp, GameTime.Scale));
        Http.Use(SampleAccount.Server.Desk.Handler());
        battle.Play(3);
        battle.Errors.Clear();
        battle.Tap("videoButton");
        // Half a second is enough, because the video watched before still counts and needn't be
        // watched again.
        battle.Play(0.5f);
        Assert.Equal(0.15, BattleWorld.Hero.m_Struct.powerUp_InsideTemp, 0.001);
        Assert.Equal((1, 1), (SampleAccount.Look(turn => turn.Of<RunOffers>().powerUps), GameTime.Scale));
        // Even the highest int must end at the limit of 50 and not overflow.
        Profile.InsidePowerUpVideo(int.MaxValue);
        Assert.Equal(50, PowerUpTempTip.UpNum());
    }

    [Fact]
    public void A_power_up_whose_answer_was_lost_is_there_without_another_press()
    {
        BeginWithPowerUp();
        LoseTheAnswer(Op.InsidePowerUp, "videoButton");
        Assert.Equal(0.15, BattleWorld.Hero.m_Struct.powerUp_InsideTemp, 0.001);
        // The server has counted one power-up and no video is owed any more, so the same video
        // can't be used twice.
        Assert.Equal((1, 1, false), (SampleAccount.Look(turn => turn.Of<RunOffers>().powerUps), GameTime.Scale, WindowNodeControl.Instance!.IsVideoOwed(AdLocation.InsidePowerUp)));
    }

    [Fact]
    public void A_declined_power_up_gives_nothing_and_lets_come_what_waited_behind_it()
    {
        BeginWithPowerUp();
        battle.World.Focus(false);
        // Losing the focus must not lay the pause dialog over the offer.
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.Pause));
        battle.World.Focus(true);
        Assert.True(battle.GetPast());
        Assert.Equal((0, 1, true), (BattleWorld.Hero.m_Struct.powerUp_InsideTemp, GameTime.Scale, GameManager.Instance.IsPlaying));
        Assert.False(BattleWorld.Run.DequeueEvent());
    }

    /// <summary>
    /// The constructor has already begun a run, so that one is cleared and another begun. The
    /// chance has to be set before InitData for the new run to open with the offer.
    /// </summary>
    private void BeginWithPowerUp()
    {
        Profile.Probality_StartPowerUp = 100;
        BattleWorld.Run.ClearScene();
        BattleWorld.Run.InitData(5, Enums.StageType.Normal);
        battle.Play(1);
    }

    private void LoseTheAnswer(Op op, string button)
    {
        var line = new FlakyLine { Loses = op };
        battle.Tap(button);
        // Waits until the server has heard the request, so that only the answer is lost. The line
        // is mended before Outage.Settle, or what is asked then would lose its answer too.
        battle.Until(() => line.Heard(op).Count > 0);
        line.Loses = null;
        Outage.Settle(battle);
    }

    /// <summary>Ends a level-up as a card of that weapon would, without the card's own level.</summary>
    private void Pick(int type)
    {
        UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, 1);
        Cards.Btn_OnHideDlg(type);
        battle.Play(Settled);
    }

    private sealed class NoServer : HttpMessageHandler
    {
        /// <summary>
        /// Throws at once, so the server never sees the request and can't charge for it.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => throw new HttpRequestException("no server");
    }
}
