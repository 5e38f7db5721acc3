/*
 * Lists samples of the daily, ticket, event and hundred-draw raffles. An entry's action runs only
 * when the sample is opened: it calls a helper that writes the wished state to the account on the
 * server, then shows the dialog and returns it, so the entry can press one more button. The
 * account has to be ready before the dialog is shown. The helpers share no state of their own;
 * what they set lives in the account and in the game's managers.
 */
using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>The raffles and the hundred draw, in each of their states.</summary>
internal sealed class RaffleSamples : FeatureSamples
{
    /// <summary>
    /// Item id of the ticket; Train clears its balance and then grants the wished number.
    /// </summary>
    private const int Ticket = 17;
    private const int Coin = 45;

    /// <summary>
    /// The last number is the wait in seconds, and it can be all that tells two samples apart:
    /// GeneralRaffleScreen-ten and -won press the same button and differ by 0.8 against 2.3. In
    /// RaffleScreen-grand, Range(2, 11) yields 2 to 12, so of the twelve numbers that
    /// RaffleScreen-empty lists as won only 1 is left.
    /// </summary>
    public override IEnumerable<Sample> All =>
    [
        new("MainScreen-raffles", () => OnDay(4, null), 1),
        new("RaffleScreen", () => Daily([2, 7, 10]), 1),
        new("RaffleScreen-light", () => Daily([2, 7, 10]).Btn_OnDiamondClick(), 2.4f),
        new("RaffleScreen-taken", () => Daily([1, 2, 7, 10], turn => turn.Of<DailyRaffle>().isFreeTaken = true), 1),
        new("RaffleScreen-empty", () => Daily([.. Enumerable.Range(1, 12)]), 1),
        new("RaffleScreen-grand", () => Daily([.. Enumerable.Range(2, 11)]).Btn_OnDiamondClick(), 8),
        new("NewRaffleScreen", () => Train(8), 1),
        new("NewRaffleScreen-dear", () => Train(2), 1),
        new("NewRaffleScreen-won", () => Train(8).Btn_OnRaffleFiveClick(), 5.6f),
        new("NewRaffleScreen-jackpot", () => Train(8, turn => turn.Of<TicketRaffle>().drawn = new() { [2] = 7, [4] = 6, [6] = 6 }).Btn_OnRaffleOneClick(), 5),
        new("NewRaffleScreen-finished", () => Train(3, turn => (turn.Of<TicketRaffle>().round, turn.Of<TicketRaffle>().isFinished) = (5, true)), 1),
        new("NewRaffleScreen-tickets", () => Train(0).ShowTicketBuyPanel(), 1),
        new("NewRaffleScreen-tasks", () => Train(8).SelectPage(1), 1),
        new("NewRaffleScreen-goals", () => Train(8).SelectPage(2), 1),
        new("NewRaffleScreen-packs", () => Train(8).SelectPage(3), 1),
        new("GeneralRaffleScreen", () => Event(13, 902), 1),
        new("GeneralRaffleScreen-carnival", () => Event(3, 901), 1),
        new("GeneralRaffleScreen-treasure", () => Event(23, 903), 1),
        new("GeneralRaffleScreen-ten", () => Event(13, 902).Btn_OnTicketTenClick(), 0.8f),
        new("GeneralRaffleScreen-won", () => Event(13, 902).Btn_OnTicketTenClick(), 2.3f),
        new("GeneralRaffleScreen-tasks", () => Event(13, 902).Btn_OnOpenTaskClick(), 1),
        new("GeneralRaffleScreen-shop", () => Event(13, 902).Btn_OnOpenShopClick(), 1),
        new("HundredRaffleScreen", () => Hundred(), 1),
        new("HundredRaffleScreen-paid", () => UIDynamicEffectMgr.Instance.CreateCurrencyEffect(2, Hundred().Node), 1.2f),
        new("HundredRaffleScreen-machine", () => Hundred().OnSelect(1), 1),
        new("HundredRaffleScreen-won", () =>
        {
            // Kept in a variable because both steps need the same dialog; a second call of Hundred
            // would log in again and reset the machine.
            var machine = Hundred();
            machine.OnSelect(1);
            machine.Btn_OnRaffleTenClick();
        }, 1.3f),
    ];

