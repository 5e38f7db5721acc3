/*
 * Drives the highlight with stick and commands and checks which button it stands on, which ones
 * get pressed and when its frame can be seen. Put makes a button that writes its name into clicks;
 * Push and Order send one input and let ticks pass; Highlighted and IsFramed read the outcome. The
 * number of ticks is part of what is tested: Order waits 4, so two in a row act as a hasty double
 * press, while Push waits 40 and the tests wait 25 or more where the player has had time to look.
 * Nodes put later lie above earlier ones, so the order of the Put calls matters.
 */
using System.Numerics;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Runtime.Widgets;

public sealed class KeyTests : IDisposable
{
    private readonly WidgetWorld ui = new();
    /// <summary>
    /// Names of the pressed buttons in the order of the presses. It begins empty in each test, as
    /// xUnit makes a new instance for each.
    /// </summary>
    private readonly List<string> clicks = [];

    /// <summary>
    /// Null while nothing is highlighted, which is also what a tap beside all buttons leads to.
    /// </summary>
    private string? Highlighted => ui.World.Keys.Highlighted?.Name;

    /// <summary>
    /// The highlight can stand on a button without its frame being shown, so the two are asked
    /// separately. Before the "Highlight" node exists this is false.
    /// </summary>
    private bool IsFramed => ui.World.Lasting.Find("Highlight")?.Children.Any(frame => frame.On) == true;

    public void Dispose() => ui.Dispose();

    [Fact]
    public void The_first_key_shows_the_highlight_and_the_next_ones_move_and_press_it()
    {
        Put("top", 0, 300);
        Put("left", -300, 0);
        Put("right", 300, 0);
        Order(Command.Confirm);
        Order(Command.Confirm);
        // The first Confirm only shows the highlight, and the second comes four ticks later, too
        // soon to press what has just been lit.
        Assert.Equal(("top", 0), (Highlighted, clicks.Count));
        Push(1, 0);
        Assert.Equal("right", Highlighted);
        Push(-1, 0);
        Order(Command.Confirm);
        Assert.Equal(["left"], clicks);
        // Nothing lies there, so the tap presses no button and only takes the highlight away.
        ui.Tap(0, -800);
        Assert.Null(Highlighted);
    }

    /// <summary>Opened with a finger and left with Escape.</summary>
    [Fact]
    public void No_frame_flashes_on_a_page_that_the_first_key_leaves()
    {
        Put("start", 0, 300);
        var dialog = ui.Put<Image>("veil", 0, 0, 1080, 1920).Node;
        Put("buy", 0, -300, dialog);
        var close = Put("close", 300, 600, dialog);
        close.back = true;
        close.Clicked += () => dialog.On = false;
        ui.Tap(0, -800);
        ui.Tick(30);
        // Set by hand and not through Order, whose four ticks would hide a frame that flashes in
        // between.
        ui.World.Input.Command = Command.Back;
        // Looks after each single tick until the dialog has gone, which has to happen within five.
        for (var frame = 0; dialog.On; frame++)
        {
            ui.Tick();
            Assert.True(frame < 5 && !(dialog.On && IsFramed), $"{frame}");
        }
        ui.Tick(40);
        Assert.True(IsFramed);
    }

    [Fact]
    public void A_page_that_comes_covers_the_frame_too_and_a_bubble_over_the_middle_does_not()
    {
        var gift = Put("gift", 0, 300, ui.Put<Image>("page", 0, 0, 1080, 1920).Node);
        // The bubble lies over the middle of the gift but is only 120 by 200, so the frame has to
        // stay. The reward fills the page and must hide it.
        ui.Put<Image>("bubble", 0, 300, 120, 200, ui.Put<Group>("tip", 0, 0, 1080, 1920).Node);
        var reward = ui.Put<Image>("reward", 0, 0, 1080, 1920).Node;
        reward.On = false;
        gift.Clicked += () => reward.On = true;
        Push(0, 1);
        Assert.True(IsFramed);
        ui.World.Input.Command = Command.Confirm;
        // Ends on the very tick in which the reward comes, so the frame may not outlast it by even
        // one.
        while (!reward.On)
            ui.Tick();
        Assert.False(IsFramed);
    }

