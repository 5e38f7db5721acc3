namespace Tovik.Server;

/// <summary>A letter in a player's box. Its words come from the texts by their ids, or with the letter itself.</summary>
public sealed class Letter
{
    public int id;
    public LetterKind kind;
    public Day came;
    public List<Item> items = [];
    public LetterText title = new();
    public LetterText content = new();

    public MailEntry ToEntry(Turn turn, int languageId) =>
        new(id, id, title.In(turn, languageId), content.In(turn, languageId), items, kind, DaysLeft(turn));

    public int DaysLeft(Turn turn) => came.Number + turn.Constants.mailSaveDay - turn.Today.Number;
}
