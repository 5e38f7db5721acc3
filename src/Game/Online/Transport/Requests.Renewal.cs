namespace Tovik.Game;

// A change whose answer never came: the server may have done it. The whole account tells, before another one is asked for.
public sealed partial class Requests
{
    private const float PauseBetweenTries = 2;
    private const float ShownAfter = 1;
    private const int ShownFor = 60;

    private bool isRenewing;

    /// <summary>A list has failed for lack of an answer.</summary>
    private bool isListLost;

    /// <summary>From now on an unknown session may come from a login of its own whose answer was lost.</summary>
    internal bool IsLoggingIn { get; private set; }

    /// <summary>The login is the new account itself, a run sends its reports until they are accepted, and nobody loses a line of the story.</summary>
    private static bool IsReport(Call call) => call.Op is Op.Game_Register or Op.Result or Op.ResultBoxStageFight or Op.SeasonResult or Op.SubmitStoryRecord;

    /// <summary>Does it once the account is known, which is at once as a rule.</summary>
    internal void OnceKnown(Action act)
    {
        if (isRenewing)
            Host.Run(Waiting());
        else
            act();

        IEnumerator<Wait> Waiting()
        {
            while (isRenewing)
                yield return Wait.Frame;
            act();
        }
    }

    /// <summary>For a list that alone tells what was won: without an answer the account is taken anew.</summary>
    internal void RenewWithout(Outcome answer)
    {
        if (answer.Refusal == null)
            Renew();
    }

    /// <summary>Takes the account anew, once for all that wait for it.</summary>
    internal void Renew()
    {
        if (!isRenewing)
            Host.Run(Renewing());
    }

    private IEnumerator<Wait> Renewing()
    {
        isRenewing = true;
        try
        {
            // What is answered later would be booked on top of what the account has by then.
            while (asked > 0)
                yield return Wait.Frame;
            var wasIn = false;
            while (true)
            {
                var (isIn, isRefused) = (false, false);
                isListLost = false;
                var since = World.Current.Clock.RealNow;
                if (!IsLoggingIn)
                {
                    // Whoever plays elsewhere by now is not thrown out by a game that only comes back.
                    var ping = ServerSystem.Instance.PostRequest(ServerSystem.UpdatePing(), null, outcome =>
                        IsLoggingIn = !(isRefused = outcome.Refusal == Code.SessionUnknown) && outcome.Flag != Outcome.Failed);
                    while (ping.MoveNext())
                        yield return ping.Current;
                }
                if (IsLoggingIn)
                    yield return Wait.Until(LoadingDataMgr.Instance.LogInAgain(isQuiet: true).Then(Host, () => isIn = true).Else(outcome => isRefused = outcome.Refusal is not (null or Code.ServerFault)));
                // A server that was halted may only now come to the change that was given up here. One more login tells, also where each is slow.
                var wasHalted = !wasIn && World.Current.Clock.RealNow - since > PauseBetweenTries;
                while (isIn && loading > 0)
                    yield return Wait.Frame;
                if (isRefused || isIn && !isListLost && !wasHalted)
                    yield break;
                wasIn |= isIn;
                yield return Wait.Real(PauseBetweenTries);
            }
        }
        finally
        {
            isRenewing = IsLoggingIn = false;
        }
    }

    /// <summary>A press that waits for long says so. A run has ways out of whatever holds it, and nothing covers them.</summary>
    internal static void ShowWaiting(Request request) => Host.Run(Awaiting(request));

    private static IEnumerator<Wait> Awaiting(Request request)
    {
        yield return Wait.Real(ShownAfter);
        var isShown = false;
        while (!request.Ended)
        {
            if (MainWindow.IsShown && !UIMgr.Instance.IsShowByTip(UITipId.Waiting))
            {
                WaitingTip.ShowFor(ShownFor, isLate: true);
                if (!isShown)
                    request.Finally(WaitingTip.Close);
                isShown = true;
            }
            yield return Wait.Frame;
        }
    }
}
