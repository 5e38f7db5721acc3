/*
 * Puts the account into a certain state and then opens the dialog or tip that shows it. Calls,
 * Surprise, TimeBox and OpenTimeBox lead to one dialog each, and Shop goes on from Calls to the
 * tip of a single box. Callbacks named has run before the dialog is shown, so that it opens with
 * their data. Samples of an opening call Burst on a dialog that is already up, or hand the
 * winnings to the dialog itself.
 */
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>The call boxes with their shops, the surprise boxes, and the time boxes as they ripen and open.</summary>
internal sealed class BoxesSamples : FeatureSamples
{
    /// <summary>
    /// Day of the calendar from which the surprise samples count: the later ones add 4, 10 or 13
    /// and so stand on day 21, 27 or 30. The histories they set reach back to this day, so an
    /// offset and its history must change together.
    /// </summary>
    private const int FirstEvent = 17;

    public override IEnumerable<Sample> All =>
    [
        new("CallBoxScreen", () => Calls(), 1),
        new("CallBoxScreen-all", () => Calls(stage: 26), 1),
        new("CallBoxScreen-opening", () =>
        {
            Calls();
            // Calls must have shown the dialog before, as Last throws when no burst is found.
            Burst(UI.Node.FindAll<BoxBurst>().Last(), (306, 15), (301, 15));
        }, 0.62f),
        new("CallShopScreen", () => Shop(CallBoxInfo.Heroes), 1),
        new("CallShopScreen-cards", () => Shop(CallBoxInfo.Relics, page: UICallPageItem.Cards), 1),
        new("CallShopScreen-sold", () => Shop(CallBoxInfo.Gear, turn =>
        {
            turn.Of<CallBoxes>().taken = new() { [16] = 1, [17] = 2, [18] = 1, [20] = 1 };
            turn.Of<Modules>().paidToday.Add((int)Enums.GameModuleType.Call_Parts);
        }), 1),
        new("CallShopScreen-owned", () => Shop(CallBoxInfo.Runes, turn => turn.Of<CallBoxes>().cards = new()
        {
            [8213] = new() { until = Before(turn, -4), isPicked = true },
            [8214] = new() { until = Before(turn, -21) },
        }, UICallPageItem.Cards), 1),
        new("SurpriseBoxScreen", () => Surprise(FirstEvent), 1),
        new("SurpriseBoxScreen-followed", () => Surprise(FirstEvent + 4, Followed), 1),
        new("SurpriseBoxScreen-missed", () => Surprise(FirstEvent + 4, turn =>
        {
            // Followed sets the whole history, and the next line then overrules a part of it: a
            // box was opened today already, and one chance is left. The other way round Followed
            // would undo it.
            Followed(turn);
            (turn.Of<SurpriseBoxes>().lastOpened, turn.Of<SurpriseBoxes>().chances) = (turn.Today, 1);
        }), 1),
        new("SurpriseBoxScreen-done", () => Surprise(FirstEvent + 10, turn =>
        {
            var boxes = turn.Of<SurpriseBoxes>();
            // Fits the day of this sample: from day 17 to day 27 there are eleven days, one box
            // for each, with the first opened ten days ago.
            boxes.opened = 11;
            boxes.firstOpened = Before(turn, 10);
            boxes.lastOpened = turn.Today;
            boxes.claimed = [2, 3, 5, 7];
            boxes.bought = [702, 703, 704, 705];
            boxes.following = [new() { boxId = 709, ready = turn.Today, isTaken = true }, new() { boxId = 713, ready = turn.Today, isTaken = true }];
        }), 1),
        new("SurpriseBoxScreen-last", () => Surprise(FirstEvent + 13), 1),
        new("SurpriseBoxScreen-inside", () => Surprise(FirstEvent).Btn_OnEveryDayIconClick(), 1),
        new("SurpriseBoxScreen-tier", () => Surprise(FirstEvent).tierList[3].BtnOnClick(), 1),
        new("SurpriseBoxScreen-noChance", () => Surprise(FirstEvent + 4, turn =>
        {
            // The same history as in the missed sample but without a chance left, which is what
            // the click on catching up then meets.
            Followed(turn);
            (turn.Of<SurpriseBoxes>().lastOpened, turn.Of<SurpriseBoxes>().chances) = (turn.Today, 0);
        }).Btn_OnCatchUpClick(), 1),
        new("SurpriseBoxScreen-opening", () => Burst(Surprise(FirstEvent).burst, (4, 1)), 0.5f),
        new("SurpriseRulesScreen", () => Tip(UITipId.SurpriseBoxTip, SurpriseBoxTip.OfDays), 1),
        new("SurpriseRulesScreen-discounts", () => Tip(UITipId.SurpriseBoxTip, SurpriseBoxTip.OfDiscounts), 1),
        new("TimeBoxScreen", () => TimeBox(507, ripens: true), 1),
        new("TimeBoxScreen-locked", () => TimeBox(502), 1),
        new("TimeBoxScreen-waits", () => TimeBox(510, (504, true)), 1),
        new("TimeBoxScreen-privilege", () =>
        {
            // A turn of its own before that of TimeBox, which replaces only the list of boxes and
            // leaves the privilege as it is.
            SampleAccount.Change(turn => turn.Of<BoxPrivilege>().paid = turn.Now);
            TimeBox(509, ripens: true);
        }, 1),
        new("OpenTimeBoxScreen", () => OpenTimeBox(501), 2.4f),
        new("OpenTimeBoxScreen-mythic", () => OpenTimeBox(510), 2.4f),
        new("OpenTimeBoxScreen-shut", () => OpenTimeBox(506), 0.25f),
        new("OpenTimeBoxScreen-all", () =>
        {
            OpenTimeBox(504);
            UI.Node.Find<OpenTimeBoxDlg>()!.opening.Btn_OnSkipClick();
        }, 3),
        new("TimeBoxDetailsScreen", () => Tip(UITipId.TimeBoxDetails, 508), 1),
        new("TimeBoxDropsScreen", () => Tip(UITipId.TimeBoxDropPro, 4), 1),
    ];

