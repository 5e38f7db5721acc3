/*
 * Lists the moments to be pictured, each as a recipe that does nothing until its Open action is
 * run. Stops joins the hand-made samples and the effects, then adds a plain stop for each screen
 * in the library that no sample covers, which Open shows by the kind of its window. The actions
 * work on the game's shared managers, so they change game state and need a world that is ready.
 * Many set that state first and open the screen last.
 */
namespace Tovik.Tests.Window;

/// <summary>
/// A moment worth a picture: how to get there, and how many seconds later it is at its best. Some screens are meant to be
/// hidden.
/// </summary>
internal sealed record Stop(string Name, Action Open, float After = 1.2f, bool Hidden = false);

/// <summary>
/// Every screen that has a file of its own, one of those that haven't, and the effects of the overlay. A screen that needs
/// an argument to look like something has a sample here.
/// </summary>
internal static class Tour
{
    /// <summary>
    /// Looked up on each use, so an action meets the manager that is there when it runs, not the
    /// one from when the list was built.
    /// </summary>
    private static UIMgr UI => UIMgr.Instance;

    private static UIDynamicEffectMgr Overlay => UIDynamicEffectMgr.Instance;

    public static IEnumerable<Stop> Stops()
    {
        // Made into a list at once, because the loop below both searches it and adds to it.
        var samples = Samples().Concat(Effects()).ToList();
        // A screen counts as covered if the name of a stop begins with its own: ResultScreen-won
        // and ResultScreen-lost both cover ResultScreen, so no plain stop is added for it. The
        // loop variable is new in each round, so each action keeps its own screen.
        foreach (var screen in Library.Group("screens"))
            if (!samples.Exists(stop => stop.Name.StartsWith(screen.Name, StringComparison.Ordinal)))
                samples.Add(new(screen.Name, () => Open(screen)));
        return samples;
    }

    private static void Open(Template screen)
    {
        // Windows, dialogs and tips each have their own call and their own type of id, and the id
        // is read from the window component on the template's model.
        switch (screen.Model.Get<AbstractUIWindow>())
        {
            case NewUIWindow window:
                UI.ChangeWindow(window.window);
                break;
            case NewUIDlg dlg:
                UI.ShowDlg(dlg.dlg);
                break;
            case NewUITip tip:
                UI.ShowTip(tip.tip);
                break;
            default:
                // There is no id to open it by here, so an instance is made directly under the UI
                // node.
                screen.Make(UI.Node);
                break;
        }
    }

    private static void Daily(UITipId id)
    {
        // The list is replaced and not added to, so it holds just these two entries however often
        // this is called. It is set before the tip opens.
        PlayerDataMgr.Instance.buffEntryList = [9003, 8004];
        UI.ShowTip(id);
    }

    /// <summary>
    /// The parameter is typed as object, so that a whole list from Items travels as one argument.
    /// </summary>
    private static void Tip(UITipId id, object argument) => UI.ShowTip(id, Params.Factory.Create(argument));

