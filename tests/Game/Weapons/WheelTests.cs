/*
 * Tests the prize wheel of a chest on two levels. Some tests call HorseLamp directly and check
 * which lamps of the ring it lets win; the others open the dialog in a running battle, tap its
 * buttons and compare what it shows with the run's gold and option levels. Each test gets its own
 * battle, since xUnit makes a new instance per case, and raises options before it draws or opens,
 * because the prizes depend on the levels reached by then.
 */
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Weapons;

/// <summary>The wheel of a chest.</summary>
public sealed class WheelTests : IDisposable
{
    private const int Gun = 18;
    private const int Thunder = 3;
    private const int ThundersPartner = 103;

    private readonly BattleWorld battle = new(3);
    private readonly RunHorseLampDlg dlg;

    public WheelTests()
    {
        battle.Play(1);
        dlg = UIMgr.Instance.Node.Find<RunHorseLampDlg>()!;
    }

    /// <summary>
    /// Fetched anew on each use, like the sum of levels below it, so a comparison before and after
    /// a spin reads the current state.
    /// </summary>
    private static TovikOptionsMgr Options => TovikOptionsMgr.Instance;
    private static int Levels => Options.GetTovikOptionStrList_Weapon().Concat(Options.GetTovikOptionStrList_Attribute()).Sum(option => option.level);

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// In these cases the prizes come in ones, threes or fives, the largest that fits into both the
    /// number asked and the levels left up to 5. From level 1 four are left, so 5 asked gives 3;
    /// from level 3 two are left, so it gives 1.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 3)]
    [InlineData(1, 5, 3)]
    [InlineData(2, 5, 3)]
    [InlineData(3, 5, 1)]
    [InlineData(4, 3, 1)]
    public void A_chest_gives_no_more_than_can_still_rise(int level, int asked, int given)
    {
        Raise(Gun, level);
        var ring = Options.HorseLamp(asked, out var won);
        // The winning lamps lie side by side on a ring of 16 and wrap at its end: from lamp 15,
        // three prizes are 15, 0 and 1.
        Assert.Equal(Enumerable.Range(won[0], given).Select(lamp => lamp % 16), won);
        Assert.All(ring, type => Assert.Equal(Gun, type));
    }

    [Fact]
    public void A_last_form_comes_first_and_no_option_rises_beyond_its_end()
    {
        Raise(Gun, 4);
        Raise(Thunder, 5);
        Raise(ThundersPartner, 2);
        // Drawing raises nothing, so all fifty draws start from the same levels and must bring the
        // same five prizes.
        for (var i = 0; i < 50; i++)
        {
            var ring = Options.HorseLamp(5, out var won);
            Assert.Equal(Thunder, ring[won[0]]);
            // Gun has one level left (4 to 5) and the partner three (2 to 5); with Thunder's last
            // form that makes exactly five. Sorting by type number gives 3, 18, 103.
            Assert.Equal([Thunder, Gun, ThundersPartner, ThundersPartner, ThundersPartner], won.Select(lamp => ring[lamp]).Order());
        }
    }

    [Fact]
    public void With_nothing_left_to_raise_it_heals()
    {
        Raise(Gun, 5);
        Assert.All(Options.HorseLamp(5, out var won), type => Assert.Equal(OptionKind.Heal, type));
        Assert.Single(won);
        Open(5);
        battle.GetPast();
        Assert.InRange(BattleWorld.Run.GameGold, 100, 199);
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void The_shortest_spin_shows_all_its_gold_and_one_key_goes_on()
    {
        Open(1);
        battle.Play(0.7f);
        battle.Tap("runBtnGo");
        battle.Play(3.6f);
        Assert.True(dlg.loadPanel.On);
        Assert.Equal($"{BattleWorld.Run.GameGold}", dlg.goldText.ToString());
        battle.World.Input.Stick = System.Numerics.Vector2.UnitX;
        battle.Play(2.5f);
        Assert.Equal(dlg.continueBtnGo, battle.World.Keys.Highlighted);
    }

    [Theory]
    [InlineData(1, 3, 20)]
    [InlineData(3, 5, 144)]
    [InlineData(5, 7, 30)]
    public void The_light_stops_on_the_prizes_in_its_time_at_any_frame_rate(int prizes, float seconds, int rate)
    {
        Raise(Thunder, 1);
        Open(prizes);
        battle.Play(0.7f);
        battle.Tap("runBtnGo");
        var (time, lit) = (0f, new List<UIHorseLampItem>());
        // The lit lamps are noted before each tick, so after the loop the list holds the last
        // picture before the prizes were marked. The limit of 20 seconds ends a spin that never
        // stops.
        for (; !dlg.itemList.Exists(lamp => lamp.selectGo.Node.On) && time < 20; time += 1f / rate)
        {
            lit = dlg.itemList.FindAll(lamp => lamp.farmeImage.Node.On && lamp.farmeImage.color.A > 0.5f);
            battle.World.Tick(1f / rate);
        }
        Assert.InRange(time, seconds - 0.5f, seconds + 0.5f);
        battle.Play(1);
        Assert.Equal(prizes, lit.Count);
        Assert.Equal(lit, dlg.itemList.FindAll(lamp => lamp.selectGo.Node.On));
    }

    [Fact]
    public void A_chest_on_the_field_is_spun_and_skipped_by_touch_and_the_run_goes_on_at_its_speed()
    {
        Raise(Thunder, 1);
        GameManager.Instance.SetTimeScale_Init(2);
        var before = Levels;
        EnemyDropSpawner.Instance.SpawnerDrop_Item(211, BattleWorld.Hero.Node.Position);
        EnemyDropSpawner.Instance.propList[^1].Get<PropTrigger>()!.Collect();
        battle.Until(() => dlg.Node.On);
        // The gold is already the run's when the dialog opens, while the options rise only later:
        // the levels are still unchanged in the middle of the spin.
        var gold = BattleWorld.Run.GameGold;
        Assert.InRange(gold, 300, 399);
        battle.Play(0.7f);
        battle.Tap("runBtnGo");
        battle.Play(1.6f);
        Assert.Equal((before, 0), (Levels, GameTime.Scale));
        battle.Tap("skipBtnGo");
        Assert.Equal(gold.ToString(), dlg.goldText.ToString());
        battle.Play(12);
        battle.Tap("continueBtnGo");
        Assert.Equal((before + 5, true, 2), (Levels, GameManager.Instance.IsPlaying, GameTime.Scale));
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void The_finger_that_was_steering_does_not_start_it()
    {
        Open(1);
        battle.Play(0.7f);
        // The first opening only tells where the button lies. In the second the finger comes down
        // after 0.45 s, sooner than the 0.7 s the other tests wait before a tap, and stays down.
        var place = dlg.runBtnGo.Area!.Place;
        UIMgr.Instance.HideAllDlgAndTip();
        Open(1);
        battle.Play(0.45f);
        battle.World.Input.Press(place);
        battle.Play(1);
        battle.Stand();
        Assert.True(dlg.runBtnGo.On);
    }

    private static void Open(int prizes) => UIMgr.Instance.ShowDlg(UIDlgId.RunHorseLamp, prizes);

    private static void Raise(int type, int level)
    {
        // The level must be one that the type can reach by choosing, or the loop does not end.
        while (Options.GetSkillNumByType(type) < level)
            Options.ChooseTovikOption(type);
    }
}
