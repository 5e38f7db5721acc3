/*
 * Tests the developer's panel, whose buttons change currency, hero, enemies and date. The
 * constructor opens the menu and the panel, UseAll fills the fields and presses the buttons, and
 * State takes one snapshot of everything they may alter. Whether they act depends on
 * CommonParam.isOpenTest, a static switch that each test sets first. The server is made here and
 * not by the game, so Dispose ends both.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Online;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Developer;

public sealed class TestPanelTests : IDisposable
{
    private const int Gold = 2;

    private readonly TestServer server = TestServer.InMemory(developer: true, ConfigAssetsMgr.BuiltIn);
    private readonly GameWorld game;
    private readonly FlakyLine line;

    public TestPanelTests()
    {
        game = GameWorld.Menu(5, server: server);
        // Attached once the menu has loaded, before any button of the panel is pressed.
        line = new();
        MainWindow.Instance!.ShowPanel(MenuPanel.Test);
        game.Live(0.2f);
    }

    private static UITestPanel Panel => UIMgr.Instance.Node.Find<UITestPanel>()!;

    /// <summary>
    /// Here is the client's gold and Stored the server's. Day holds the year of the server's clock,
    /// not a day.
    /// </summary>
    private static (int Here, int Stored, int Day, float Enemies, int Hp, bool Perks) State => (
        CurrencyMgr.Instance.GetTokensById(Gold), SampleAccount.Look(turn => turn.Ledger.Held(Gold)), SampleAccount.Look(turn => turn.Now.Year),
        EnemySpawnerMgr.Instance.TestEnemyMul, PlayerDataMgr.Instance.playerBaseHp, PlayerDataMgr.Instance.Param_IsAllHeroEntry);

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void With_the_switch_each_line_acts()
    {
        CommonParam.isOpenTest = true;
        var before = State;
        UseAll("3000");
        // Both amounts are measured from the client's earlier gold, so the two sides must also
        // have agreed at the start.
        Assert.Equal((before.Here + 3000, before.Here + 3000, 2f, true), (State.Here, State.Stored, State.Enemies, State.Perks));
        // 3000 days are a little over eight years, so the year must have risen by at least 5.
        Assert.True(State.Day >= before.Day + 5 && State.Hp >= 3000);
    }

    [Theory]
    [InlineData(false, "3000")]
    [InlineData(true, "many")]
    public void Without_the_switch_or_without_a_number_nothing_happens(bool isOpenTest, string text)
    {
        CommonParam.isOpenTest = isOpenTest;
        var before = State;
        UseAll(text);
        // Pressed only with the switch off, where it too must do nothing.
        if (!isOpenTest)
            game.Tap("wipe");
        // The perks button needs no number, so with the switch on it still acts although the text
        // is no number.
        Assert.Equal(before with { Perks = isOpenTest }, State);
        Assert.Empty(line.Heard(Op.GetPropTest).Concat(line.Heard(Op.GameData)));
    }

    [Fact]
    public void A_new_date_brings_its_day_at_once_and_events_open_by_it()
    {
        CommonParam.isOpenTest = true;
        SampleAccount.Change(turn =>
        {
            turn.Of<Tovik.Server.Stages>().Reach(turn, 8);
            turn.Of<Tovik.Server.Schedule>().firstDays[7] = turn.Today;
        });
        // The count is emptied and the bank bought so that the new day has something to reset: the
        // count returns to 5 and the purchase is forgotten.
        PowMgr.Instance.m_SurplusExchangeNum_Ad = 0;
        ShopDataMgr.Instance.LoadingLocalPositionData();
        ShopDataMgr.Instance.BuyBiggBank();
        Assert.False(LuckyTurntableDataMgr.Instance.IsOpen);
        // The field counts days from the statistics clock, while the server has its own date. This
        // is the number that stands for the server's present day.
        var today = (SampleAccount.Look(turn => turn.Today.Date).ToDateTime(default) - TAStatisticsControl.Now.Date).Days;
        // The first day is today and counts as day 1, so day n lies n - 1 days ahead. A day of 8,
        // for instance, would be today + 7.
        SetClock(today + SampleAccount.Look(turn => turn.Tables._ActivationConfig.Rows.First(row => row.Kind == ActivityKind.Wheel).askDay) - 1);
        Assert.Equal((5, true, false), (PowMgr.Instance.m_SurplusExchangeNum_Ad, LuckyTurntableDataMgr.Instance.IsOpen, ShopDataMgr.Instance.IsBuyPiggBank()));

        // And they close when it is set back.
        SetClock(today + 13);
        Assert.Equal((true, true, true), Events());
        SetClock(today);
        Assert.Equal((false, false, false), Events());

        static (bool Festival, bool Raffle, bool Chest) Events() => (
            SevenDayDataMgr.Instance.GetSevenActivityId() > 0, GeneralRaffleDataMgr.Instance.GetActivityRaffleIdById(0) > 0, ShopDataMgr.Instance.CheckEveryOneActivityBoxOpen());
    }

    /// <summary>
    /// Days are counted as in the field, not from the last call, so a smaller number sets the date
    /// back. The sign-in dialog is hidden in case the new day brings it up.
    /// </summary>
    private void SetClock(int days)
    {
        Panel.dayField.Value = $"{days}";
        game.Tap("setTime");
        game.Live(1);
        UIMgr.Instance.HideDlg(UIDlgId.SignIn);
        game.Live(0.2f);
    }

    private void UseAll(string text)
    {
        Panel.dayField.Value = Panel.hpField.Value = Panel.attackField.Value = Panel.itemNumField.Value = text;
        (Panel.itemIdField.Value, Panel.enemyMulField.Value) = ($"{Gold}", text.TrimEnd('0'));
        foreach (var button in (string[])["addItem", "setHero", "setEnemies", "heroPerks", "setTime"])
            game.Tap(button);
        game.Live(0.2f);
    }
}