    [Fact]
    public void The_frame_stays_with_a_button_that_flies_over_the_veil_behind_it()
    {
        ui.Put<Image>("veil", 0, 0, 1080, 1920);
        // Put after the veil and therefore above it. The flight from -800 to 800 crosses the whole
        // veil, and the frame is checked on each tick of it.
        var close = Put("close", 0, -800).Node;
        Push(0, 1);
        close.Motion().OffsetTo(new(0, 800), 0.1f);
        while (close.Area!.Offset.Y < 800)
        {
            ui.Tick();
            Assert.True(IsFramed);
        }
    }

    [Fact]
    public void The_frame_goes_around_an_amount_at_the_side_and_leaves_room_where_it_is_drawn_smaller()
    {
        var prize = ui.Put<Button>("prize", 0, 0, 600, 100).Node;
        var amount = ui.Put<Text>("amount", 0, 0, 600, 100, prize);
        (amount.text, amount.align, prize.Scale) = ("x10", Align.Right, new(0.7f));
        Push(0, 1);
        var frame = WidgetWorld.Edges(ui.World.Lasting.Find("Highlight")!.Children[0]);
        // The button's box would begin at -210, so a left edge above 0 shows that the frame goes
        // around the text. The box ends at 300 * 0.7 = 210 on the screen, and the frame has to
        // leave more than 5 beyond that.
        Assert.True(frame.X > 0 && frame.Z > 215, $"{frame}");
    }

    /// <summary>As "Pay" does, beside "Cancel".</summary>
    [Fact]
    public void A_Tab_leads_past_a_button_that_takes_no_press_yet()
    {
        Put("cancel", -300, 0);
        Area.Of(Put("pay", 300, 0).Node).Deaf = true;
        // The first Next shows the highlight on "cancel", the second moves to "pay" although it is
        // deaf, and the third goes round to the beginning instead of getting stuck there.
        foreach (var next in (string[])["cancel", "pay", "cancel"])
        {
            Order(Command.Next);
            Assert.Equal(next, Highlighted);
        }
    }

    [Fact]
    public void A_dialog_keeps_the_keys_and_gives_the_highlight_back()
    {
        Put("first", 0, 300);
        // This one is a way back too. It lies behind the dialog later, so a Back that reached it
        // would show up in clicks.
        Put("second", 0, 0).back = true;
        Push(0, -1);
        Push(0, -1);
        var dialog = ui.Put<Image>("veil", 0, 0, 1080, 1920).Node;
        Put("buy", 0, -300, dialog);
        var close = Put("close", 300, 600, dialog);
        close.back = true;
        close.Clicked += () => dialog.On = false;
        ui.Tick();
        // The dialog takes the highlight without a key, and gives it to "buy" and not to its way
        // back, which stands higher.
        Assert.Equal("buy", Highlighted);
        Order(Command.Next);
        Order(Command.Back);
        Assert.Equal(["close"], clicks);
        Assert.Equal("second", Highlighted);
    }

    [Fact]
    public void Between_bars_that_stay_a_page_begins_with_what_it_is_for_and_is_come_back_to_where_it_was_left()
    {
        var pages = new Dictionary<string, Node>();
        foreach (var name in (string[])["home", "gear", "heroes"])
            pages[name] = ui.Put<Image>(name, 0, 0, 1080, 1920).Node;
        Put("start", 0, 300, pages["home"]);
        var mail = Put("mail", 300, 300, pages["home"]);
        Put("wear", 0, 300, pages["gear"]);
        Leads(Put("hero", 0, -300, pages["gear"]), "heroes");
        Put("choose", 0, 300, pages["heroes"]);
        Leads(Put("back", 0, 600, pages["heroes"]), "gear").back = true;
        // The two tabs belong to no page and stay on while pages change. This one is marked as
        // home, which the last Back relies on.
        Leads(Put("homeTab", -300, -800), "home").home = true;
        Leads(Put("gearTab", 0, -800), "gear");
        var reward = ui.Put<Image>("reward", 0, 0, 1080, 1920).Node;
        reward.Add<Button>().Clicked += () => reward.On = false;
        reward.On = false;
        mail.Clicked += () => reward.On = true;
        Turn("home");
        Push(0, -1);
        Assert.Equal("start", Highlighted);
        Push(1, 0);
        Order(Command.Confirm);
        // The reward is a button itself and covers the page, so it gets the highlight. The 25
        // ticks that follow are needed before a Confirm may press it.
        Assert.Equal("reward", Highlighted);
        ui.Tick(25);
        Order(Command.Confirm);
        Assert.Equal("mail", Highlighted);
        ui.Tick(25);
        Push(0, -1);
        Order(Command.Confirm);
        // The pages have changed behind the tab, but the tab is still there and so keeps the
        // highlight.
        Assert.Equal("gearTab", Highlighted);
        Push(0, 1);
        Order(Command.Confirm);
        // The page begins with "choose" although its way back stands higher.
        Assert.Equal("choose", Highlighted);
        Order(Command.Back);
        // Back pressed the "back" button, and the gear page is entered again where it was left,
        // not at "wear".
        Assert.Equal("hero", Highlighted);
        // The gear page has no way back of its own, so this Back goes to the tab marked as home.
        // Home then begins with "start", not with "mail", where the highlight last stood on it.
        Order(Command.Back);
        Assert.Equal("start", Highlighted);

        Button Leads(Button button, string page)
        {
            button.Clicked += () => Turn(page);
            return button;
        }

        void Turn(string page)
        {
            // Switches on the named page and all others off, so one page at a time is shown.
            foreach (var (name, node) in pages)
                node.On = name == page;
        }
    }

