/*
 * Plays a finger, a wheel and now and then a key, and checks which buttons hear of it. Listen
 * makes a button that writes its name into said, and the tests compare that list after taps,
 * strokes and pauses. Many of them turn on time: a press can be refused on what has just appeared
 * or still moves, and Wait lets 25 ticks pass so that it counts again. Where no Wait stands
 * between two taps, that is on purpose.
 */
using Tovik.Runtime.Device;

namespace Tovik.Tests.Runtime.Widgets;

public sealed class PointerTests : IDisposable
{
    private readonly WidgetWorld world = new();
    private readonly List<string> said = [];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_click_begins_and_ends_on_the_button()
    {
        var button = Listen("button", 0, 0);
        world.Tap(20, 20);
        Assert.Equal(["button"], said);

        world.Press(0, 0);
        // Leaves the button before the release, and the stroke after it comes from outside onto
        // the button. Neither is a click, nor is a tap while the button isn't usable.
        world.Move(300, 0);
        world.Release();
        world.Press(300, 0);
        world.Move(0, 0);
        world.Release();
        button.usable = false;
        world.Tap(0, 0);
        Assert.Equal(["button"], said);
    }

    [Fact]
    public void A_stroke_on_a_button_presses_it_no_more_than_one_beside_it()
    {
        Listen("button", 0, 0);
        // The strokes end at -20 and at 60, both still on the button, which -60 shows to reach
        // that far. The short one counts as a click, the long one doesn't, so the list is the same
        // after both.
        foreach (var way in (float[])[40, 120])
        {
            world.Press(-60, 0);
            world.Move(way - 60, 0);
            world.Release();
            Assert.Equal(["button"], said);
        }
    }

    [Fact]
    public void A_button_rests_after_a_click_if_it_is_told_to()
    {
        Listen("button", 0, 0).rest = 0.5f;
        world.Tap(0, 0);
        world.Tap(0, 0);
        Assert.Single(said);
        // The clock stands still, yet the half second of rest runs out within these 36 ticks, so
        // it isn't measured in scaled time.
        world.World.Clock.Scale = 0;
        world.Tick(36);
        world.Tap(0, 0);
        Assert.Equal(2, said.Count);
    }

    [Fact]
    public void A_second_tap_presses_nothing_that_has_just_come_to_lie_there()
    {
        Listen("below", 0, 0);
        Listen("beside", 300, 0);
        var page = world.Put<Image>("page", 0, 0, 1080, 1920).Node;
        page.Add<Button>().Clicked += () => page.On = false;
        // Five taps on nearly the same spot. They close the page, and none of them may fall
        // through to "below", which then lies open under the finger.
        for (var i = 0; i < 5; i++)
        {
            world.Tap(i, 0);
            world.Tick(12);
        }
        Assert.Equal((false, 0), (page.On, said.Count));
        world.Tap(300, 0);
        Assert.Equal(["beside"], said);
        for (var i = 0; i < 10; i++)
            world.Tap(0, 0);
        // A tap elsewhere counted at once and ended the wait at the old spot, so all ten taps here
        // press "below": 1 + 10 = 11.
        Assert.Equal(11, said.Count);
    }

    [Fact]
    public void After_a_tap_on_nothing_each_page_that_comes_is_seen_before_it_takes_one()
    {
        world.Put<Image>("ground", 0, 0, 1080, 1920);
        world.Tap(0, 0);
        Listen("first", 0, 0);
        Wait();
        // The tap on the ground is long past, but this button has only just come and must be seen
        // first. The one behind it doesn't get the tap in its place.
        Listen("second", 0, 0);
        world.Tap(0, 0);
        Assert.Empty(said);
    }

