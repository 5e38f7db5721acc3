using Tovik.Samples;

namespace Tovik.Tests.Game.Menu;

/// <summary>The player has done whatever a day offers, and looks at one page while the next one begins.</summary>
public sealed class MidnightTests : MenuTest
{
    private static readonly Dictionary<string, Action> Pages = new()
    {
        ["first week"] = () =>
        {
            UI.ShowDlg(UIDlgId.SevenDay, SevenDayDataMgr.FirstWeek);
            UI.Node.Find<SevenDayDlg>()!.SelectPage(1);
        },
        ["daily tasks"] = () => UI.ShowDlg(UIDlgId.Task),
        ["achievements"] = () => Over<TaskDlg>(UIDlgId.Task).SelectBtn(UITaskBtn.Achievements),
        ["sign-in"] = () => UI.ShowDlg(UIDlgId.SignIn),
        ["earnings"] = () => UI.ShowDlg(UIDlgId.Offline),
        ["quick earnings"] = () => UI.ShowTip(UITipId.QuickEarning),
        ["stamina"] = () => UI.ShowTip(UITipId.Pow),
        ["calendar of the hundred draw"] = () => UI.ShowDlg(UIDlgId.HundredRaffle),
        ["daily raffle"] = () => UI.ShowDlg(UIDlgId.Raffle),
        ["bank"] = () => UI.ShowDlg(UIDlgId.InvestBank),
        ["welcome packs"] = () => UI.ShowDlg(UIDlgId.NewDaysGift),
        ["call boxes"] = () => UI.ShowDlg(UIDlgId.CallBox),
        ["VIP"] = () => UI.ShowDlg(UIDlgId.VipDlg),
        ["box privilege"] = () => UI.ShowDlg(UIDlgId.PetPrivilege),
        ["golden egg"] = () => UI.ShowDlg(UIDlgId.GoldEgg),
        ["number board"] = () => UI.ShowDlg(UIDlgId.MiniGames2048ShopDlg),
        ["season"] = () => UI.ShowDlg(UIDlgId.SeasonMode),
        ["season's tasks"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnTaskClick(),
        ["season's shop"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnGoToShopClick(),
        ["season's list"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnRankInfoShowClick(),
        ["season's rewards"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnRankAwardClick(),
        ["cards"] = () => MainWindow.Instance!.ShowPanel(MenuPanel.MonthCard),
        ["gifts"] = () => MainWindow.Instance!.ShowPanel(MenuPanel.NormalGift),
        ["shop"] = () => SampleMenu.Open(UIMenuBar.MenuType.Shop),
        ["box stages"] = () => EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.BoxStage),
    };

    [Fact]
    public void Each_open_page_shows_the_new_day_as_a_new_login_does()
    {
        using var game = GameWorld.Menu(30, has: turn =>
        {
            Audit.Prepare(turn);
            turn.Of<Tovik.Server.BoxPrivilege>().paid = turn.Now;
        });
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        var player = game.Server.Visit(SampleAccount.Name);
        var spender = new Spender(player, ConfigAssetsMgr.BuiltIn);
        var faults = new List<string>();
        foreach (var (name, open) in Pages)
        {
            player.LogIn();
            spender.Spend();
            Restart(game);
            open();
            game.Live(1);
            var yesterday = Look(game);
            // A week has gone by while the machine slept.
            game.Server.Clock.Move(TimeSpan.FromDays(name.StartsWith("season") ? 7 : 1));
            game.Live(1);
            // What greets him on a page of the menu.
            UI.HideTip(UITipId.VipUpTip);
            if (name != "sign-in")
                UI.HideDlg(UIDlgId.SignIn);
            game.Live(0.3f);
            var seen = Look(game);

            Restart(game);
            open();
            game.Live(1);
            var told = Look(game);
            if (!seen.SequenceEqual(told))
                faults.Add($"{name}: shows {string.Join(" | ", seen.Except(told))}, but it is {string.Join(" | ", told.Except(seen))}{(seen.SequenceEqual(yesterday) ? " (as yesterday)" : "")}");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Only a new login tells all that the account has.</summary>
    private static void Restart(GameWorld game)
    {
        SampleAccount.Change(_ => { });
        SampleMenu.Open();
        game.Live(0.3f);
        UI.HideAllDlgAndTip();
    }

    private static T Over<T>(UIDlgId dialog) where T : Component
    {
        UI.ShowDlg(dialog);
        return UI.Node.Find<T>()!;
    }

    /// <summary>All words but the clocks, and what is grey.</summary>
    private static List<string> Look(GameWorld game)
    {
        var seen = game.Words.FindAll(words => words is not [.., ':', >= '0' and <= '9', _]);
        foreach (ref readonly var widget in game.World.Canvases.Walk())
            if (widget.Widget is Image { grey: true } image)
                seen.Add($"grey {image.Node.Path}");
        return seen;
    }
}
