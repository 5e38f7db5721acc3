namespace Tovik.Server;

/// <summary>A player's letters: those of the server's operator to everybody, and those of features.</summary>
public sealed class Mailbox : ISection
{
    private const int Most = 200;

    /// <summary>Those that have expired too, as long as there is room.</summary>
    public List<Letter> letters = [];
    public int lastId;

    /// <summary>The operator's letters that have come, by name: none comes twice.</summary>
    public HashSet<string> delivered = [];

    /// <summary>For features. The player's language is known only when he looks.</summary>
    public void Send(Turn turn, LetterText title, LetterText content, IEnumerable<Item> items)
    {
        var enclosed = items.Where(item => item is { id: > 0, num: > 0 }).ToList();
        Add(turn, new() { kind = enclosed.Count > 0 ? LetterKind.Gift : LetterKind.Notice, items = enclosed, title = title, content = content });
    }

    /// <summary>What he has earned in something that is over and did not fetch, each item once.</summary>
    public void SendUnclaimed(Turn turn, int titleId, int wordsId, IReadOnlyCollection<AwardClassInfo> awards)
    {
        if (awards.Count > 0)
            Send(turn, LetterText.Of(titleId), LetterText.Of(wordsId), awards.GroupBy(award => award.itemId, (id, same) => new Item(id, same.Sum(award => award.number))));
    }

    [Operation(Op.GetRoleMailList)]
    public MailsReply List(Turn turn, string language = "")
    {
        var languageId = MailLanguages.IdOf(language);
        Collect(turn);
        return new([.. letters.Where(letter => letter.DaysLeft(turn) > 0).OrderByDescending(letter => letter.id).Select(letter => letter.ToEntry(turn, languageId))]);
    }

    [Operation(Op.ReadRoleMail)]
    public ItemsReply Open(Turn turn, int id)
    {
        var letter = letters.Find(letter => letter.id == id && letter.DaysLeft(turn) > 0) ?? throw new Refusal(Code.UnknownId);
        turn.Need(letter.kind != LetterKind.Notice, Code.ConditionNotMet);
        letters.Remove(letter);
        if (letter.kind == LetterKind.ForVideo)
            turn.Count(Enums.TaskOverAllType.Video);
        return new(turn.Ledger.Grant(letter.items));
    }

    private void Collect(Turn turn)
    {
        var age = turn.Today.Number - Day.Of(turn.Of<RoleCard>().registered).Number + 1;
        foreach (var (name, letter) in turn.Postings.Letters)
            if (letter.day <= age && Postings.IsValid(turn.Today, letter.from, letter.until) && delivered.Add(name))
                Add(turn, new() { kind = letter.kind, items = letter.items, title = new() { words = letter.title }, content = new() { words = letter.content } });
    }

    private void Add(Turn turn, Letter letter)
    {
        (letter.id, letter.came) = (++lastId, turn.Today);
        letters.Add(letter);
        if (letters.Count > Most && letters.Find(old => old.DaysLeft(turn) <= 0) is { } expired)
            letters.Remove(expired);
    }
}