    [Fact]
    public void A_way_back_leads_to_where_he_was_when_it_came_and_its_page_begins_anew()
    {
        var page = ui.Put<Image>("page", 0, 0, 1080, 1920).Node;
        Put("start", 0, 300, page);
        var modes = Put("modes", 0, 0, page);
        var inner = ui.Put<Image>("inner", 0, 0, 1080, 1920).Node;
        inner.On = false;
        Put("board", 0, 300, inner);
        Put("season", 0, 0, inner);
        Put("bar", 0, -800);
        var back = Put("back", 0, 600, inner);
        back.back = true;
        modes.Clicked += () => (page.On, inner.On) = (false, true);
        back.Clicked += () => (page.On, inner.On) = (true, false);
        Push(0, -1);
        Push(0, -1);
        // The second round proves both halves: "modes" gets the highlight back although Back was
        // given from "bar", and the inner page starts at "board" again although it was left
        // further down.
        for (var times = 0; times < 2; times++)
        {
            Assert.Equal("modes", Highlighted);
            Order(Command.Confirm);
            ui.Tick(25);
            Assert.Equal("board", Highlighted);
            Push(0, -1);
            Push(0, -1);
            Assert.Equal("bar", Highlighted);
            Order(Command.Back);
            ui.Tick(25);
        }
    }

    [Fact]
    public void A_page_that_is_tapped_to_go_on_is_left_once_a_prize_has_been_told_about()
    {
        var page = ui.Put<Image>("page", 0, 0, 1080, 1920).Node;
        // The page is a button as well and lies under the two prizes, so a press on it is the way
        // to go on.
        page.Add<Button>().Clicked += () => clicks.Add("page");
        Put("sword", -100, 700, page);
        Put("shield", 300, 0, page);
        Push(1, 0);
        Push(1, 0);
        Order(Command.Confirm);
        Push(1, 0);
        Order(Command.Confirm);
        Order(Command.Confirm);
        // No push comes before the third Confirm. It goes to the page instead of pressing the
        // shield a second time.
        Assert.Equal(["sword", "shield", "page"], clicks);
    }

    [Fact]
    public void A_claim_that_went_while_its_reward_was_shown_leaves_the_highlight_to_the_next_one()
    {
        Put("tab", 0, -500);
        var list = ui.Put<ScrollView>("list", 0, 0, 600, 800).Node;
        var content = ui.Put<Zone>("content", 0, 0, 600, 800, list).Node;
        for (var i = 0; i < 3; i++)
            Put($"claim{i}", 0, 300 - 200 * i, content);
        var reward = ui.Put<Image>("reward", 0, 0, 1080, 1920).Node;
        reward.Add<Button>().Clicked += () => reward.On = false;
        reward.On = false;
        var last = content.Find("claim2")!;
        // The claim goes off in the same press that brings the reward, so the highlight has no old
        // place to return to when the reward closes.
        last.Get<Button>()!.Clicked += () => (last.On, reward.On) = (false, true);
        Push(0, 1);
        Push(0, 1);
        Order(Command.Confirm);
        Assert.Equal("reward", Highlighted);
        // The same key in one breath doesn't press it away unseen.
        Order(Command.Confirm);
        Assert.Equal("reward", Highlighted);
        ui.Tick(25);
        Order(Command.Confirm);
        // "claim1" is the nearest one left in the list. The highlight doesn't fall back to "tab",
        // although that was put first.
        Assert.Equal("claim1", Highlighted);
    }

