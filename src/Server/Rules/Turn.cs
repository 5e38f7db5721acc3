using System.Diagnostics.CodeAnalysis;

namespace Tovik.Server;

/// <summary>One operation's hold on one account. It works on copies of the sections, which count only when it ends well.</summary>
public sealed class Turn
{
    private readonly Realm realm;
    private readonly OrderedDictionary<Type, ISection> opened = [];
    private readonly List<BoardScore> scores = [];
    private AccountRow row;

    internal Turn(Realm realm, AccountRow row, DateTimeOffset now)
    {
        (this.realm, this.row, Now) = (realm, row, now);
        Ledger = new Ledger(this);
    }

    public long AccountId => row.Id;
    public ConfigTables Tables => realm.Options.Tables;
    public CommonInfo Constants => Tables.GetCommonParam();
    public bool IsDeveloper => realm.Options.Developer;
    public Postings Postings => realm.Postings;
    public Chance Chance => realm.Options.Chance;
    public Ledger Ledger { get; }

    /// <summary>What all players can see of each other.</summary>
    public Boards Boards => realm.Boards;

    public ChampionsFile Champions => realm.Champions.Value;

    /// <summary>One moment for the whole turn, in local time.</summary>
    public DateTimeOffset Now { get; }

    /// <summary>The account's day.</summary>
    public Day Today => Of<Calendar>().today;

    public int SecondsToMidnight => (int)Math.Ceiling((realm.Options.Clock.EndOf(Today) - Now).TotalSeconds);

    /// <summary>In milliseconds, for what stays open from day to day while something paid waits there.</summary>
    public (long Begins, long Ends) WholeToday => (StartOf(Today).ToUnixTimeMilliseconds(), Now.AddSeconds(SecondsToMidnight).ToUnixTimeMilliseconds());

    /// <summary>The midnight with which Monday began.</summary>
    public DateTimeOffset StartOfWeek => StartOf(new Day(Today.Date.AddDays(-(Today.Number % Day.InWeek))));

    /// <summary>The midnight before the next Monday.</summary>
    public DateTimeOffset EndOfWeek => StartOf(new Day(Today.Date.AddDays(Day.InWeek - Today.Number % Day.InWeek)));

    /// <summary>The midnight with which a day begins.</summary>
    public DateTimeOffset StartOf(Day day) => realm.Options.Clock.EndOf(new Day(day.Date.AddDays(-1)));

    public T Of<T>() where T : class, ISection => (T)Of(typeof(T));

    /// <summary>Every section that implements an interface: so features hear of each other without a list.</summary>
    public IEnumerable<T> All<T>() where T : ISection => Sections.All.Where(type => type.IsAssignableTo(typeof(T))).Select(type => (T)Of(type));

    public void Need([DoesNotReturnIf(false)] bool condition, Code otherwise, string? remark = null)
    {
        if (!condition)
            throw new Refusal(otherwise, remark);
    }

    /// <summary>Reports what tasks may ask for.</summary>
    public void Count(Enums.TaskOverAllType what, int number = 1)
    {
        if (number <= 0)
            return;
        foreach (var section in All<ICounting>())
            section.Count(this, what, number);
    }

    /// <summary>Puts this account's score on a board, in place of its last one. Others see it once the turn has ended well.</summary>
    public void Score(string board, long score)
    {
        scores.RemoveAll(old => old.Board == board);
        scores.Add(new(board, AccountId, score, Now.ToUnixTimeMilliseconds()));
    }

    /// <summary>Tells the log of a failure that does not stop the operation.</summary>
    public void Complain(string what) => realm.Options.Log(true, $"Account {AccountId}: {what}");

    /// <summary>Makes a name this account's own, unless another has it.</summary>
    public bool TakeNickName(string name)
    {
        if (realm.IdOfNickName(name) is { } owner && owner != AccountId)
            return false;
        row = row with { NickName = name };
        return true;
    }

    /// <summary>The whole account as it is stored, for a copy on another server.</summary>
    public Snapshot Snapshot() => new(Finish().Document);

    /// <summary>Takes over these sections of such a copy.</summary>
    public void Restore(Snapshot snapshot, IEnumerable<Type> sections)
    {
        foreach (var type in sections)
            if (snapshot.Document.Read(type) is { } section)
                opened[type] = section;
    }

    internal IReadOnlyList<BoardScore> Scores => scores;

    internal ISection Of(Type type)
    {
        if (opened.TryGetValue(type, out var section))
            return section;
        if (row.Document.Read(type) is { } stored)
            return opened[type] = stored;
        opened[type] = section = (ISection)Activator.CreateInstance(type)!;
        section.Begin(this);
        return section;
    }

    /// <summary>Makes the account whole, so that no later load has to write.</summary>
    internal void BeginAll()
    {
        foreach (var type in Sections.All)
            Of(type);
    }

    internal string NewSession()
    {
        var session = Session.Make();
        row = row with { Session = Secrets.Fingerprint(session) };
        return session;
    }

    internal void Wipe()
    {
        row = row with { Document = Document.Empty, NickName = null };
        opened.Clear();
        BeginAll();
    }

    internal AccountRow Finish() => row with { Document = row.Document.With(opened.Values) };
}
