/*
 * Plays the mailbox and the redeem code through the real screens, with a sample account answering
 * as the server. A test taps or types, lets the game live long enough for the page to come, and
 * then compares what is on the screen with what the account holds. FlakyLine keeps answers back
 * where the order of answer and tap matters.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Mail;

public sealed class MailScreenTests
{
    [Fact]
    public void A_letter_with_a_reward_is_gone_after_its_claim()
    {
        using var game = GameWorld.Menu(3);
        game.Tap("MailButton");
        game.Live(0.5f);
        game.Tap(UIMgr.Instance.Node.Find<UIMailItem>()!.Node);
        game.Live(0.8f);
        Assert.Contains("Welcome, hunter!", game.Words);

        game.Tap("claim");
        game.Dismiss(UITipId.Award);

        Assert.Empty(MailDataMgr.Instance.mailList);
        // The letter has to be gone on both sides, in the client's list and in the account's
        // mailbox, with its 150 booked in the ledger.
        Assert.Equal((0, 150), (SampleAccount.Look(turn => turn.Of<Mailbox>().letters.Count), SampleAccount.Look(turn => turn.Ledger.Held(1))));
    }

    [Fact]
    public void A_late_answer_leaves_the_letter_open_that_he_reads_by_then()
    {
        // The test needs two letters, so the role is registered seven days back.
        using var game = GameWorld.Menu(14, has: turn => turn.Of<RoleCard>().registered = turn.Now.AddDays(-7));
        game.Tap("MailButton");
        game.Live(0.5f);
        // The list also has rows without a letter. Only those whose letterGo is active can be
        // tapped.
        var letters = UIMgr.Instance.Node.FindAll<UIMailItem>().FindAll(letter => letter.letterGo.Active);
        game.Tap(letters[0].Node);
        game.Live(0.8f);
        var line = new FlakyLine();
        // The line is held before the claim, so the answer is still out while he closes the first
        // letter and opens the second.
        line.HoldAll(game);
        game.Tap("claim");
        UIMgr.Instance.HideTip(UITipId.Mail);
        game.Live(0.5f);
        game.Tap(letters[1].Node);
        game.Live(0.4f);

        line.Release();
        // The award shows that the late answer has arrived. Closing a letter on that answer must
        // not hit the one opened since.
        game.Dismiss(UITipId.Award);
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Mail));
    }

    [Theory]
    [InlineData(Enums.LanguageType.Chinese, "欢迎你，猎人！")]
    [InlineData(Enums.LanguageType.TraditionalChinese, "歡迎你，獵人！")]
    [InlineData(Enums.LanguageType.Korean, "어서 오세요, 사냥꾼!")]
    [InlineData(Enums.LanguageType.Vietnamese, "Chào mừng thợ săn!")]
    [InlineData(Enums.LanguageType.Japanese, "ようこそ、狩人よ！")]
    public void Letters_are_written_in_the_language_of_the_game(Enums.LanguageType language, string title)
    {
        using var game = GameWorld.Menu(3);
        // The language is set before the mailbox opens, so the titles are looked for in a list
        // that is built in that language.
        LanguageMgr.Instance.SetLanguageById(language);
        game.Tap("MailButton");
        game.Live(0.5f);
        Assert.Contains(title, game.Words);
    }

    [Fact]
    public void A_code_pays_once_and_says_so_the_second_time()
    {
        using var game = GameWorld.Menu(3);
        for (var i = 0; i < 2; i++)
        {
            UIMgr.Instance.ShowTip(UITipId.RedeemCode);
            game.Live(0.6f);
            UIMgr.Instance.Node.Find<RedeemCodeTip>()!.registField.Value = "tovik";
            game.Tap("redeem");
            // Only the first round pays and shows an award. The second leaves the tip open with
            // its complaint.
            if (i == 0)
                game.Dismiss(UITipId.Award);
        }
        game.Live(0.3f);

        // The code pays 2 of item 3, so a second payment would show as 4.
        Assert.Equal(2, SampleAccount.Look(turn => turn.Ledger.Held(3)));
        Assert.Contains("That code doesn't work or was used", game.Words);
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.RedeemCode));
    }

    /// <summary>He clicks into the line or begins with Enter, and some of its letters steer elsewhere.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_code_is_written_and_redeemed_with_Enter(bool clicks)
    {
        using var game = GameWorld.Menu(3);
        UIMgr.Instance.ShowTip(UITipId.RedeemCode);
        game.Live(0.6f);
        if (clicks)
            game.Tap("registField");
        else
            Type("\n", Command.Confirm);
        // The letter comes together with the stick pointing down, as from a key that both types
        // and steers. It must land in the line, and the backspace below then removes it, which
        // leaves "tovik".
        game.World.Input.Stick = new(0, -1);
        Type("s");
        game.World.Input.Stick = default;
        Type("\btovik");
        for (var times = 0; times < 2; times++)
            Type("\n", Command.Confirm);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.Award), 1);

        // Letters and command are set together because one press of Enter arrives as both.
        void Type(string letters, Command command = Command.None)
        {
            (game.World.Input.Typed, game.World.Input.Command) = (letters, command);
            game.Live(0.5f);
        }
    }
}