    [Fact]
    public void A_list_follows_the_highlight_to_its_end_and_then_lets_it_go()
    {
        var bubble = ui.Put<ClosesOutside>("bubble", 0, 800, 300, 100).Node;
        var list = PutLongList();
        // The rows stand at 525, 375 and so on down to -525 in the content, of which the view
        // shows only a third at a time.
        for (var i = 0; i < 8; i++)
            Put($"row{i}", 0, 525 - 150 * i, list.content);
        Put("below", 0, -300);
        Push(0, -1);
        Assert.True(bubble.On);
        for (var i = 1; i < 8; i++)
            Push(0, -1);
        // The highlight has left what it points at.
        Assert.False(bubble.On);
        Order(Command.Confirm);
        Assert.Equal(["row7"], clicks);
        Push(0, -1);
        Assert.Equal("below", Highlighted);
        // Tab need not go through all of it.
        Order(Command.Previous);
        Assert.Equal("row7", Highlighted);
        Order(Command.Next);
        Assert.Equal("below", Highlighted);
        Order(Command.Next);
        // With the list at its end the content has moved up by 800 and stands at 400, so row5 is
        // at -225 + 400 = 175, inside the view's 200, and row4 at 325 is out of it. Next enters
        // the list at the first row in view.
        Assert.Equal("row5", Highlighted);
        Order(Command.Previous);
        Assert.Equal("below", Highlighted);
    }

    [Fact]
    public void Enter_alone_takes_all_claims_of_a_list_which_follows()
    {
        var list = PutLongList();
        for (var i = 0; i < 8; i++)
        {
            var claim = Put($"claim{i}", 0, 525 - 150 * i, list.content);
            // A claim that was taken disappears, so the highlight has to find another one for the
            // next Confirm.
            claim.Clicked += () => claim.Node.On = false;
        }
        Put("below", 0, -300).click = "Btn_OnOtherClick";
        Push(0, -1);
        // Eight Confirms without an arrow between them have to make eight presses. The 25 ticks
        // let the highlight be seen on its new claim before the next one.
        for (var i = 0; i < 8; i++)
        {
            Order(Command.Confirm);
            ui.Tick(25);
        }
        Assert.Equal((8, "below"), (clicks.Count, Highlighted));
    }

    [Fact]
    public void The_first_key_leaves_a_list_where_a_finger_has_scrolled_it()
    {
        var list = PutLongList();
        for (var i = 0; i < 8; i++)
            Put($"row{i}", 0, 525 - 150 * i, list.content);
        Push(0, -1);
        Push(0, -1);
        ui.Tap(0, -800);
        // 1 is the end of the list, 0 its beginning. The row that had the highlight is now far out
        // of view.
        list.Value = 1;
        Push(0, -1);
        // The list itself takes the highlight, since going to the old row would scroll back what
        // the finger has chosen. Only the next push goes to a row that is in view.
        Assert.Equal((1, "list"), (list.Value, Highlighted));
        Push(0, -1);
        Assert.Equal((1, "row7"), (list.Value, Highlighted));
    }

    [Fact]
    public void A_list_that_has_nothing_more_to_press_is_read_to_its_end_with_the_highlight_on_itself()
    {
        var list = PutLongList();
        Put("row", 0, 525, list.content);
        // Nobody sees it when the highlight is on the list.
        var middle = Put("middle", 0, -100, list.content);
        middle.usable = false;
        Put("above", 0, 300);
        Put("below", 0, -300);
        Push(0, -1);
        Push(0, -1);
        for (var i = 0; Highlighted != "list"; i++)
            PushOn(i);
        // Usable again, yet Confirm must not press it: the highlight is on the list, and the
        // button inside it has no frame around it.
        middle.usable = true;
        Order(Command.Confirm);
        Assert.Empty(clicks);
        middle.usable = false;
        // Further pushes scroll the list down, and only when it has reached its end does the
        // highlight go on to "below".
        for (var i = 0; Highlighted != "below"; i++)
            PushOn(i);
        Assert.Equal(1, list.Value);
        Push(0, 1);
        Push(0, 1);
        Assert.Equal("row", Highlighted);

        void PushOn(int times)
        {
            // The pattern takes in both names, so this reads as fewer than ten pushes and a
            // highlight on either the row or the list. The limit ends the loop if the highlight
            // gets stuck.
            Assert.True(times < 10 && Highlighted is "row" or "list", Highlighted);
            Push(0, -1);
        }
    }

