/*
 * Works the talent page of the menu by taps and keys, from the look of its rows to the request
 * that learns a talent. Open() sets level, gold, points and learned talents on the server's
 * account before the menu starts; Learn() then opens a talent's popup and presses its button.
 * Tests of the normal course compare the game with SampleAccount, while those of delays and
 * refusals put a ScriptedServer in between after opening and count or answer its requests. The
 * popup and the request are separate, so one may change while the other is pending.
 */
using Tovik.Runtime.Device;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game;

public sealed class TalentPageTests
{
    private const int Gold = 2, Points = 5;

    private static UITalentPage Page => UIMenuBar.Instance!.pageGroup.Node.Find<UITalentPage>()!;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    [Fact]
    public void With_keys_one_press_opens_a_talent_and_the_next_learns_it()
    {
        using var game = Open(level: 3, gold: 500, points: 0);
        // The highlight sits on a node inside the button, so the button is looked for upwards from
        // there.
        bool IsOnTalent() => game.World.Keys.Highlighted?.Up<UITalentButton>() == Button(1001);
        game.World.Input.Command = Command.Next;
        game.Live(0.1f);
        game.World.Keys.LeadTo(Button(1001).loadImage.Node);
        game.Live(0.5f);
        // The first press opens the popup, the second meets its learn button; each gets 0.6 s to
        // take effect. Talent 1001 costs no points, so gold alone is enough.
        for (var press = 0; press < 2; press++)
        {
            game.World.Input.Command = Command.Confirm;
            game.Live(0.6f);
        }
        Assert.Equal([1001], SampleAccount.Look(turn => turn.Of<Talents>().learned));
        Assert.True(IsOnTalent());
    }

    [Theory]
    [InlineData(1001)]
    [InlineData(1002)]
    [InlineData(1004)]
    [InlineData(1005)]
    public void Whoever_only_looks_at_a_talent_comes_back_to_it(int talent)
    {
        using var game = Open(level: 3, gold: 500, points: 0);
        game.World.Input.Command = Command.Next;
        game.Live(0.1f);
        game.World.Keys.LeadTo(Button(talent).loadImage.Node);
        game.Live(0.5f);
        // Confirm opens the popup and Back closes it; the highlight must then be on the very node
        // it left.
        foreach (var command in (Command[])[Command.Confirm, Command.Back])
        {
            game.World.Input.Command = command;
            game.Live(0.6f);
        }
        Assert.Equal(Button(talent).loadImage.Node, game.World.Keys.Highlighted);
    }

    [Fact]
    public void Talents_are_learned_in_turn_and_their_red_point_moves_on()
    {
        using var game = Open(level: 3, gold: 500, points: 2);
        // 1001 and 2001 each begin a path, so both can be learned. Once 1001 is learned its mark
        // passes to 1002, while 2001 keeps its own.
        Assert.Equal([1001, 2001], Marked());
        Learn(game, 1001);
        Assert.Equal([1002, 2001], Marked());
        Assert.False(game.Sees("learn"));
        Assert.Equal((false, 1), (Button(1001).iconImage.grey, Button(1001).barSonGo.fill));
        Learn(game, 2001);
        Assert.Equal([1001, 2001], SampleAccount.Look(turn => turn.Of<Talents>().learned));
        // 1001 takes 40 gold and 2001 both points: 500 - 40 = 460 and 2 - 2 = 0. The next check
        // finds the same gold on the server.
        Assert.Equal((460, 0), (CurrencyMgr.Instance.GetTokensById(Gold), CurrencyMgr.Instance.GetTokensById(Points)));
        Assert.Equal(460, SampleAccount.Look(turn => turn.Ledger.Held(Gold)));

        game.Tap("Talent_1001");
        Assert.Contains("Learned", game.Words);
        Assert.False(game.Sees("learn"));
    }

    /// <summary>
    /// Each case fails for one reason: 39 is one gold short of the price of 1001, 2001 needs points
    /// and he has none, 1004 needs more than level 1, and 1002 needs 1001.
    /// </summary>
    [Theory]
    [InlineData(1001, 39, "Not enough gold")]
    [InlineData(2001, 500, "Not enough talent points")]
    [InlineData(1004, 500, "Your level is too low")]
    [InlineData(1002, 500, "Unlock the talent before it first")]
    public void What_keeps_him_from_a_talent_is_said_and_nothing_is_sent(int talent, int gold, string said)
    {
        using var game = Open(level: 1, gold);
        var server = new ScriptedServer();
        game.WaitsForAnswers = false;
        Learn(game, talent);
        Assert.Contains(said, game.Words);
        // The game has to find the reason by itself; a request that the server would turn down
        // counts as a failure too.
        Assert.Empty(server.Requests);
    }

    [Fact]
    public void The_answer_is_for_the_talent_that_was_asked_for_and_leaves_another_popup_open()
    {
        using var game = Open(level: 3, gold: 500, points: 2);
        var server = new ScriptedServer();
        game.WaitsForAnswers = false;
        Learn(game, 1001);
        game.Tap("Talent_2001");
        game.Tap("Talent_1001");
        game.Live(0.15f);
        // The popup of 1001 is opened again while its first request is unanswered. This second
        // press must send nothing, which Single checks below.
        game.Tap("learn");
        // Another talent's popup is open when the answer for 1001 arrives. The answer must be
        // booked on 1001, and the popup of 2001 must stay.
        game.Tap("Talent_2001");
        Assert.Single(server.Requests).Answer((int)Op.UnlockedRoleTalent, "{}");
        game.Live(0.5f);
        Assert.Equal([1001], Profile.talentList);
        Assert.Equal((460, 2), (CurrencyMgr.Instance.GetTokensById(Gold), CurrencyMgr.Instance.GetTokensById(Points)));
        Assert.Contains("Head Start", game.Words);
        Assert.Equal((false, true), (Button(1001).iconImage.grey, Button(2001).iconImage.grey));
    }

