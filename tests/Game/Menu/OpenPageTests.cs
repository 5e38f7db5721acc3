using Tovik.Samples;

namespace Tovik.Tests.Game.Menu;

/// <summary>The player looks at one page while the account changes under it.</summary>
[Trait("Category", "Slow")]
public sealed class OpenPageTests : MenuTest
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
        ["fund"] = () => MainWindow.Instance!.ShowPanel(MenuPanel.Foundation),
        ["piggy bank"] = () => UI.ShowDlg(UIDlgId.PiggBank, true),
        ["pass"] = () => UI.ShowDlg(UIDlgId.LoopPass),
        ["event"] = () => UI.ShowDlg(UIDlgId.ActivityGift),
        ["ticket raffle"] = () => UI.ShowDlg(UIDlgId.NewRaffle),
        ["spend board"] = () => UI.ShowDlg(UIDlgId.PaidLeaderboardDlg),
        ["letters"] = () => UI.ShowDlg(UIDlgId.Mail),
        ["a piece of gear"] = () => UI.ShowDlg(UIDlgId.Equipment, SampleAccount.Look(turn => turn.Of<Tovik.Server.Equipment>().pieces[0].id)),
        ["a hero's strength"] = () => UI.ShowDlg(UIDlgId.HeroLevelUp, PlayerDataMgr.Instance.CurSkinId),
        ["chests of the stages"] = () => UI.ShowDlg(UIDlgId.StageAward),
        ["rune forge"] = () => UI.ShowDlg(UIDlgId.RuneCompose),
        ["pets to take apart"] = () => UI.ShowDlg(UIDlgId.PetDecompose),
        ["pets to join"] = () => UI.ShowDlg(UIDlgId.PetCompose),
        ["refinery"] = () => UI.ShowDlg(UIDlgId.Refining),
        ["chapter gifts"] = () => UI.ShowDlg(UIDlgId.ChapterGift),
        ["first gift"] = () => UI.ShowDlg(UIDlgId.FirstGift),
        ["forge"] = () => UI.ShowDlg(UIDlgId.Compose),
        ["tree"] = () => UI.ShowDlg(UIDlgId.Tree),
        ["altar"] = () => UI.ShowDlg(UIDlgId.Altar),
        ["stars of the box stages"] = () => UI.ShowDlg(UIDlgId.BoxStageAward),
        ["number board's tasks"] = () => UI.ShowDlg(UIDlgId.MiniGames2048TaskDlg),
        ["equipment"] = () => Role(UIRolePanel.RolePageType.Equipment),
        ["heroes"] = () => Role(UIRolePanel.RolePageType.Hero),
        ["runes"] = () => Role(UIRolePanel.RolePageType.Rune),
        ["relics"] = () => Role(UIRolePanel.RolePageType.Relics),
        ["talents"] = () => SampleMenu.Open(UIMenuBar.MenuType.Talent),
        ["pets"] = () => SampleMenu.Open(UIMenuBar.MenuType.Pet),
        ["card of the player"] = () => UI.ShowTip(UITipId.RoleInfo),
        ["box stages"] = () => EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.BoxStage),
    };

    /// <summary>After a day on which he has done whatever it offers.</summary>
    [Fact]
    public void At_midnight_each_shows_the_new_day() => LookAtAll((game, page, _) =>
    {
        // A week has gone by while the machine slept.
        game.Server.Clock.Move(TimeSpan.FromDays(page.StartsWith("season") ? 7 : 1));
        game.Live(1);
        // What greets him on a page of the menu.
        if (page != "sign-in")
            UI.HideDlg(UIDlgId.SignIn);
    });

    /// <summary>The server has done all sorts of things whose answers never came.</summary>
    [Fact]
    public void After_lost_answers_each_shows_what_he_has() => LookAtAll((game, _, spend) =>
    {
        game.Server.Clock.Move(TimeSpan.FromHours(2));
        spend();
        SampleAccount.Change(_ => { });
        game.Live(1);
    });

    /// <summary>Each page must show what it shows when it is opened after a new login.</summary>
    private static void LookAtAll(Action<GameWorld, string, Action> change)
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
            Spend();
            Restart(game);
            open();
            game.Live(1);
            var before = Look(game);
            change(game, name, Spend);
            UI.HideTip(UITipId.VipUpTip);
            game.Live(0.3f);
            var seen = Look(game);

            Restart(game);
            open();
            game.Live(1);
            var told = Look(game);
            if (!seen.SetEquals(told))
                faults.Add($"{name}: shows {string.Join(" | ", seen.Except(told))}, but it is {string.Join(" | ", told.Except(seen))}{(seen.SetEquals(before) ? " (as before)" : "")}");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Spend()
        {
            player.LogIn();
            foreach (var item in (ReadOnlySpan<Item>)[new(1, 500), new(2, 20_000), new(3, 2), new(4, 2)])
                player.Grant(item.id, item.num);
            spender.Spend();
        }
    }

    /// <summary>Only a new login tells all that the account has.</summary>
    private static void Restart(GameWorld game)
    {
        SampleAccount.Change(_ => { });
        SampleMenu.Open();
        game.Live(0.3f);
        UI.HideAllDlgAndTip();
    }

    private static void Role(UIRolePanel.RolePageType page)
    {
        SampleMenu.Open(UIMenuBar.MenuType.Equipment);
        UI.Node.Find<UIRolePanel>()!.SelectPage(page);
    }

    private static T Over<T>(UIDlgId dialog) where T : Component
    {
        UI.ShowDlg(dialog);
        return UI.Node.Find<T>()!;
    }

    /// <summary>All words but the clocks, and all pictures but the red points, of which some call.</summary>
    private static HashSet<string> Look(GameWorld game)
    {
        var seen = new HashSet<string>();
        foreach (ref readonly var widget in game.World.Canvases.Walk())
            if (widget.Widget is Text text && text.ToString() is not [.., ':', >= '0' and <= '9', _])
                seen.Add($"{text.Node.Parent!.Name}/{text.Node.Name} \"{text}\"");
            else if (widget.Widget is Image image && !image.Node.Name.EndsWith("point", StringComparison.OrdinalIgnoreCase))
                seen.Add($"{image.Node.Parent?.Name}/{image.Node.Name}{(image.grey ? " in grey" : "")}");
        return seen;
    }
}