    [Fact]
    public void A_list_that_is_still_to_be_filled_takes_no_highlight()
    {
        var list = ui.Put<ScrollView>("list", 0, 0, 600, 400);
        // A bare node, so there is content of 1200 to scroll but no button in it. The highlight
        // stays on "above" until a row has been put in.
        var content = list.Node.Add(new Node("content"));
        (Area.Of(content).Size, list.content) = (new(600, 1200), content);
        (list.Node.On, list.Node.On) = (false, true);
        Put("above", 0, 300);
        Push(0, -1);
        Push(0, -1);
        Assert.Equal("above", Highlighted);
        Put("row", 0, 525, list.content);
        Push(0, -1);
        Assert.Equal("row", Highlighted);
    }

    [Fact]
    public void What_a_bar_covers_is_brought_out_and_never_pressed_behind_it()
    {
        var list = ui.Put<ScrollView>("list", 0, 0, 600, 800);
        (list.head, list.foot) = (200, 200);
        list.content = ui.Put<Zone>("content", 0, -400, 600, 1600, list.Node).Node;
        (list.Node.On, list.Node.On) = (false, true);
        for (var i = 0; i < 6; i++)
            Put($"row{i}", 0, 500 - 200 * i, list.content);
        ui.Put<Zone>("awning", 0, 300, 600, 200);
        ui.Put<Zone>("counter", 0, -300, 600, 200);
        Push(0, -1);
        for (var i = 0; i < 5; i++)
        {
            Assert.Equal($"row{i}", Highlighted);
            // Each row has to be scrolled clear of the zones, with its middle at least 50 away
            // from them.
            Assert.InRange(ui.World.Keys.Highlighted!.Area!.Middle.Y, -150, 150);
            Push(0, -1);
        }
        Order(Command.Confirm);
        Assert.Equal(["row5"], clicks);
    }

    [Fact]
    public void On_a_page_that_has_just_come_Enter_waits_for_a_glance_but_not_where_an_arrow_has_led()
    {
        var open = Put("open", 0, -300);
        var page = ui.Put<Image>("page", 0, 0, 1080, 1920).Node;
        page.On = false;
        Put("buy", 0, 300, page);
        Put("free", 0, 0, page);
        open.Clicked += () => page.On = true;
        Push(0, -1);
        Order(Command.Confirm);
        Order(Command.Confirm);
        Assert.Equal(("buy", 1), (Highlighted, clicks.Count));
        // One tick by hand, because the 40 ticks of Push would let the wait run out anyway. The
        // arrow moves the highlight to "free", and that is enough for the Confirm right after it.
        ui.World.Input.Stick = new(0, -1);
        ui.Tick();
        Order(Command.Confirm);
        Assert.Equal(["open", "free"], clicks);
    }

    [Fact]
    public void Enter_ends_a_line_and_leads_on_to_what_takes_it_which_a_second_one_doesnt_press_unseen()
    {
        var field = ui.Put<Image>("line", 0, 300, 600, 200).Node.Add<InputField>();
        Put("pay", 0, 0);
        Push(0, -1);
        Order(Command.Confirm);
        // Whoever has written nothing yet only wants to begin.
        ui.World.Input.Typed = "\n";
        // Enter reaches the game twice, as a typed line break and as a command, so the tests set
        // both.
        Order(Command.Confirm);
        Assert.True(field.Writing);
        ui.World.Input.Typed = "A";
        ui.Tick();
        // The first Enter ends the line and moves the highlight to "pay". The second follows at
        // once and must not press it, so clicks stays empty.
        for (var times = 0; times < 2; times++)
        {
            ui.World.Input.Typed = "\n";
            Order(Command.Confirm);
        }
        Assert.Equal(("pay", false, 0), (Highlighted, field.Writing, clicks.Count));
        ui.Tick(25);
        Order(Command.Confirm);
        Assert.Equal(["pay"], clicks);
    }