    [Fact]
    public void Cells_of_a_list_and_ways_back_take_one_press_after_the_other()
    {
        var list = world.Put<ScrollView>("list", 0, 0, 400, 600).Node;
        for (var i = 0; i < 3; i++)
            GoesAway(Listen($"cell {i}", 0, 0, list));
        // The left side is evaluated first, so "back 0" is put before "back 1" and lies under it.
        // That gives the order in which they are pressed.
        GoesAway(Listen("back 0", 0, 500)).back = GoesAway(Listen("back 1", 0, 500)).back = true;
        for (var i = 0; i < 3; i++)
            world.Tap(0, 0);
        world.Tap(0, 500);
        world.Tap(0, 500);
        Assert.Equal(["cell 2", "cell 1", "cell 0", "back 1", "back 0"], said);

        static Button GoesAway(Button button)
        {
            button.Clicked += () => button.Node.On = false;
            return button;
        }
    }

    /// <summary>Also one that has just come to its end, and one that is pressed a second time in one breath.</summary>
    [Theory]
    [InlineData(9000)]
    [InlineData(1100)]
    public void A_press_that_stops_a_rolling_list_buys_nothing_there_but_Enter_does(float length)
    {
        var list = Roll(length);
        world.Tap(0, 0);
        // The tap has stopped the list, so this is where it must still stand after the wait.
        var place = list.Value;
        world.Tap(0, 0);
        Assert.Empty(said);
        Wait();
        Assert.Equal(place, list.Value, 0.02f);
        world.Tap(0, 0);
        Assert.Equal(["price"], said);

        list.Node.On = false;
        // Starts a second list rolling. The stick is pushed for single ticks so that the Confirm
        // comes while the list is still on its way, and it has to buy all the same.
        Roll(length);
        for (var times = 0; times < 2; times++)
        {
            world.World.Input.Stick = new(0, -1);
            world.Tick();
            world.World.Input.Stick = default;
            world.Tick();
        }
        world.World.Input.Command = Command.Confirm;
        world.Tick(3);
        Assert.Equal(2, said.Count);
    }

    [Fact]
    public void What_the_wheel_still_moves_is_not_bought_in_passing()
    {
        Roll(9000);
        // Lets the roll come to rest first, so that only the wheel can be the reason for the
        // refused taps.
        world.Tick(200);
        world.World.Input.Wheel = -3;
        world.Tick(8);
        world.Tap(0, 0);
        Assert.Empty(said);
        // Still too early: the time since the wheel moved the list is shorter than the wait that
        // follows.
        world.Tick(10);
        world.Tap(0, 0);
        Assert.Empty(said);
        Wait();
        world.Tap(0, 0);
        Assert.Equal(["price"], said);
    }

    [Fact]
    public void A_rolling_list_stays_where_the_wheel_then_leads_it()
    {
        var list = Roll(9000);
        world.World.Input.Wheel = 1;
        world.Tick(60);
        var place = list.Value;
        Wait();
        // Compared exactly: nothing may be left of the roll that would pull the list on from where
        // the wheel led it.
        Assert.Equal(place, list.Value);
    }

    [Fact]
    public void A_button_that_went_off_under_the_finger_comes_back_released()
    {
        var button = world.PutButton("button", 0, 0);
        button.pressed = Pictures.Find("skins/redButtonPressed");
        world.Press(0, 0);
        world.Tick(10);
        Assert.Same(button.pressed, button.Get<Image>()!.Shown);

        button.Node.On = false;
        // The release happens while the button is off, so it has to drop its pressed picture
        // without having seen the finger go.
        world.Release();
        button.Node.On = true;
        world.Tick(10);

        Assert.Null(button.Get<Image>()!.Shown);
    }

    [Fact]
    public void What_takes_presses_keeps_them_from_what_lies_behind()
    {
        Listen("behind", 0, 0);
        var veil = world.Put<Zone>("veil", 0, 0, 1080, 1920);
        world.Tap(0, 0);
        Assert.Empty(said);

        // Scaled to nothing the veil covers no point, so the tap reaches the button behind it.
        veil.Node.Scale = new(0);
        Wait();
        world.Tap(0, 0);
        veil.Node.Scale = new(1);
        veil.touch = true;
        // A group on the same node that takes no touch outweighs the zone's own touch, so the tap
        // goes through again.
        veil.Node.Add<Group>().touch = false;
        Wait();
        world.Tap(0, 0);
        Assert.Equal(["behind", "behind"], said);
    }