    /// <summary>
    /// Shows the daily raffle with these numbers already won and three paid draws made.
    /// </summary>
    private static RaffleDlg Daily(List<int> won, Action<Turn>? has = null)
    {
        OnDay(3, turn =>
        {
            (turn.Of<DailyRaffle>().won, turn.Of<DailyRaffle>().paidDraws) = (won, 3);
            turn.Ledger.Grant(1, 1000);
            // Runs last, so that a caller's values win over those set above; null adds nothing.
            has?.Invoke(turn);
        });
        UI.ShowDlg(UIDlgId.Raffle);
        return UI.Node.Find<RaffleDlg>()!;
    }

    /// <summary>
    /// Shows the ticket raffle in its third round after 27 draws, with exactly this many tickets.
    /// </summary>
    private static NewRaffleDlg Train(int tickets, Action<Turn>? has = null)
    {
        OnDay(7, turn =>
        {
            var raffle = turn.Of<TicketRaffle>();
            (raffle.round, raffle.draws, raffle.drawn) = (3, 27, new() { [2] = 2, [4] = 1, [9] = 8 });
            (raffle.claimed, raffle.packs) = ([16, 21], new() { [611] = 5, [613] = 1 });
            turn.Count(Enums.TaskOverAllType.OpenBox, 9);
            turn.Count(Enums.TaskOverAllType.Video, 5);
            // Agrees with the 27 draws set on the raffle above; change both together.
            turn.Count(Enums.TaskOverAllType.RaffleNum, 27);
            // Whatever the wallet held goes first, so the grant below sets the balance instead of
            // adding to it: Train(8) ends with 8 tickets, Train(0) with none.
            turn.Of<Wallet>().balances.Remove(Ticket);
            turn.Ledger.Grant([new Item(Ticket, tickets), new(1, 400)]);
            // Comes after the defaults, which lets the jackpot sample replace drawn and the
            // finished one replace round.
            has?.Invoke(turn);
        });
        UI.ShowDlg(UIDlgId.NewRaffle);
        return UI.Node.Find<NewRaffleDlg>()!;
    }

    /// <summary>
    /// Shows an event raffle. The day has to be one on which that raffle has a run, as 3 for 901,
    /// 13 for 902 and 23 for 903.
    /// </summary>
    private static GeneralRaffleDlg Event(int day, int raffle)
    {
        OnDay(day, turn =>
        {
            // Find gives null when the raffle has no run on this day, and the next line would then
            // throw.
            var run = turn.Of<EventRaffles>().runs.Find(run => run.raffleId == raffle)!;
            (run.draws, run.score, run.rewards) = (18, 90, [1]);
            (run.steps[2], run.steps[3]) = ([1, 2], [1]);
            turn.Count(Enums.TaskOverAllType.EnemyKill, 12_000);
            turn.Count(Enums.TaskOverAllType.MainLevel_Start, 6);
            // The key item differs by raffle, so its id is read from the config instead of being a
            // constant like Ticket.
            turn.Ledger.Grant([new Item(turn.Tables._GeneralRaffleConfig.GetInfo(raffle)!.keyId, 12), new(1, 500)]);
        });
        var data = GeneralRaffleDataMgr.Instance;
        // The server's replies are asked for by round, so the round is taken from the client's
        // record first.
        var round = data.GetGeneralRaffleRecord(raffle)!.index;
        // This and the next line carry the server's state and missions into the client's manager
        // by hand, before the dialog opens on them.
        data.LoadingRaffleNormalData(SampleAccount.Look(turn => turn.Of<EventRaffles>().Tell(turn, round)), raffle, round);
        data.LoadingRaffleTaskData(SampleAccount.Look(turn => turn.Of<EventRaffles>().Missions(turn, round)), raffle, round);
        UI.ShowDlg(UIDlgId.GeneralRaffle, raffle);
        return UI.Node.Find<GeneralRaffleDlg>()!;
    }

    private static HundredRaffleDlg Hundred()
    {
        SampleAccount.Change(turn =>
        {
            var machine = turn.Of<HundredDraw>();
            (machine.days, machine.draws, machine.boxes) = (16, 137, [10, 30, 60]);
            // Cleared first, so that the grant leaves exactly 26 coins.
            turn.Of<Wallet>().balances.Remove(Coin);
            turn.Ledger.Grant(Coin, 26);
        });
        // Reaching stage 9 brings a second login; the machine's values survive it because they are
        // stored on the server. Opening the menu hides open dialogs, so it has to precede ShowDlg.
        SampleMenu.Open(stage: 9);
        UI.ShowDlg(UIDlgId.HundredRaffle);
        return UI.Node.Find<HundredRaffleDlg>()!;
    }
}