    /// <summary>
    /// A name has to begin with that of the screen's file, or Stops would add a plain stop for the
    /// same screen. What follows the hyphen only tells variants apart. A number after the action
    /// replaces the usual 1.2 seconds where a screen needs longer.
    /// </summary>
    private static IEnumerable<Stop> Samples() =>
    [
        new("EmptyScreen", () => UI.ShowDlg(UIDlgId.SevenDay)),
        new("GameContiueScreen", () =>
        {
            // The tip is shown over the main window, so that one is opened first.
            UI.ChangeWindow(UIWindowID.Main);
            UI.ShowTip(UITipId.GameContiue);
        }),
        new("MaskScreen", () => UI.ShowTip(UITipId.Mask), Hidden: true),
        new("ResultScreen-won", () => UI.ShowDlg(UIDlgId.Result, Params.Factory.Create(true)), 2),
        new("ResultScreen-lost", () => UI.ShowDlg(UIDlgId.Result, Params.Factory.Create(false)), 2),
        new("WaitingScreen", () => UI.ShowTip(UITipId.Waiting, Params.Factory.Create(5))),
        new("AwardScreen-1", () => Tip(UITipId.Award, Items((1, 60), (2, 2400), (3, 1), (101, 5)))),
        new("AwardScreen-2", () => Tip(UITipId.Award, Items((1, 60), (2, 2400), (3, 1), (101, 5), (6, 10), (1010105, 1), (401, 1))), 1.6f),
        new("AwardScreen-3", () => Tip(UITipId.Award, Items([.. Enumerable.Range(1, 7).Select(i => (i, i * 1234)), (701, 1), (81101, 1), (710104, 2), (212, 3), (301, 10), (501, 1)])), 3),
        new("AwardScreen-hero", () =>
        {
            // Registered before the award tip opens with the same id. Besides the id, the flag is
            // what differs from AwardScreen-known: false here, true there.
            PlayerDataMgr.Instance.AddHeroShowId(402, false);
            Tip(UITipId.Award, Items((402, 1)));
        }),
        new("AwardScreen-known", () =>
        {
            PlayerDataMgr.Instance.AddHeroShowId(403, true);
            Tip(UITipId.Award, Items((403, 1)));
        }),
        new("AwardScreen-relic", () =>
        {
            AltarDataMgr.Instance.AddRelicsShowId(81101, false);
            Tip(UITipId.Award, Items((81101, 1)));
        }),
        new("ShowAwardScreen", () => Tip(UITipId.ShowAward, new ScoreAwardClass { titleId = 1022012, boxTrans = Somewhere(430, 300), itemList = Items((1, 30), (2, 500), (4, 1)) })),
        new("ShowDescribeScreen", () => Tip(UITipId.ShowDescribe, new UIMgr.DescribeClass { boxTrans = Somewhere(-300, -200), describe = LanguageMgr.GetMessageByTextId(5200011) })),
        new("NewSkillCollectScreen", () =>
        {
            PlayerDataMgr.Instance.ClearNewSkillLockedList();
            // Brings both levels into one picture: ids 2 and 6 at level 6, the other four at level
            // 1.
            PlayerDataMgr.Instance.tobeSkillList.AddRange([new() { id = 1, level = 1 }, new() { id = 2, level = 6 }, new() { id = 101, level = 1 }, new() { id = 5, level = 1 }, new() { id = 6, level = 6 }, new() { id = 3, level = 1 }]);
            UI.ShowTip(UITipId.NewSkillCollect);
        }, 1.6f),
        new("TovikOptionsScreen-first", () => Cards([(18, 1)], 1)),
        new("TovikOptionsScreen-late", () => Cards([(18, 5), (101, 2), (2, 4), (5, 2), (110, 3), (3, 5), (103, 4), (104, 1)], 30)),
        new("TovikOptionsScreen-last", () => Cards([(18, 6), (2, 6), (3, 6), (4, 6), (5, 6), (7, 6), (101, 5), (102, 5), (103, 5), (104, 5), (105, 5), (110, 5)], 30)),
        new("DailyBuffShowScreen", () => Daily(UITipId.DailyBuffShow), 3.4f),
        new("ShowStageHintEffect", () => Daily(UITipId.ShowStageHintEffect)),
        new("DamageStatisticsScreen", () =>
        {
            // The totals run from 4,567 to 1,250,000 and are out of order, so that short and long
            // numbers stand together. They are recorded before the tip opens.
            foreach (var (weapon, damage) in ((int, int)[])[(18, 4567), (1, 123_456), (5, 88_000), (7, 1_250_000)])
                GameInsideData.Instance.DamageStatistics(weapon, damage);
            UI.ShowTip(UITipId.DamageStatistics);
        }),
        new("PlayWindowScreen", () =>
        {
            GameInsideData.Instance.AddGameGold(1284);
            UI.ChangeWindow(UIWindowID.Playing);
            Player.Instance.AddExperienceValue(45);
        }),
        new("PlayWindowScreen-boss", () =>
        {
            // The layer, the VIP value and the chapter are set before the play window opens.
            PlayerDataMgr.Instance.insideVedioLayerId = 1;
            VipDataMgr.Instance.values[12] = 1;
            PlayerDataMgr.Instance.curChapterId = 6;
            UI.ChangeWindow(UIWindowID.Playing);
            // Instance can be null, so these calls have to follow ChangeWindow, which opens the
            // play window.
            PlayWindow.Instance!.Btn_OnSpeedChangeClick();
            PlayWindow.Instance.OnShowBossBar(true);
            PlayWindow.Instance.OnRefreshBossHp(0.6f);
        }),
        new("NormalComposeScreen", () => UI.ShowTip(UITipId.NormalCompose, Params.Factory.Create(1010104))),
        new("NormalComposeScreen-rune", () => UI.ShowTip(UITipId.NormalCompose, Params.Factory.Create(710103))),
    ];