    [Fact]
    public void A_lifted_part_is_pressed_above_a_veil_that_comes_later()
    {
        var part = world.Put<Canvas>("part", 0, 0, 400, 400);
        Listen("lifted", 0, 0, part.Node);
        var veil = world.Put<Zone>("veil", 0, 0, 1080, 1920);
        world.Tap(0, 0);
        Assert.Empty(said);

        (part.lifted, part.order) = (true, 25);
        Wait();
        world.Tap(0, 0);
        Assert.Equal(["lifted"], said);
        // Asked for the main canvas alone, the answer is the veil: the lifted part no longer
        // counts as lying in it.
        Assert.Same(veil, world.World.Pointer.Top(new(0, 0), world.Canvas.Get<Canvas>()));

        // A negative order puts the lifted part under the veil, so the tap must add nothing.
        part.order = -1;
        world.Tap(0, 0);
        Assert.Equal(["lifted"], said);
    }

    [Fact]
    public void Content_names_the_method_of_the_nearest_component_that_has_it()
    {
        var screen = world.Put<Image>("screen", 0, 0, 1000, 1000).Node.Add<Screen>();
        Named("close", 300, "Btn_OnCloseClick");
        // The text in brackets is handed to the method: a number as int, and "this" as the node of
        // the button that was pressed.
        Named("second tab", 0, "Btn_OnTabClick(2)");
        Named("row 7", -300, "Btn_OnRowClick(this)");
        world.Tap(0, 300);
        world.Tap(0, 0);
        world.Tap(0, -300);
        Assert.Equal(["close", "tab 2", "row 7"], screen.Said);

        void Named(string name, float y, string click) => world.PutButton(name, 0, y, screen.Node).click = click;
    }

    [Fact]
    public void Scrolling_takes_the_press_from_the_button_under_the_finger()
    {
        var scroll = world.Put<ScrollView>("scroll", 0, 0, 400, 300);
        var list = world.Put<Column>("list", 0, 0, 400, 0, scroll.Node);
        (list.fit, scroll.content) = (true, list.Node);
        for (var i = 0; i < 10; i++)
            Listen($"row {i}", 0, 0, list.Node);
        // The content was set after the view had come on, so the view is switched on anew, and two
        // ticks lay out the rows.
        scroll.Node.On = false;
        scroll.Node.On = true;
        world.Tick(2);

        world.Tap(0, 100);
        world.Press(0, 100);
        // The finger moves 50 in all and stays on the list. The drag becomes a scroll, so the row
        // under it isn't pressed on release.
        world.Move(0, 140);
        world.Move(0, 150);
        world.Release();
        Assert.Equal(["row 0"], said);
        Assert.InRange(scroll.Value, 0.04f, 0.3f);

        // Rows behind the edge can't be pressed.
        world.Tap(0, 200);
        // 1 is the end of the list, which brings the last row into view at the lower edge.
        scroll.Value = 1;
        world.Tap(0, -100);
        Assert.Equal(["row 0", "row 9"], said);

        scroll.scrolls = false;
        world.World.Input.Wheel = 3;
        world.Tick(10);
        Assert.Equal(1, scroll.Value);
        scroll.scrolls = true;
        world.World.Input.Wheel = 3;
        world.Tick(60);
        Assert.InRange(scroll.Value, 0.2f, 0.5f);
    }

