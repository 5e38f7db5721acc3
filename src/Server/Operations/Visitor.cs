namespace Tovik.Server;

/// <summary>A player without a game, in the server's own process: for samples, simulated players and tests.</summary>
public sealed class Visitor
{
    private readonly Realm realm;

    internal Visitor(Realm realm, string name)
    {
        (this.realm, Name) = (realm, name);
        Login = new LoginReply();
        LogIn();
    }

    public string Name { get; }

    /// <summary>What the last login has said.</summary>
    public LoginReply Login { get; private set; }

    public LoginReply LogIn() => Login = Ask<LoginReply>(Op.Game_Register, new { userName = Name, realm.Settings.password });

    /// <inheritdoc cref="Operation.Misread"/>
    public static string? Misread(Op op, string json) => Operation.Misread(op, json);

    /// <summary>Runs an operation, which may be refused.</summary>
    /// <param name="arguments">An object with the keys of the request, or its JSON.</param>
    public Verdict Try(Op op, object? arguments = null) =>
        realm.Run(op, Login.session, arguments is null ? "" : arguments as string ?? Wire.Write(arguments)).GetAwaiter().GetResult();

    /// <exception cref="Refusal">The operation was refused.</exception>
    public T Ask<T>(Op op, object? arguments = null) where T : Reply
    {
        var verdict = Try(op, arguments);
        return verdict.Refused is { } code ? throw new Refusal(code, verdict.Message) : (T)verdict.Reply;
    }

    /// <inheritdoc cref="Ask{T}"/>
    public Reply Ask(Op op, object? arguments = null) => Ask<Reply>(op, arguments);

    /// <summary>Reports the start of a run, or plays it and reports its result.</summary>
    public Verdict Report(RunInfo report)
    {
        Play(report.fightSecond);
        return Try(Op.Result, new[] { new { @event = RunInfo.Event, info = report } });
    }

    /// <summary>Lets the server's clock go on as long as such a run takes at double speed.</summary>
    public void Play(int seconds) => realm.Options.Clock.Move(TimeSpan.FromSeconds(seconds / 2.0));

    /// <summary>A copy of a section as it is stored.</summary>
    public T Of<T>() where T : class, ISection => realm.Edit(Name, turn => turn.Of<T>());

    public int Held(int itemId) => realm.Edit(Name, turn => turn.Ledger.Held(itemId));

    public void Grant(int itemId, int number) => Edit(turn => turn.Ledger.Grant(itemId, number));

    public void Edit(Action<Turn> work) => realm.Edit(Name, work);
}
