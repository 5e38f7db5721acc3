namespace Tovik.Game;

/// <summary>
/// A request on its way, and what follows it. It outlives the screen that sent it; the button whose click sent it is locked
/// until it has ended, in whatever way. A routine can wait for it.
/// </summary>
/// <example><code>
/// ServerSystem.GetChapterReward(index)
///     .Ask(reply => profile.Claim(index, reply.items))
///     .Then(this, Refresh);
/// </code></example>
public sealed class Request : IEnds
{
    private Action? then;
    private Action<Outcome>? otherwise;
    private Action? atLast;

    internal Request(Call call) => Call = call;

    public bool Ended { get; private set; }

    internal Call Call { get; }

    /// <summary>Locks a button whose click lies further back, for instance before a video.</summary>
    public Request Locking(Button button)
    {
        button.Lock();
        return Finally(button.Unlock);
    }

    /// <summary>The player waits for it, and sees that when it takes long.</summary>
    public Request Awaited()
    {
        Requests.ShowWaiting(this);
        return this;
    }

    /// <summary>Once the answer is in the data.</summary>
    public Request Then(Action next)
    {
        then += next;
        return this;
    }

    /// <summary>The same for what draws it, if that screen is still open.</summary>
    public Request Then(Component screen, Action draw) => Then(() =>
    {
        if (screen.Running)
            draw();
    });

    /// <summary>
    /// It was refused, or no answer came that can be read; then the account has been taken anew before. The player gets the usual
    /// message in any case.
    /// </summary>
    public Request Else(Action<Outcome> failed)
    {
        otherwise += failed;
        return this;
    }

    /// <summary>The same for what is drawn anew then, if that screen is still open.</summary>
    public Request Else(Component screen, Action draw) => Else(_ =>
    {
        if (screen.Running)
            draw();
    });

    /// <summary>At every end, after all the rest.</summary>
    public Request Finally(Action ended)
    {
        atLast += ended;
        return this;
    }

    /// <summary>Once it is accepted or has failed, before anything is drawn.</summary>
    internal void First(Action accepted, Action failed) => (then, otherwise) = (accepted + then, (_ => failed()) + otherwise);

    internal void Succeed() => then.Raise();

    internal void Fail(Outcome outcome) => otherwise.Raise(outcome);

    internal void End()
    {
        Ended = true;
        atLast.Raise();
    }
}