    [Fact]
    public void A_stick_that_was_steering_moves_nothing_until_it_is_let_go()
    {
        Put("first", 0, 300);
        Put("second", 0, 0);
        ui.World.Input.Stick = new(0, -1);
        // Claims the stick for steering. It stays pushed down to the end of the test, yet the
        // highlight only appears on "first" and isn't moved on to "second".
        ui.World.Keys.TakeStick();
        ui.Tick();
        Assert.Null(Highlighted);
        ui.Tick(60);
        Assert.Equal("first", Highlighted);
    }

    [Fact]
    public void A_veil_over_what_was_tapped_anywhere_leaves_the_highlight_to_its_dialog()
    {
        // Page, veil and choice are put in this order, so the veil covers the page and the choice
        // lies above both. The veil is a button as large as the page that was pressed, but mustn't
        // inherit the highlight.
        var (page, veil, choice) = (Put("page", 0, 0), Put("veil", 0, 0), Put("choice", 0, -300));
        page.Node.Area!.Size = veil.Node.Area!.Size = new(1080, 1920);
        veil.Node.On = choice.Node.On = false;
        page.Clicked += () => veil.Node.On = choice.Node.On = true;
        Push(0, 1);
        Order(Command.Confirm);
        ui.Tick(30);
        Assert.Equal("choice", Highlighted);
    }

    [Fact]
    public void An_arrow_that_is_held_when_a_page_comes_chooses_nothing_there_before_it_is_let_go()
    {
        var open = Put("open", 0, -300);
        var page = ui.Put<Image>("page", 0, 0, 1080, 1920).Node;
        page.On = false;
        Put("buy", 0, 300, page);
        Put("decline", 0, 0, page).Node.Area!.Size = new(300, 100);
        open.Clicked += () => page.On = true;
        Push(0, 1);
        // Held from before the page comes until well after it. "buy" stands above "decline", so if
        // the held stick counted, the highlight would be on "buy" by then.
        ui.World.Input.Stick = new(0, 1);
        Order(Command.Confirm);
        ui.Tick(60);
        Assert.Equal("decline", Highlighted);
        // No direction at all, which lets the stick go for 41 ticks. Only then does the next push
        // count.
        Push(0, 0);
        Push(0, 1);
        Assert.Equal("buy", Highlighted);
    }

    [Fact]
    public void Who_was_steering_with_short_pushes_moves_nothing_before_he_can_see_the_highlight()
    {
        Put("continue", 0, 300);
        Put("leave", 0, 0);
        ui.World.Input.Stick = new(0, -1);
        Steer();
        ui.World.Input.Stick = default;
        Steer();
        // Three pushes within 18 ticks. They come too soon after the steering to be meant for the
        // highlight, which must still be where it begins.
        for (var times = 0; times < 3; times++)
        {
            ui.World.Input.Stick = new(0, -1);
            ui.Tick(3);
            ui.World.Input.Stick = default;
            ui.Tick(3);
        }
        Assert.Equal("continue", Highlighted);
        ui.Tick(25);
        Push(0, -1);
        Assert.Equal("leave", Highlighted);

        void Steer()
        {
            ui.World.Keys.TakeStick();
            ui.Tick();
        }
    }

    [Fact]
    public void After_steering_a_page_begins_anew()
    {
        var pause = ui.Put<Image>("pause", 0, 0, 1080, 1920).Node;
        Put("continue", 0, 300, pause);
        Put("leave", 0, 0, pause).Clicked += () => pause.On = false;
        Push(0, -1);
        Push(0, -1);
        Order(Command.Confirm);
        Assert.Equal(["leave"], clicks);
        ui.World.Keys.TakeStick();
        // The page was left on "leave". After Forget it must open with "continue" again.
        ui.World.Keys.Forget();
        ui.Tick();
        pause.On = true;
        ui.Tick();
        Assert.Equal("continue", Highlighted);
    }

