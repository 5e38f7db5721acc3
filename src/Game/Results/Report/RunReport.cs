namespace Tovik.Game;

/// <summary>
/// The result of one run on its way to the server. Nothing is won before it is accepted. Until then the way home sends it
/// again, and the fourth press gives up; an answer that comes after that is still booked, for its own run.
/// </summary>
public sealed class RunReport(Call result)
{
    private const int Tries = 3;
    private const int WaitsFor = 3;
    private const int SavingText = 9502022;
    private const int NotSavedText = 9502023;
    private const int LastTryText = 9502024;

    private readonly int loginsBefore = LoadingDataMgr.Instance.Logins;
    private bool isResultIn;
    private bool areChestsIn;
    private bool hasLeft;

    /// <summary>Books the bests and what is opened. It does no harm where a login has brought them already.</summary>
    public required Action Record { get; init; }

    /// <summary>Books what is added to the wallet.</summary>
    public Action? Grant { get; init; }

    /// <summary>For the next start, if there is no time to send it before.</summary>
    public RunNews News { get; init; } = new();

    /// <summary>The chests of a box stage go in a request of their own, beside the result.</summary>
    public Call<WonBoxesReply>? Chests { get; init; }

    /// <summary>Called after every change, until the player has left.</summary>
    public required Action Draw { get; init; }

    /// <summary>What the answer has brought, where the server decides that.</summary>
    public IReadOnlyList<Item> Won { get; private set; } = [];

    public ReportState resultState { get; private set; }

    /// <summary>Presses spent on waiting and on sending again.</summary>
    public int clickNum { get; private set; }

    /// <summary>The next press sends it again.</summary>
    public bool OffersRetry => resultState == ReportState.Failed && clickNum < Tries;

    /// <summary>What the player should know about it; nothing once it is accepted.</summary>
    public string Note => resultState == ReportState.Accepted ? ""
        : LanguageMgr.GetMessageByTextId(clickNum >= Tries ? LastTryText : OffersRetry ? NotSavedText : SavingText);

    /// <summary>Sends it from its page, which has counted the run.</summary>
    public void Begin()
    {
        (News.minutes, News.isLost) = (0, false);
        Keep();
        OnResultAction();
    }

    /// <summary>Leaves it to the next start, unless a later one takes its place.</summary>
    public void Keep() => KeptReport.Keep(result, Chests, News);

    /// <summary>A press on the way home.</summary>
    public bool MayLeave()
    {
        if (resultState == ReportState.Accepted || clickNum >= Tries)
        {
            KeptReport.Forget(result);
            hasLeft = true;
            Enter(resultState);
            return true;
        }
        clickNum++;
        WaitingTip.ShowFor(WaitsFor);
        if (resultState == ReportState.Failed)
            OnResultAction();
        else
            Draw();
        return false;
    }

    private static void Complain(Outcome outcome)
    {
        if (outcome.Flag == Outcome.Failed)
            Debugger.LogError($"结算上报不成功Error : {(int)ReportState.Failed}");
    }

    private void OnResultAction()
    {
        Enter(ReportState.Sent);
        var underWay = 0;
        if (Chests != null && !areChestsIn)
            Await(Chests.Ask(TakeChests));
        if (!isResultIn)
            Await((result is Call<ItemsReply> boxes ? boxes.Tagged("SeasonResult").Ask(TakeItems) : result.Ask(TakeResult)).Else(Complain));

        void Await(Request request)
        {
            underWay++;
            request.Finally(() =>
            {
                if (--underWay == 0)
                    Conclude();
            });
        }

        void TakeItems(ItemsReply reply)
        {
            Won = reply.items;
            News.items = Claims.Listed(Won);
            TakeResult();
        }

        void TakeResult()
        {
            isResultIn = true;
            // A login since the run's end may have brought the rewards already. Only another one can tell.
            if (LoadingDataMgr.Instance.Logins == loginsBefore)
                Grant?.Invoke();
            else if (Grant != null || Won.Count > 0)
                Await(LoadingDataMgr.Instance.LogInAgain());
            Record();
            // Every result that the server takes ends the trial, whoever still waits for it.
            PlayerDataMgr.Instance.UsedTryEquipment();
        }
    }

    private void TakeChests(WonBoxesReply reply)
    {
        areChestsIn = true;
        BoxStageDataMgr.Instance.AddWonBoxes(reply.boxList);
    }

    private void Conclude()
    {
        var isAccepted = isResultIn && (areChestsIn || Chests == null);
        if (isAccepted)
            KeptReport.Settle(result);
        if (!hasLeft && clickNum > 0)
            WaitingTip.Close();
        Enter(isAccepted ? ReportState.Accepted : ReportState.Failed);
    }

    private void Enter(ReportState state)
    {
        resultState = state;
        if (!hasLeft)
            Draw();
        // The server may have booked what he went on without.
        else if (state == ReportState.Failed)
            Requests.Instance.Renew();
    }
}