    /// <summary>
    /// Effects pass quickly, so the waits are short, from 0.15 to 1.1 seconds, to catch them while
    /// they are seen. Effect-entries alone keeps the default.
    /// </summary>
    private static IEnumerable<Stop> Effects() =>
    [
        new("Effect-rewards", () => Overlay.CreateCurrencyEffect(1, Somewhere(0, 0)), 0.4f),
        new("Effect-rewards-arrive", () =>
        {
            // The effect is given only a currency id and a node, so the amount has to be added
            // separately. The longer wait shows the end of the flight, where Effect-rewards shows
            // its start.
            CurrencyMgr.Instance.AddTokens(2, 2400);
            Overlay.CreateCurrencyEffect(2, Somewhere(0, 0));
        }, 1.1f),
        new("Effect-message", () => Overlay.ShowCommonTipsEffect(null, LanguageMgr.GetMessageByTextId(2000007)), 0.4f),
        new("Effect-failure", () => Overlay.ShowCommonTipsEffect_Other(null, LanguageMgr.GetMessageByTextId(2000007)), 0.4f),
        new("Effect-warning", () => Overlay.CreateEnemyWarning(LanguageMgr.GetMessageByTextId(1022019)), 0.6f),
        new("Effect-boss", () => Overlay.CreateEnemyWarning(LanguageMgr.GetMessageByTextId(1022020)), 0.6f),
        new("Effect-goal", () => Overlay.ShowStageHintEffect(null, 1), 0.8f),
        new("Effect-entries", () =>
        {
            Overlay.ShowStageHintEffect(9003, 0);
            Overlay.ShowStageHintEffect(8004, 1);
        }),
        new("Effect-stamina", () => Overlay.CreatePowerEffect(null, 5), 0.3f),
        new("Effect-flash", () => Overlay.CreateFlashBoom(), 0.2f),
        new("Effect-marks", () =>
        {
            Overlay.CreateMissGo(Player.Instance.Node);
            Overlay.CreateSeckillGo(World.Current.Scene.Add(new Node("Hit") { LocalPosition = new(-12, 0, 10) }));
            Overlay.CreateBoxHint(new(-465, 300), new(0, -60, 0));
            Overlay.CreateBoxHint(new(200, 885), new(0, 15, 0));
            Overlay.UpdatePlayerHpShield(0.5f);
        }, 0.4f),
        new("Effect-item", () => Overlay.ShowPropItemDesHint(new() { boxTrans = Somewhere(-380, 200), name = LanguageMgr.GetMessageByTextId(5100003), describe = LanguageMgr.GetMessageByTextId(5200003) }), 0.4f),
        new("Effect-hits", () =>
        {
            // Spreads eight hits over the field: x runs from -14 to 14 and z from -20 to 15, while
            // the number grows from 37 to 296. The flag is set for i = 0, 3 and 6, and the last
            // argument rises from 1 to 3.1, so one picture shows the range of looks.
            for (var i = 0; i < 8; i++)
                Overlay.CreateEnemyHpGo(37 * (i + 1), World.Current.Scene.Add(new Node("Hit") { LocalPosition = new(i * 4 - 14, 2, i * 5 - 20) }), i % 3 == 0, 1 + i * 0.3f);
        }, 0.15f),
    ];

    /// <summary>A level-up of a hero who owns these options and has reached that stage.</summary>
    private static void Cards((int Option, int Level)[] owned, int stage)
    {
        // The stage serves as both chapter and layer. Stage 1 gets 0 random times, any other gets
        // 2.
        var profile = PlayerDataMgr.Instance;
        (profile.curChapterId, profile.insideVedioLayerId, GameInsideData.Instance.TovikAllowRandomTimes) = (stage, stage, stage == 1 ? 0 : 2);
        // These three load after the profile is set and before any option is chosen. Keep that
        // order, since the choices below build on what is loaded here.
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        TovikOptionsMgr.Instance.LoadingData();
        // Each call raises an option by one level, so (18, 5) takes five calls.
        foreach (var (option, level) in owned)
            for (var i = 0; i < level; i++)
                TovikOptionsMgr.Instance.ChooseTovikOption(option);
        // Counts the options and not their levels: the late sample passes 8, though its levels add
        // up to 26.
        Player.Instance.LevelUpPlayerInfo(owned.Length);
    }

    /// <summary>
    /// Makes an empty node for screens and effects that need a place to point at or start from.
    /// Each call adds a new one under the UI node and leaves it there.
    /// </summary>
    private static Node Somewhere(float x, float y)
    {
        var node = UI.Node.Add(new Node("Somewhere"));
        Area.Of(node).Offset = new(x, y);
        return node;
    }

    /// <summary>
    /// Keeps the order of the pairs: (1, 60) becomes an item with itemId 1 and number 60.
    /// </summary>
    private static List<PropItem> Items(params (int Id, int Number)[] items) =>
        [.. items.Select(item => new PropItem { itemId = item.Id, number = item.Number })];
}
