/*
 * Shows the page of the box stages and the screens that are reached from it. Every sample goes
 * through Page, which changes the account in a single turn, opens the menu, switches it to the box
 * stage panel and returns the page found there. Start, Continue and Privileged add the step that
 * leads on from it. The account has to be ready before the menu opens, so a sample passes its own
 * changes as a callback instead of making them afterwards.
 */
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

internal sealed class BoxStageSamples : FeatureSamples
{
    /// <summary>
    /// Page takes these from the front, so the order counts: three boxes are 504, 507 and 502. As
    /// 501 is in it twice, only boxInsId tells those two apart.
    /// </summary>
    private static readonly int[] Boxes = [504, 507, 502, 505, 501, 501, 503];

    public override IEnumerable<Sample> All =>
    [
        new("BoxPage", () => Page(), 1),
        new("BoxPage-new", () => Page(boxes: 0, highest: 1), 1),
        new("BoxPage-full", () => Page(boxes: 8, highest: 6, egg: 260), 1),
        new("BoxPage-locked", () => Page().Btn_OnTurnClick(1), 1.5f),
        new("BoxStageStartScreen", () => Start(Page())),
        new("BoxStageStartScreen-diamonds", () => Start(Page(boxes: 3, has: turn => (turn.Of<BoxStages>().mopUps[MopUp.Free], turn.Of<BoxStages>().mopUps[MopUp.Video]) = (1, 1)))),
        new("BoxStageStartScreen-none", () => Start(Page(has: turn => (turn.Of<BoxStages>().mopUps[MopUp.Free], turn.Of<BoxStages>().mopUps[MopUp.Video], turn.Of<BoxStages>().mopUps[MopUp.Diamond]) = (1, 1, 5)))),
        new("BoxStageContinueScreen", () => Continue(6)),
        new("BoxStageContinueScreen-full", () => Continue(8)),
        new("BoxStageAwardScreen", () => Page().Btn_OnBoxStageAwardClick()),
        new("GoldEggScreen", () => Page().Btn_OnGoldEggClick(), 1),
        new("GoldEggScreen-full", () => Page(egg: 260).Btn_OnGoldEggClick(), 1),
        new("GoldEggScreen-opened", () => Page(egg: 260, has: turn => turn.Of<GoldEgg>().opened = 1).Btn_OnGoldEggClick(), 1),
        new("GoldEggScreen-hatched", () =>
        {
            Page(egg: 260).Btn_OnGoldEggClick();
            UI.Node.Find<GoldEggDlg>()!.Btn_OnOpenClick();
        }, 2),
        new("PetPrivilegeScreen", () => Page().Btn_OnPetPrivilegeClick(), 1),
        new("PetPrivilegeScreen-box", () => Privileged(false), 1),
        new("PetPrivilegeScreen-taken", () => Privileged(true), 1),
    ];

    /// <summary>The first of his boxes is ready, the second one ripens.</summary>
    private static UILevelAtBox Page(int boxes = 7, int highest = 3, int egg = 155, Action<Turn>? has = null)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, GameParam.UnLockChapter_Pet + 1);
            turn.Ledger.Grant(Ledger.Diamond, 1500);
            var mine = turn.Of<BoxStages>();
            (mine.highest, mine.sure, turn.Of<GoldEgg>().score) = (highest, new(highest > 3 ? SureBox.Later : SureBox.First, 3), egg);
            // Stages below the highest one get fewer kills the higher they are: with highest 3
            // they are 9000 and 4500. With highest 1 there are none.
            for (var stage = 1; stage < highest; stage++)
                mine.kills[stage] = 9000 / stage;
            mine.lastBoxId = boxes;
            // The appended 506 is the eighth and last box there is to take. Instance ids count
            // from "1", so lastBoxId equals the id of the last box in the list; asking for more
            // than eight would break that.
            mine.boxes = [.. Boxes.Append(506).Take(boxes).Select((boxId, at) => new TimeBox { boxId = boxId, boxInsId = $"{at + 1}" })];
            // Zip ends with the shorter list: only the first two boxes get a time, four and ten
            // hours, and an empty list gets none.
            foreach (var (box, seconds) in mine.boxes.Zip([14_400, 36_000]))
                box.seconds = seconds;
            // The second box exists only from two boxes on; without the check an empty list would
            // throw here.
            if (boxes > 1)
                mine.boxes[1].pause.Begin(turn, 13_500);
            // Comes last in the turn, so that a sample can overrule whatever was set above.
            has?.Invoke(turn);
        });
        SampleMenu.Open();
        EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.BoxStage);
        return UIMenuBar.Instance!.Node.Find<UILevelAtBox>()!;
    }

    private static void Start(UILevelAtBox page)
    {
        // Starts from the first page of the list, wherever it stood when it opened.
        page.uiChapterScroll.PageTo(0);
        page.Btn_OnStartBoxStageClick();
    }

    private static void Continue(int boxes)
    {
        Page(boxes);
        UI.ShowTip(UITipId.BoxStageContinue, (Action)(() => { }));
    }

    /// <summary>
    /// Paid three days before the turn's own time in both samples; only isPicked differs.
    /// </summary>
    private static void Privileged(bool isPicked) => Page(has: turn =>
        (turn.Of<BoxPrivilege>().paid, turn.Of<BoxPrivilege>().isPicked) = (turn.Now.AddDays(-3), isPicked)).Btn_OnPetPrivilegeClick();
}