    /// <summary>
    /// The box shown is also the one won first, so the account holds just this one.
    /// </summary>
    private static void TimeBox(int boxId, bool ripens = false) => TimeBox(boxId, (boxId, ripens));

    /// <param name="first">The box that was won before, and whether its time runs.</param>
    private static void TimeBox(int boxId, (int Id, bool Ripens) first)
    {
        SampleAccount.Change(turn =>
        {
            var stages = turn.Of<BoxStages>();
            stages.boxes = [new() { boxId = first.Id, boxInsId = "1" }];
            // With box 510 and first (504, true), 504 becomes "1" and its time runs, while 510
            // becomes "2" and waits. Equal ids mean one box, so two boxes of the same kind can't
            // be set up this way.
            if (first.Id != boxId)
                stages.boxes.Add(new() { boxId = boxId, boxInsId = "2" });
            // Operate is given the instance id "1", so the list has to be filled before.
            if (first.Ripens)
                stages.Operate(turn, "1", BoxOperation.Unlock);
        });
        SampleMenu.Open(stage: 14);
        // Must make the same choice as the turn above: "2" exists only when the ids differ.
        UI.ShowDlg(UIDlgId.TimeBoxShow, first.Id == boxId ? "1" : "2");
    }

    private static void OpenTimeBox(int boxId)
    {
        SampleMenu.Open(stage: 14);
        BoxStageDataMgr.Instance.geRecord.curGoldEggScore = 62;
        // The box comes from the argument and isn't put into the account. Whatever its id, it
        // brings the same three things, one of each, so that the samples differ only in the box
        // and the moment.
        UI.ShowDlg(UIDlgId.OpenTimeBox, new OpenBoxInfo(boxId, Won((20304, 1), (1010103, 1), (1040204, 1))));
    }

    private static void Calls(int stage = 17, Action<Turn>? has = null)
    {
        SampleAccount.Give((32, 2), (33, 13), (34, 1), (35, 4), (1, 900));
        // After the gifts, so that a callback finds them and can still change them.
        if (has != null)
            SampleAccount.Change(has);
        SampleMenu.Open(stage: stage);
        UI.ShowDlg(UIDlgId.CallBox);
    }

    private static void Shop(int box, Action<Turn>? has = null, int page = UICallPageItem.Goods)
    {
        // Stage 26 instead of the usual 17, as in the sample that shows all boxes. The dialog of
        // the call boxes stays below the tip.
        Calls(26, has);
        UI.ShowTip(UITipId.CallBox, box);
        // The tip is looked up once it is shown; a page can't be chosen earlier.
        UI.Node.Find<CallBoxTip>()!.PageSelect(page);
    }

    /// <summary>On that day of the calendar.</summary>
    private static SurpriseBoxDlg Surprise(int day, Action<Turn>? has = null)
    {
        // The callback goes along with the day, because its dates are counted from the turn's
        // today.
        OnDay(day, has);
        UI.ShowDlg(UIDlgId.SurpriseBoxDlg);
        return UI.Node.Find<SurpriseBoxDlg>()!;
    }

    /// <summary>Three boxes in five days, and one that was bought yesterday.</summary>
    private static void Followed(Turn turn)
    {
        var boxes = turn.Of<SurpriseBoxes>();
        boxes.opened = 3;
        // On day 21 this is day 17, the first one, and the last box was opened on day 20.
        boxes.firstOpened = Before(turn, 4);
        boxes.lastOpened = Before(turn, 1);
        boxes.claimed = [2];
        boxes.chances = 1;
        boxes.bought = [702];
        // A negative count looks ahead: 706 is ready today, 710 not before tomorrow.
        boxes.following = [new() { boxId = 706, ready = turn.Today }, new() { boxId = 710, ready = Before(turn, -1) }];
    }

    private static void Burst(BoxBurst box, params (int, int)[] won) => box.Celebrate(Won(won));
}
