/*
 * Lists samples of the season, its fights and results, and the leaderboard of spent diamonds.
 * Arena and Board write to the server's account, open the menu and return their dialog for further
 * clicks. Fight starts a season run and sets its clock, and Result ends such a run and shows the
 * outcome. For the board, other accounts are filled on the same server, so that the sample account
 * has someone to be ranked against.
 */
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>The season with its lists and goods, and the board of those who spend diamonds.</summary>
internal sealed class SeasonSamples : FeatureSamples
{
    /// <summary>
    /// Reached by the sample account in every helper here, and by the board's other accounts
    /// through Spend.
    /// </summary>
    private const int Stage = 26;

    public override IEnumerable<Sample> All =>
    [
        new("SeasonModeScreen", () => Arena(), 1),
        new("SeasonModeScreen-new", () => Arena(plays: 0, score: 0, seconds: 0), 1),
        new("SeasonModeScreen-gifts", () => Arena().Btn_OnGoToShopClick(), 1),
        new("SeasonModeScreen-exchange", () =>
        {
            // The dialog is kept because the second step works on a panel inside it, after the
            // click that opens that panel.
            var dialog = Arena();
            dialog.Btn_OnGoToShopClick();
            dialog.shopPanel.SelectPanel(1);
        }, 1),
        new("SeasonModeScreen-tasks", () => Arena().Btn_OnTaskClick(), 1),
        new("SeasonModeScreen-season", () =>
        {
            var dialog = Arena();
            dialog.Btn_OnTaskClick();
            dialog.taskPanel.SelectPanel(1);
        }, 1),
        new("SeasonModeScreen-leagues", () => Arena().Btn_OnBanLvAwardClick(), 1),
        new("SeasonModeScreen-places", () => Arena().Btn_OnRankAwardClick(), 1),
        new("SeasonModeScreen-list", () => Arena().Btn_OnRankInfoShowClick(), 2),
        new("SeasonModeScreen-below", () => Arena(score: 3_000_000).Btn_OnRankInfoShowClick(), 2),
        new("SeasonModeScreen-unranked", () => Arena(score: 0).Btn_OnRankInfoShowClick(), 2),
        new("SeasonModeScreen-info", () =>
        {
            var dialog = Arena();
            dialog.Btn_OnRankInfoShowClick();
            dialog.rankPanel.Btn_OnSetMesActiveClick(1);
        }, 1),
        new("SeasonModeScreen-mopup", () => Arena().mopupPanel.InitData(186_000_000, Won((42, 14), (2, 3000), (12, 60), (43, 1))), 2),
        new("PlayWindowScreen-season", () => Fight(119), 1.5f),
        new("SeasonResultScreen", () => Result(482), 4),
        new("SeasonResultScreen-defeat", () => Result(198), 4),
        new("SeasonResultScreen-early", () => Result(31), 4),
        new("PaidLeaderboardScreen", () => Board(1240), 1),
        new("PaidLeaderboardScreen-free", () => Board(0, alone: true), 1),
        new("PaidLeaderboardScreen-rewards", () => Board(1240).SelectPage(1), 1),
        new("PaidLeaderboardScreen-info", () => Board(1240).Btn_OnTipClick(1), 1),
    ];

    /// <summary>
    /// Shows the season with these figures for the account. The defaults are a passed season with
    /// three plays; zeros give that of a newcomer.
    /// </summary>
    private static SeasonModeDlg Arena(int plays = 3, long score = 186_000_000, int seconds = 300)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, Stage);
            var season = turn.Of<Season>();
            season.league = 3;
            season.best = score;
            season.longest = seconds;
            // Derived from plays, so a season without plays is not passed either.
            season.isPassed = plays > 0;
            // The totals set next follow from the day's figures: a score of 186,000,000 gives
            // 930,000,000 for the whole season, and 3 plays give 9.
            season.plays = plays;
            (season.today.done, season.whole.done) = (new() { [1] = score, [2] = plays, [4] = 1 }, new() { [1] = score * 5, [2] = 3 * plays, [3] = 3, [4] = 2 });
            (season.whole.claimed, season.bought) = ([21, 25], new() { [4] = 2, [13] = 1 });
            foreach (var (id, number) in (ReadOnlySpan<(int, int)>)[(SeasonPrice.Coin, 86), (SeasonPrice.Ticket, 5), (SeasonPrice.MopUpTicket, 2)])
                turn.Ledger.Grant(id, number);
            // A score of 0 is not entered in the list, which leaves the account unranked.
            if (score > 0)
                turn.Score(SeasonList.NameOf(season.week, season.league), score);
        });
        SampleMenu.Open(stage: Stage);
        UI.ShowDlg(UIDlgId.SeasonMode);
        return UI.Node.Find<SeasonModeDlg>()!;
    }

    /// <summary>In a run, after so many seconds.</summary>
    private static void Fight(int seconds)
    {
        SampleAccount.Reach(Stage);
        SampleMenu.Open(stage: Stage);
        // Look runs through the same Realm.Edit as Change, so the server starts the run, but
        // without the new login that Change would bring. The result isn't needed.
        SampleAccount.Look(turn => turn.Of<Season>().Start(turn, 0));
        GameInsideData.Instance.InitData(1, Enums.StageType.SeasonRank);
        // Damage grows with the time, 40,000 a second: 119 seconds make 4,760,000.
        GameInsideData.Instance.DamageStatistics(0, seconds * 40_000);
        EnemySpawnerMgr.Instance.timer = seconds;
    }

    private static void Result(int seconds)
    {
        Fight(seconds);
        GameManager.Instance.IsPlaying = false;
        // The run counts as won from 480 seconds on: 482 wins, 198 and 31 do not.
        Tip(UITipId.SeasonResult, seconds >= 480);
    }

    /// <summary>
    /// Shows the board after this account has spent so many diamonds. With alone set, the five
    /// other players are not added by this call.
    /// </summary>
    private static PaidLeaderboardDlg Board(int spent, bool alone = false)
    {
        if (!alone)
            foreach (var (name, diamonds) in (ReadOnlySpan<(string, int)>)[("Starfall", 8200), ("Nova Blaze", 4600), ("Pixel Bard", 1900), ("Mooncake", 700), ("Sir Quackalot", 420)])
                SampleAccount.Server.Realm.Edit(name, turn =>
                {
                    // The name goes on the card only if the server grants it; the diamonds are
                    // spent either way.
                    if (turn.TakeNickName(name))
                        turn.Of<RoleCard>().name = name;
                    Spend(turn, diamonds);
                });
        SampleAccount.Change(turn => Spend(turn, spent));
        SampleMenu.Open(stage: Stage);
        UI.ShowDlg(UIDlgId.PaidLeaderboardDlg);
        return UI.Node.Find<PaidLeaderboardDlg>()!;
    }

    /// <summary>
    /// Grants as much as it pays, so the balance ends where it began and only the spending remains.
    /// An amount of 0 leaves the account without any spending from here.
    /// </summary>
    private static void Spend(Turn turn, int diamonds)
    {
        turn.Of<Stages>().Reach(turn, Stage);
        turn.Ledger.Grant(Ledger.Diamond, diamonds);
        turn.Ledger.Pay(Ledger.Diamond, diamonds);
    }
}
