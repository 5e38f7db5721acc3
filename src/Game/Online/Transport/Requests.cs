namespace Tovik.Game;

/// <summary>Sees every <see cref="Request"/> through, and keeps changes and lists from undoing each other.</summary>
public sealed partial class Requests
{
    /// <summary>The changes that have not ended.</summary>
    private readonly List<Request> changing = [];

    /// <summary>How many of them the server may be working on, and how many lists are on their way.</summary>
    private int asked, loading;
    private int changes;

    public static Requests Instance => Global.Of<Requests>();

    private static Component Host => WindowNodeControl.Instance is { Running: true } controller ? controller : RoutineHost.Instance;

    /// <summary>The account has changed without a request, as by a paid order: lists that are on their way are out of date.</summary>
    public void NoteChange() => changes++;

    internal Request Change(Call call, Action<string?> apply, bool locks = true)
    {
        var request = new Request(call);
        if (locks && Button.Clicking is { } button)
        {
            request.Locking(button);
            // A screen that was closed and opened again has new buttons for what is still on its way.
            if (changing.Find(other => other.Call.Op == call.Op && other.Call.Text == call.Text) is { } same)
            {
                same.Finally(request.End);
                return request;
            }
            if (!IsReport(call))
                request.Awaited();
        }
        changing.Add(request);
        Host.Run(Changing(request, apply));
        return request;
    }

    internal Request Load(Call call, Action<string> fill)
    {
        var request = new Request(call);
        Host.Run(Loading(request, fill));
        return request;
    }

    private IEnumerator<Wait> Changing(Request request, Action<string?> apply)
    {
        try
        {
            var isOwn = IsReport(request.Call);
            // Whoever pressed meanwhile has not seen yet what he owns.
            while (isRenewing && !isOwn)
                yield return Wait.Frame;
            Outcome? unsettled = null;
            asked++;
            try
            {
                var post = ServerSystem.Instance.PostRequest(request.Call, null, outcome =>
                {
                    // Nearly every repair finds nothing; an order that it brings notes its own change.
                    if (outcome.IsAccepted && request.Call.Op != Op.RepairOrder)
                        changes++;
                    if (outcome.IsAccepted && Applied(request, () => apply(outcome.Body)))
                        request.Succeed();
                    else if (isOwn || outcome.Refusal != null)
                        request.Fail(outcome);
                    else
                        unsettled = outcome;
                });
                while (post.MoveNext())
                    yield return post.Current;
            }
            finally
            {
                asked--;
            }
            if (unsettled == null)
                yield break;
            Renew();
            while (isRenewing)
                yield return Wait.Frame;
            request.Fail(unsettled);
        }
        finally
        {
            changing.Remove(request);
            request.End();
        }
    }

    private IEnumerator<Wait> Loading(Request request, Action<string> fill)
    {
        loading++;
        try
        {
            Outcome outcome = null!;
            int seen;
            do
            {
                seen = changes;
                var post = ServerSystem.Instance.PostRequest(request.Call, null, ended => outcome = ended);
                while (post.MoveNext())
                    yield return post.Current;
                // The list may hold a change whose own answer is still to come, and then that would count twice.
                while (outcome.Body != null && asked > 0)
                    yield return Wait.Frame;
            }
            while (outcome.Body != null && seen != changes);
            isListLost |= outcome.Flag == Outcome.Failed;
            if (outcome is { IsAccepted: true, Body: null })
                yield break;
            if (outcome.IsAccepted && Applied(request, () => fill(outcome.Body!)))
                request.Succeed();
            else
                request.Fail(outcome);
        }
        finally
        {
            loading--;
            request.End();
        }
    }

    private static bool Applied(Request request, Action apply)
    {
        try
        {
            apply();
            return true;
        }
        catch (Exception error)
        {
            World.Current.Log.Failure($"The answer to {request.Call.Op}", error);
            if (error is FormatException)
                ServerSystem.Instance.SayNoAnswer();
            return false;
        }
    }
}