    [Fact]
    public void A_slow_line_keeps_no_second_talent_from_being_learned()
    {
        using var game = Open(level: 3, gold: 500, points: 2);
        var server = new ScriptedServer();
        game.WaitsForAnswers = false;
        Learn(game, 1001);
        Learn(game, 2001);
        // A pending request blocks only its own talent: nothing has been answered, and both have
        // been sent.
        Assert.Equal(2, server.Requests.Count);
    }

    [Fact]
    public void Without_the_server_nothing_changes_and_the_button_works_once_it_is_back()
    {
        using var game = Open(level: 1, gold: 500);
        game.Tap("Talent_1001");
        Outage.Refuses(game, "learn");
        // Neither talent nor gold may be booked ahead of the answer, or an outage would leave the
        // game at odds with the account.
        Assert.Equal((0, 500), (Profile.talentList.Count, CurrencyMgr.Instance.GetTokensById(Gold)));
        game.Tap("learn");
        // Whatever its name suggests, IsLockTalent is waited for here as the sign that 1001 has
        // been learned.
        game.Until(() => Profile.IsLockTalent(1001));
    }

    /// <summary>
    /// Three talents belong to a level in these cases: 90 learned go with level 30 and 180 with
    /// level 60. The scroll value runs from 1 at level 1 down to 0 at level 60.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1f)]
    [InlineData(90, 30, 0.51f)]
    [InlineData(180, 60, 0f)]
    public void The_page_opens_where_he_stands_and_keeps_only_the_rows_in_view(int learned, int level, float scrolled)
    {
        using var game = Open(level, learned: learned);
        Assert.True(Page.scrollView.Node.Area!.Contains(Page.Node.Find($"Level_{level}")!.Area!.Place));
        Assert.Equal(scrolled, Page.scrollView.Value, 0.01f);
        // Rows out of view are switched off, so the number of active ones stays small wherever the
        // page stands.
        Assert.InRange(Page.groupTrans.Children.Count(row => row.On), 4, 8);
    }

    [Fact]
    public void Every_path_ends_at_the_talent_before_and_every_popup_lies_between_the_bars()
    {
        using var game = Open(level: 1);
        var view = Page.scrollView.Node.Area!;
        var seen = new HashSet<int>();
        // 121 positions from 1 down to 0, each followed by one frame in which the page can bring
        // up the rows that have come into view.
        for (var share = 120; share >= 0; share--)
        {
            Page.scrollView.Value = share / 120f;
            game.Live(GameWorld.Frame);
            foreach (var button in Page.Node.FindAll<UITalentButton>().Where(button => button.Running && view.Contains(button.Node.Area!.Place)))
            {
                seen.Add(button.Talent!.index);
                Assert.Equal(button.Talent.beforeId != 0, button.barRect.On);
                // The lower end of the bar, turned into world coordinates, has to lie within the
                // button of the talent before. Talents without one show no bar and are let through
                // by the check.
                var end = button.barRect.ToWorld(new(0, button.barRect.Area!.Low.Y, 0));
                Assert.True(!button.barRect.On || Button(button.Talent.beforeId).Node.Area!.Contains(new(end.X, end.Y)), button.Node.Name);

                button.Btn_OnSeeClick();
                var popup = Page.talentTips.Node.Area!;
                // Testing both the low and the high corner proves that the whole popup is inside
                // the view; the pattern only gives its offset a name.
                Assert.True(popup.Offset is var at && Page.talentTips.Running && view.Contains(at + popup.Low) && view.Contains(at + popup.High), button.Node.Name);
            }
        }
        // The set counts a talent once however many positions show it. Without this number a
        // talent that never came into view would go unchecked.
        Assert.Equal(194, seen.Count);
    }

    private static GameWorld Open(int level, int gold = 0, int points = 0, int learned = 0) => GameWorld.Menu(7, UIMenuBar.MenuType.Talent, turn =>
    {
        turn.Of<Role>().level = level;
        turn.Of<Talents>().learned = [.. Enumerable.Range(1001, learned)];
        // Everything held is paid away first, so the account has exactly the given gold; the
        // points are only added to what is there.
        turn.Ledger.Pay(Gold, turn.Ledger.Held(Gold));
        turn.Ledger.Grant(Gold, gold);
        turn.Ledger.Grant(Points, points);
    });

    private static UITalentButton Button(int talent) => Page.Node.Find($"Talent_{talent}")!.Get<UITalentButton>()!;

    private static IEnumerable<int> Marked() => Page.Node.FindAll<UITalentButton>().Where(button => button.redPointGo.Active).Select(button => button.Talent!.index).Order();

    /// <summary>
    /// Needs a talent whose popup offers the button. The pauses let the popup open and, where the
    /// game waits for answers, the result arrive.
    /// </summary>
    private static void Learn(GameWorld game, int talent)
    {
        game.Tap($"Talent_{talent}");
        game.Live(0.3f);
        game.Tap("learn");
        game.Live(0.5f);
    }
}
