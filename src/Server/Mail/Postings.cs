namespace Tovik.Server;

/// <summary>What the server's operator writes to all players. None of it can be downloaded.</summary>
public sealed class Postings(ServerOptions options)
{
    private readonly PostedFile<LetterFile> letters = new("Mails", options);
    private readonly PostedFile<CodeFile> codes = new("Codes", options);

    public IReadOnlyDictionary<string, LetterFile> Letters => letters.Read();

    public IReadOnlyDictionary<string, CodeFile> Codes => codes.Read();

    public static bool IsValid(Day day, DateOnly? from, DateOnly? until) => !(day.Date < from) && !(day.Date > until);
}