    [Fact]
    public void The_highlight_stands_already_on_what_is_still_deaf_and_moves_once_it_hears()
    {
        var page = ui.Put<Image>("page", 0, 0, 1080, 1920).Node;
        Put("first", 0, 300, page);
        Put("second", 0, 0, page);
        // Set on the page but meant for the buttons in it: Confirm presses none of them, and the
        // arrow doesn't move the highlight either.
        page.Area!.Deaf = true;
        Push(0, -1);
        Push(0, -1);
        Order(Command.Confirm);
        Assert.Equal(("first", 0), (Highlighted, clicks.Count));
        page.Area.Deaf = false;
        Push(0, -1);
        Order(Command.Confirm);
        Assert.Equal(["second"], clicks);
    }

    [Fact]
    public void What_is_deaf_takes_neither_keys_nor_the_finger_and_hides_what_lies_behind()
    {
        Put("behind", 0, 0);
        var dialog = ui.Put<Image>("veil", 0, 0, 1080, 1920).Node;
        Put("front", 0, 0, dialog).back = true;
        dialog.Area!.Deaf = true;
        Order(Command.Back);
        ui.Tap(0, 0);
        // "behind" stands at the very same place. Its absence here shows that a deaf dialog still
        // keeps a tap from going through.
        Assert.Empty(clicks);
    }

    [Fact]
    public void Escape_pressed_twice_leads_back_twice_but_closes_nothing_that_it_has_just_opened()
    {
        var pause = Put("pause", 300, 800);
        var (page, dialog) = (Page("page"), Page("dialog"));
        pause.back = true;
        pause.Clicked += () => page.On = true;
        // The dialog was put last and lies on top, so the first Back closes it and the second one
        // the page, without a pause between them.
        Order(Command.Back);
        Order(Command.Back);
        Assert.Equal((false, false), (page.On, dialog.On));
        // With both gone, Back presses "pause", which opens the page again. The Back after it
        // comes too early and must leave it open; the one after 25 ticks closes it.
        Order(Command.Back);
        Order(Command.Back);
        Assert.True(page.On);
        ui.Tick(25);
        Order(Command.Back);
        Assert.False(page.On);

        Node Page(string name)
        {
            var node = ui.Put<Image>(name, 0, 0, 1080, 1920).Node;
            var close = Put("close", 0, 600, node);
            close.back = true;
            close.Clicked += () => node.On = false;
            return node;
        }
    }

    [Fact]
    public void A_bubble_that_a_key_opened_stays_and_is_the_first_to_go_back()
    {
        var bubble = ui.Put<ClosesOutside>("bubble", 0, 400, 300, 100).Node;
        bubble.On = false;
        var button = Put("item", 0, 0);
        button.back = true;
        button.Clicked += () => bubble.On = true;
        Order(Command.Confirm);
        Assert.True(bubble.On);
        // The item is a way back as well, but the open bubble comes first. That clicks still holds
        // one name shows that the item wasn't pressed again.
        Order(Command.Back);
        Assert.False(bubble.On);
        Assert.Single(clicks);
    }

    private Button Put(string name, float x, float y, Node? parent = null)
    {
        var button = ui.PutButton(name, x, y, parent);
        // Lets the tests see a press by its name. What the press does on the page is added by the
        // test as a further listener.
        button.Clicked += () => clicks.Add(name);
        return button;
    }

    /// <summary>A window onto something three times as long.</summary>
    private ScrollView PutLongList()
    {
        var list = ui.Put<ScrollView>("list", 0, 0, 600, 400);
        // The content's top is at -400 + 600 = 200, level with the top of the view, so the list
        // begins unscrolled. It is set after the view was put, so the view is then switched off
        // and on to start with it.
        list.content = ui.Put<Zone>("content", 0, -400, 600, 1200, list.Node).Node;
        (list.Node.On, list.Node.On) = (false, true);
        return list;
    }

    private void Push(float x, float y)
    {
        // One tick in the direction makes one step. Letting go before the wait keeps a held stick
        // from making more.
        ui.World.Input.Stick = new(x, y);
        ui.Tick();
        ui.World.Input.Stick = Vector2.Zero;
        ui.Tick(40);
    }

    private void Order(Command command)
    {
        ui.World.Input.Command = command;
        // Enough ticks for the command to take effect, but too few for something new to count as
        // seen.
        ui.Tick(4);
    }
}
