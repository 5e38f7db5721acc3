using Tovik.Samples;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Menu;

/// <summary>The player looks at one page while the account changes under it.</summary>
[Trait("Category", "Slow")]
public sealed class OpenPageTests : MenuTest
{
    /// <summary>A day on which event and ticket raffle are on.</summary>
    private const int UsualDay = 5;

    /// <summary>The day of the calendar on which the others are.</summary>
    private static readonly Dictionary<string, int> Days = new() { [nameof(UIDlgId.LuckyTurntableDlg)] = 9, [nameof(UIDlgId.SurpriseBoxDlg)] = 18 };

    /// <summary>Each page to which a line of <see cref="Loads"/> leads, and all others that show what changes.</summary>
    private static readonly Dictionary<string, Action> Pages = new(Loads.All.Select(load => load.LeadsTo)
        .Where(page => page.Id is UIDlgId or UITipId or MenuPanel).DistinctBy(page => page.Id).Select(page => KeyValuePair.Create($"{page.Id}", () => page.Open())))
    {
        ["first week"] = () =>
        {
            UI.ShowDlg(UIDlgId.SevenDay, SevenDayDataMgr.FirstWeek);
            UI.Node.Find<SevenDayDlg>()!.SelectPage(1);
        },
        ["achievements"] = () => Over<TaskDlg>(UIDlgId.Task).SelectBtn(UITaskBtn.Achievements),
        ["sign-in"] = () => UI.ShowDlg(UIDlgId.SignIn),
        ["quick earnings"] = () => UI.ShowTip(UITipId.QuickEarning),
        ["stamina"] = () => UI.ShowTip(UITipId.Pow),
        ["box privilege"] = () => UI.ShowDlg(UIDlgId.PetPrivilege),
        ["golden egg"] = () => UI.ShowDlg(UIDlgId.GoldEgg),
        ["number board"] = () => UI.ShowDlg(UIDlgId.MiniGames2048ShopDlg),
        ["season's tasks"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnTaskClick(),
        ["season's shop"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnGoToShopClick(),
        ["season's list"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnRankInfoShowClick(),
        ["season's rewards"] = () => Over<SeasonModeDlg>(UIDlgId.SeasonMode).Btn_OnRankAwardClick(),
        ["shop"] = () => SampleMenu.Open(UIMenuBar.MenuType.Shop),
        ["piggy bank"] = () => UI.ShowDlg(UIDlgId.PiggBank, true),
        ["pass"] = () => UI.ShowDlg(UIDlgId.LoopPass),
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
        ["number board's tasks"] = () => UI.ShowDlg(UIDlgId.MiniGames2048TaskDlg),
        ["equipment"] = () => Role(UIRolePanel.RolePageType.Equipment),
        ["heroes"] = () => Role(UIRolePanel.RolePageType.Hero),
        ["runes"] = () => Role(UIRolePanel.RolePageType.Rune),
        ["relics"] = () => Role(UIRolePanel.RolePageType.Relics),
        ["talents"] = () => SampleMenu.Open(UIMenuBar.MenuType.Talent),
        ["pets"] = () => SampleMenu.Open(UIMenuBar.MenuType.Pet),
        ["box stages"] = () => EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.BoxStage),
    };

    public static TheoryData<string> Names => [.. Pages.Keys];

    /// <summary>After a day on which he has done whatever it offers.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void At_midnight_it_shows_the_new_day(string page) => LookAt(page, (game, _) =>
    {
        // A week has gone by while the machine slept.
        game.Server.Clock.Move(TimeSpan.FromDays(page.StartsWith("season", StringComparison.OrdinalIgnoreCase) ? 7 : 1));
        game.Live(1);
        // What greets him on a page of the menu.
        if (page != "sign-in")
            UI.HideDlg(UIDlgId.SignIn);
    });

    /// <summary>The server has done all sorts of things whose answers never came.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void After_lost_answers_it_shows_what_he_has(string page) => LookAt(page, (game, spend) =>
    {
        game.Server.Clock.Move(TimeSpan.FromHours(2));
        spend();
        SampleAccount.Change(_ => { });
        game.Live(1);
    });

    /// <summary>The page must show what it shows when it is opened after a new login.</summary>
    private static void LookAt(string page, Action<GameWorld, Action> change)
    {
        using var game = GameWorld.Menu(30, has: Grown.At(30).Equip + (Action<Turn>)(turn =>
        {
            Audit.Prepare(turn);
            turn.Of<Tovik.Server.BoxPrivilege>().paid = turn.Now;
        }));
        game.World.Clock.Utc = () => game.Server.Clock.GetUtcNow().UtcDateTime;
        game.Server.Clock.Move(TimeSpan.FromDays(Days.GetValueOrDefault(page, UsualDay) - 1));
        var player = game.Server.Visit(SampleAccount.Name);
        var spender = new Spender(player, ConfigAssetsMgr.BuiltIn);
        Spend();
        var before = Show();
        change(game, Spend);
        UI.HideTip(UITipId.VipUpTip);
        game.Live(0.3f);
        var seen = Look(game);
        var told = Show();
        Assert.True(seen.SetEquals(told),
            $"shows {string.Join(" | ", seen.Except(told))}, but it is {string.Join(" | ", told.Except(seen))}{(seen.SetEquals(before) ? " (as before)" : "")}");

        HashSet<string> Show()
        {
            Restart(game);
            Pages[page]();
            game.Live(1);
            return Look(game);
        }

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
    internal static HashSet<string> Look(GameWorld game)
    {
        var seen = new HashSet<string>();
        foreach (ref readonly var widget in game.World.Canvases.Walk())
        {
            // What was won is counted when its counter comes in sight.
            if (widget.Widget.Node.Up<CountingShow>() != null)
                continue;
            if (widget.Widget is Text text && text.ToString() is not [.., ':', >= '0' and <= '9', _])
                seen.Add($"{text.Node.Parent!.Name}/{text.Node.Name} \"{text}\"");
            else if (widget.Widget is Image image && !image.Node.Name.EndsWith("point", StringComparison.OrdinalIgnoreCase))
                seen.Add($"{image.Node.Parent?.Name}/{image.Node.Name}{(image.grey ? " in grey" : "")}");
        }
        return seen;
    }
}
