/*
 * Shows the number board and its task and shop dialogs in several positions. Play writes the day's
 * progress to the account and the tiles to the local save, and then opens the dialog, so both have
 * to be ready before it. The samples go on from there through the dialog's own handlers, as a
 * player's touch would.
 */
using Tovik.Server;

namespace Tovik.Samples;

internal sealed class NumbersSamples : FeatureSamples
{
    /// <summary>
    /// A slash parts the rows and a space the cells, so the top row here holds levels 10, 9, 8 and
    /// 7.
    /// </summary>
    private const string Late = "10 9 8 7/3 4 5 6/2 1 0 2/1 0 0 1";
    /// <summary>
    /// The board is full and no two neighbours are equal, so no slide can move or merge a tile.
    /// </summary>
    private const string Lost = "1 2 1 2/3 4 3 4/1 2 1 2/3 4 3 5";

    /// <summary>
    /// Looked up at each use, and null until Play has opened the dialog.
    /// </summary>
    private static MiniGames2048Dlg Board => UI.Node.Find<MiniGames2048Dlg>()!;

    public override IEnumerable<Sample> All =>
    [
        new("MiniGames2048Screen", () => Play(Late)),
        new("MiniGames2048Screen-new", () => Play("", 150)),
        new("MiniGames2048Screen-merge", () =>
        {
            // Sliding right, the second row has two pairs of 2 to merge, and the last has two 3s
            // with a gap between them.
            Play("5 5 0 0/2 2 2 2/1 8 8 0/3 0 3 0");
            Board.CubeSlide(TouchDirection.Right);
        }, 0.2f),
        new("MiniGames2048Screen-choose", () =>
        {
            Play(Late);
            Board.Btn_OnSkillClick((int)SkillType.Up);
        }),
        new("MiniGames2048Screen-empty", () =>
        {
            // The board could still move, but there is no energy left to pay for the slide.
            Play(Late, 0);
            Board.CubeSlide(TouchDirection.Left);
        }),
        new("MiniGames2048Screen-lost", () =>
        {
            Play(Lost);
            Board.CubeSlide(TouchDirection.Left);
        }),
        new("MiniGames2048Screen-help", () =>
        {
            Play(Late);
            Board.Btn_OnMesActiveClick(1);
        }),
        new("MiniGames2048Screen-again", () =>
        {
            Play(Late);
            Board.Btn_OnAskRestartClick();
        }),
        new("MiniGames2048TaskScreen", () => Goals(0)),
        new("MiniGames2048TaskScreen-creatures", () => Goals(1)),
        new("MiniGames2048ShopScreen", () =>
        {
            Play(Late);
            Board.Btn_OnShopClick();
        }),
    ];

    /// <summary>Well into a day, with these rows of tiles; 0 is an empty cell.</summary>
    private static void Play(string rows, int energy = 37)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 12);
            var board = turn.Of<NumberBoard>();
            board.strength = energy;
            board.since = turn.Now.AddMinutes(-30);
            board.dayScore = 560;
            board.maxLevel = 8;
            (board.claimed, board.bought) = ([1, 2, 6, 7, 13], new() { [2] = 1 });
            foreach (var (item, number) in new[] { (36, 2), (37, 3), (38, 1), (39, 4) })
                turn.Ledger.Grant(item, number);
        });
        BoardDay.TheNextDay();
        var save = AppData.Instance;
        // Empty cells are dropped only after the columns are counted, so the others keep their
        // places: in row 2 of Late, "2 1 0 2", the last tile is named 2-3 with level 2. The save
        // keeps names and levels in two lists that must stay in the same order.
        var tiles = rows.Split('/').SelectMany((row, r) => row.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select((level, c) => (Name: $"{r}-{c}", Level: int.Parse(level)))).Where(tile => tile.Level > 0).ToList();
        (save.miniGames2048_PointStrList, save.miniGames2048_NumList) = (tiles.ConvertAll(tile => tile.Name), tiles.ConvertAll(tile => tile.Level));
        save.onTheSpotScore_2048 = 1248;
        UI.ShowDlg(UIDlgId.MiniGames2048Dlg);
    }

    private static void Goals(int tab)
    {
        Play(Late);
        // The task dialog has to be open before its tab can be chosen.
        Board.Btn_OnTaskClick();
        UI.Node.Find<MiniGames2048TaskDlg>()!.Btn_OnTypeClick(tab);
    }
}