    [Fact]
    public void A_sideways_pager_lets_a_list_inside_it_scroll_up_and_down()
    {
        var pager = world.Put<ScrollView>("pager", 0, 0, 400, 400);
        (pager.across, pager.pages) = (true, true);
        var strip = world.Put<Row>("strip", 0, 0, 0, 400, pager.Node);
        strip.fit = true;
        pager.content = strip.Node;
        var lists = Enumerable.Range(0, 3).Select(i => world.Put<ScrollView>($"list {i}", 0, 0, 400, 400, strip.Node)).ToArray();
        foreach (var list in lists)
            list.content = world.Put<Image>("long", 0, 0, 400, 900, list.Node).Node;
        world.Canvas.On = false;
        world.Canvas.On = true;
        world.Tick(2);

        Drag(0, 100);
        // An upright drag inside the pager scrolls the list and leaves the page as it is.
        Assert.Equal((0, true), (pager.Page, lists[0].Value > 0));
        Drag(-250, 10);
        world.Tick(60);
        // Three pages have two steps between them, so the second one is at 1 / 2.
        Assert.Equal((1, 0.5f), (pager.Page, pager.Value));
        Assert.Equal(0, lists[1].Node.Area!.Place.X);

        // Who holds it still has thought better of it.
        world.Press(0, 0);
        world.Move(-30, 0);
        world.Move(-60, 0);
        // The finger rests for 20 ticks before it lets go, so the stroke has no speed left, and 60
        // of 400 is too little to turn the page.
        world.Tick(20);
        world.Release();
        world.Tick(60);
        Assert.Equal(1, pager.Page);
        // A touchpad turns by parts of a notch.
        lists[1].scrolls = false;
        // Eight quarters are two whole notches. They add up over the ticks, and as the list
        // doesn't scroll, they turn the pager back to the first page.
        for (var i = 0; i < 8; i++)
        {
            world.World.Input.Wheel = 0.25f;
            world.Tick();
        }
        Assert.Equal(0, pager.Page);

        void Drag(float x, float y)
        {
            world.Press(0, 0);
            for (var i = 1; i <= 5; i++)
                world.Move(x * i / 5, y * i / 5);
            world.Release();
        }
    }

    [Fact]
    public void A_button_that_fails_stops_no_other_listener_and_a_destroyed_one_is_let_go()
    {
        var button = Listen("button", 0, 0);
        // The node is destroyed in the middle of its own click. The press that follows must find
        // nothing there and say nothing.
        button.Clicked += button.Node.Destroy;
        world.Tap(0, 0);
        world.Press(0, 0);
        world.Release();
        Assert.Equal(["button"], said);
    }

    /// <summary>Until what has come could be seen.</summary>
    private void Wait() => world.Tick(25);

    /// <summary>A list of prices that was pushed and let go.</summary>
    private ScrollView Roll(float length)
    {
        var list = world.Put<ScrollView>("list", 0, 0, 400, 600);
        list.content = world.Put<Image>("content", 0, 0, 400, length, list.Node).Node;
        (list.Node.On, list.Node.On) = (false, true);
        // The prices are 300 high and stand 300 apart, so they cover the content without gaps and
        // a tap on the list can't miss them.
        for (var y = length / 2 - 150; y > -length / 2; y -= 300)
            Listen("price", 0, y, list.content).Node.Area!.Size = new(400, 300);
        world.Press(0, -200);
        // Ten moves carry the list up by 360. It is let go in motion and rolls on: far with a
        // length of 9000, but with 1100 it has only 1100 - 600 = 500 to go and soon meets its end.
        for (var y = -200; y < 200; y += 40)
            world.Move(0, y);
        world.Release();
        world.Tick(10);
        return list;
    }

    private Button Listen(string name, float x, float y, Node? parent = null)
    {
        var button = world.PutButton(name, x, y, parent);
        button.Clicked += () => said.Add(name);
        return button;
    }

    /// <summary>
    /// Its methods are found by the names written in the buttons' click texts, so renaming one
    /// means changing the text as well.
    /// </summary>
    private sealed class Screen : Component
    {
        public readonly List<string> Said = [];

        public void Btn_OnCloseClick() => Said.Add("close");

        public void Btn_OnTabClick(int tab) => Said.Add($"tab {tab}");

        public void Btn_OnRowClick(Node row) => Said.Add(row.Name);
    }
}
