/*
 * Plays runs up to the hero's fall and checks the revive offer that follows: what it costs, when
 * it is withheld, and how it takes early taps, repeated presses and lost answers. The constructor
 * brings the account to three stones, so the stone counts expected below are counted down from
 * three. Fall deals the blow and waits until the offer can be pressed, while tests about the
 * moments before that deal the blow themselves. Held pairs the number in the game with the stored
 * one, so (2, 2) means that both sides agree.
 */
using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Samples;

namespace Tovik.Tests.Game.Results;

public sealed class ReviveOfferTests : EndOfRunTest
{
    private const int Stone = (int)Enums.CurrencyType.ReviveStone;

    private static readonly Vector2 OnStones = new(253, -526);

    /// <summary>
    /// Gives only the difference: an account that already holds one stone gets two. xUnit builds a
    /// new instance for each test, so this runs ahead of them all.
    /// </summary>
    public ReviveOfferTests() => SampleAccount.Give((Stone, 3 - Held(Stone).Here));

    private static bool IsOffered => UI.IsShowByDlg(UIDlgId.Revive);

    [Fact]
    public void Each_revive_of_a_daily_challenge_costs_one_stone_more()
    {
        BeginDaily();
        // The words read held/price. 3/1 leaves two stones, then 2/2 leaves none, which brings the
        // third fall to 0/3.
        foreach (var (price, left) in ((string, int)[])[("3/1", 2), ("2/2", 0)])
        {
            Fall();
            Assert.Contains(price, game.Words);
            Assert.False(game.Sees("video"));
            Press("stones");
            Assert.Equal((1f, (left, left), true), (Hero.GetHpPercent(), Held(Stone), GameManager.Instance.IsPlaying));
        }
        Fall();
        Assert.Contains("<color=red>0</color>/3", game.Words);
        Press("stones");
        game.Play(12);
        // Two spends were heard in the loop, so a count still at 2 shows that the press without
        // enough stones sent nothing.
        Assert.Equal((true, 2), (IsOffered, line.Heard(Op.SpendPropItem).Count));
        Press("letGo");
        game.Until(() => game.Sees("title_Defaute"), 2);
    }

    [Fact]
    public void A_normal_run_offers_once_and_a_video_gives_half()
    {
        Fall();
        game.Tap("video");
        game.Until(() => !Hero.IsDie);
        Assert.Equal(0.5f, Hero.GetHpPercent(), 0.01f);
        Fall();
        Assert.Equal((false, (3, 3)), (IsOffered, Held(Stone)));
    }

    [Fact]
    public void Who_steers_to_and_fro_while_he_falls_presses_none_of_the_offer_with_that_but_with_the_next_tap()
    {
        // Stops as soon as the offer is up. Fall would play on for another 1.6 and miss the early
        // moments that these taps are meant for.
        game.Until(() => IsOffered, 5, () => Hero.CutHp(1_000_000, null, false));
        for (var strokes = 0; strokes < 6; strokes++)
        {
            // The taps land at x 333 and 173 in turn, the last of them 0.75 after the first. The
            // tap that counts comes 0.55 after that.
            game.Tap(OnStones + new Vector2(strokes % 2 == 0 ? 80 : -80, 0));
            game.Play(0.15f);
        }
        Assert.Equal((true, (3, 3)), (IsOffered, Held(Stone)));
        game.Play(0.4f);
        game.Tap(OnStones);
        game.Until(() => !Hero.IsDie);
    }

    [Fact]
    public void Who_reaches_for_his_meat_with_Tab_while_he_falls_does_not_give_up_with_that()
    {
        game.Until(() => IsOffered, 5, () => Hero.CutHp(1_000_000, null, false));
        foreach (var command in (Command[])[Command.Next, Command.Next, Command.Next, Command.Confirm])
        {
            game.World.Input.Command = command;
            game.Play(0.25f);
        }
        Assert.Equal((true, "video"), (IsOffered, game.World.Keys.Highlighted?.Name));
    }

    [Fact]
    public void Nobody_is_asked_before_stage_three()
    {
        PlayerDataMgr.Instance.curChapterId = 2;
        Begin(2, Enums.StageType.Normal);
        Fall();
        Assert.False(IsOffered);
    }

    [Fact]
    public void While_the_stones_are_being_paid_no_button_counts()
    {
        Fall();
        (line.Holds, game.WaitsForAnswers) = (Op.SpendPropItem, false);
        // The answer to this spend is held back and the game does not wait for it, so the presses
        // below arrive while the payment is still open.
        game.Tap("stones");
        foreach (var button in (string[])["stones", "stones", "letGo", "video", "adBtnGo"])
            Press(button);
        Assert.True(IsOffered && !SDKControl.Instance.isPlayAd && !UIMgr.Instance.IsShowByTip(UITipId.HighMonthCard));
        line.Release();
        game.WaitsForAnswers = true;
        game.Play(0.5f);
        Assert.Equal((false, (2, 2), 1), (Hero.IsDie, Held(Stone), line.Heard(Op.SpendPropItem).Count));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_lost_answer_a_second_press_revives_for_one_price(bool logsInBetween)
    {
        Fall();
        line.Loses = Op.SpendPropItem;
        Press("stones");
        Assert.True(Hero.IsDie);
        line.Loses = null;
        if (logsInBetween)
            SampleAccount.Change(_ => { });
        Press("stones");
        // Both presses together may take one stone, from three to two, whether or not a login came
        // between them.
        Assert.Equal((false, (2, 2)), (Hero.IsDie, Held(Stone)));
        game.Expect(LineDown);
    }

    [Fact]
    public void A_video_that_ends_after_he_has_let_go_revives_nobody()
    {
        Fall();
        game.Tap("video");
        UI.Node.Find<ReviveDlg>()!.Btn_OnCloseClik();
        game.Play(8);
        Assert.True(Hero.IsDie && !GameManager.Instance.IsPlaying && UI.IsShowByDlg(UIDlgId.Result));
    }

    [Fact]
    public void A_win_between_the_fall_and_the_offer_is_one_won_result()
    {
        // Fall is not used here, because its wait would bring up the offer before the win.
        Hero.CutHp(1_000_000, null, false);
        game.Play(0.2f);
        EnemySpawnerMgr.Instance.ResultClick(true);
        game.Live(5, () => Assert.False(IsOffered));
        // Single also fails if a second result was reported, for instance a loss for the fall.
        Assert.Contains("\"isPass\":1", line.Heard(Op.Result).Single());
        Assert.Equal((true, Held(Gold).Stored), (game.Sees("title_Success"), Held(Gold).Here));
    }

    private void Fall()
    {
        game.Until(() => Hero.IsDie, 5, () => Hero.CutHp(1_000_000, null, false));
        // Without this wait the offer would not yet take a press.
        game.Play(1.6f);
    }
}
