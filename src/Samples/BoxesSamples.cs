using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>The call boxes with their shops, and the surprise boxes.</summary>
internal sealed class BoxesSamples : FeatureSamples
{
    private const int FirstEvent = 17;

    public override IEnumerable<Sample> All =>
    [
        new("CallBoxScreen", () => Calls(), 1),
        new("CallBoxScreen-all", () => Calls(stage: 26), 1),
        new("CallBoxScreen-opening", () =>
        {
            Calls();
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
            Followed(turn);
            (turn.Of<SurpriseBoxes>().lastOpened, turn.Of<SurpriseBoxes>().chances) = (turn.Today, 1);
        }), 1),
        new("SurpriseBoxScreen-done", () => Surprise(FirstEvent + 10, turn =>
        {
            var boxes = turn.Of<SurpriseBoxes>();
            (boxes.opened, boxes.firstOpened, boxes.lastOpened, boxes.claimed) = (11, Before(turn, 10), turn.Today, [2, 3, 5, 7]);
            boxes.bought = [702, 703, 704, 705];
            boxes.following = [new() { boxId = 709, ready = turn.Today, isTaken = true }, new() { boxId = 713, ready = turn.Today, isTaken = true }];
        }), 1),
        new("SurpriseBoxScreen-last", () => Surprise(FirstEvent + 13), 1),
        new("SurpriseBoxScreen-inside", () => Surprise(FirstEvent).Btn_OnEveryDayIconClick(), 1),
        new("SurpriseBoxScreen-tier", () => Surprise(FirstEvent).tierList[3].BtnOnClick(), 1),
        new("SurpriseBoxScreen-noChance", () => Surprise(FirstEvent + 4, turn =>
        {
            Followed(turn);
            (turn.Of<SurpriseBoxes>().lastOpened, turn.Of<SurpriseBoxes>().chances) = (turn.Today, 0);
        }).Btn_OnCatchUpClick(), 1),
        new("SurpriseBoxScreen-opening", () => Burst(Surprise(FirstEvent).burst, (4, 1)), 0.5f),
        new("SurpriseRulesScreen", () => Tip(UITipId.SurpriseBoxTip, SurpriseBoxTip.OfDays), 1),
        new("SurpriseRulesScreen-discounts", () => Tip(UITipId.SurpriseBoxTip, SurpriseBoxTip.OfDiscounts), 1),
    ];

    private static void Calls(int stage = 17, Action<Turn>? has = null)
    {
        SampleAccount.Give((32, 2), (33, 13), (34, 1), (35, 4), (1, 900));
        if (has != null)
            SampleAccount.Change(has);
        SampleMenu.Open(stage: stage);
        UI.ShowDlg(UIDlgId.CallBox);
    }

    private static void Shop(int box, Action<Turn>? has = null, int page = UICallPageItem.Goods)
    {
        Calls(26, has);
        UI.ShowTip(UITipId.CallBox, box);
        UI.Node.Find<CallBoxTip>()!.PageSelect(page);
    }

    /// <summary>On that day of the calendar.</summary>
    private static SurpriseBoxDlg Surprise(int day, Action<Turn>? has = null)
    {
        OnDay(day, has);
        UI.ShowDlg(UIDlgId.SurpriseBoxDlg);
        return UI.Node.Find<SurpriseBoxDlg>()!;
    }

    /// <summary>Three boxes in five days, and one that was bought yesterday.</summary>
    private static void Followed(Turn turn)
    {
        var boxes = turn.Of<SurpriseBoxes>();
        (boxes.opened, boxes.firstOpened, boxes.lastOpened, boxes.claimed, boxes.chances) = (3, Before(turn, 4), Before(turn, 1), [2], 1);
        boxes.bought = [702];
        boxes.following = [new() { boxId = 706, ready = turn.Today }, new() { boxId = 710, ready = Before(turn, -1) }];
    }

    private static void Burst(BoxBurst box, params (int, int)[] won) => box.Celebrate(Won(won));
}
