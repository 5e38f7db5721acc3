using System.Collections.Concurrent;
using System.Diagnostics;

namespace Tovik.Server;

/// <summary>All accounts of a server, and the one way into them.</summary>
public sealed class Realm
{
    private const int LongestName = 64;

    private readonly AccountStore store;
    private readonly ConcurrentDictionary<long, Account> accounts = new();

    internal Realm(ServerOptions options, AccountStore store, ServerSettings settings) =>
        (Options, this.store, Settings, Postings, Boards, Champions) =
            (options, store, settings, new Postings(options), new Boards(store), new(() => Wire.Read<ChampionsFile>(File.ReadAllText(Path.Combine(options.Content, "server", "Champions.json")))));

    /// <summary>With the tables that are in force.</summary>
    public ServerOptions Options { get; }

    public ServerSettings Settings { get; internal set; }

    internal Postings Postings { get; }

    /// <summary>Logs in, as a game would, for whoever plays without one.</summary>
    public Visitor Visit(string name) => new(this, name);

    /// <summary>Looks at or changes an account without logging in; it is made if there is none of that name.</summary>
    public T Edit<T>(string name, Func<Turn, T> work) => AccountOf(Enter(name)).TakeTurn(null, work).GetAwaiter().GetResult();

    /// <inheritdoc cref="Edit{T}"/>
    public void Edit(string name, Action<Turn> work) => Edit(name, turn =>
    {
        work(turn);
        return true;
    });

    /// <summary>Runs an operation. It never throws: the server's own faults are logged and refused.</summary>
    /// <param name="json">Its arguments; the empty text for none.</param>
    public async Task<Verdict> Run(Op op, string session, string json)
    {
        var began = Stopwatch.GetTimestamp();
        long id = 0;
        var verdict = await Guard($"Operation {(int)op}", () =>
        {
            if (!Enum.IsDefined(op))
                throw new Refusal(Code.NotUnderstood);
            var arguments = Arguments.Parse(op, json);
            if (op == Op.Game_Init)
                return Task.FromResult(Reply.None);
            if (op == Op.Game_Register)
                return TakeTurn(id = Admit((Credentials)arguments.All(typeof(Credentials))), null, LogIn);
            return TakeTurn(id = IdOf(session), session, turn => Operation.Run(turn, op, arguments, Options.Developer));
        }).ConfigureAwait(false);
        if (Options.Developer)
            Options.Log(false, $"{(int)op} account {id}: {(int?)verdict.Refused ?? (int)op} in {Stopwatch.GetElapsedTime(began).TotalMilliseconds:0.0} ms");
        return verdict;
    }

    internal async Task<Verdict> Guard(string what, Func<Task<Reply>> work)
    {
        try
        {
            return new Verdict(await work().ConfigureAwait(false));
        }
        catch (Refusal refusal)
        {
            return new Verdict(Reply.None, refusal.Code, refusal.Remark);
        }
        catch (Exception error)
        {
            Options.Log(true, $"{what} failed: {error}");
            return new Verdict(Reply.None, Code.ServerFault);
        }
    }

    internal long IdOf(string session) => store.IdOfSession(Secrets.Fingerprint(session)) ?? throw new Refusal(Code.SessionUnknown);

    internal long? IdOfNickName(string nickName) => store.IdOfNickName(nickName);

    internal bool Has(long id) => store.Has(id);

    internal Boards Boards { get; }

    internal Lazy<ChampionsFile> Champions { get; }

    internal Task<T> TakeTurn<T>(long id, string? session, Func<Turn, T> work) => AccountOf(id).TakeTurn(session is null ? null : Secrets.Fingerprint(session), work);

    private Account AccountOf(long id) => accounts.GetOrAdd(id, _ => new Account(id, this, store));

    // Ids are drawn, not counted: a game tells by the id whether its save belongs to the account, also after a lost database.
    private long Enter(string name) => store.Enter(name, () => Options.Chance.Between(100_000_000, 1_000_000_000));

    private long Admit(Credentials given)
    {
        if (given.userName.Length is < 1 or > LongestName || !Secrets.Match(given.password, Settings.password))
            throw new Refusal(Code.WrongPassword);
        return Enter(given.userName);
    }

    private Reply LogIn(Turn turn)
    {
        var login = new LoginReply { id = $"{turn.AccountId}", session = turn.NewSession(), httpServer = Settings.httpServer, socketServer = Settings.socketServer };
        turn.BeginAll();
        turn.Ledger.HandOver();
        foreach (var section in turn.All<IInLogin>())
            section.Fill(turn, login);
        return login;
    }

    private sealed record Credentials(string userName, string password);
}
