/*
 * Tests the mailbox: letters sent by schedule, from the operator's file and by features, and codes
 * that pay out. Unlike a server held in memory, this one has a home folder, which the tests need
 * for restarting it and for publishing files. Letters fetches the mail in a chosen language, and
 * each request may bring in letters that have become due.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class MailTests : IDisposable
{
    private readonly TestServer server = TestServer.Open();
    /// <summary>
    /// Not readonly, because a restarted server needs a new visit.
    /// </summary>
    private Visitor visitor;

    public MailTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    private List<MailEntry> Letters(string language = "us") => visitor.Ask<MailsReply>(Op.GetRoleMailList, new { language }).mails;

    /// <summary>
    /// Writes into the folder for published files and replaces an earlier file of the same name,
    /// while the server keeps running.
    /// </summary>
    private void Publish(string name, string text)
    {
        var folder = Directory.CreateDirectory(ServerFolder.PublishedIn(server.Home)).FullName;
        File.WriteAllText(Path.Combine(folder, name), text);
    }

    [Fact]
    public void The_first_letter_is_there_at_once_and_a_week_brings_the_others()
    {
        var welcome = Assert.Single(Letters());
        Assert.Equal((LetterKind.Gift, 30), (welcome.mailsType, welcome.expired));
        var before = visitor.Held(1);

        visitor.Ask(Op.ReadRoleMail, new { welcome.id });

        // Reading a gift letter pays its 50 diamonds and removes it, so a second reading finds no
        // such id.
        Assert.Equal(before + 50, visitor.Held(1));
        visitor.Refused(Code.UnknownId, Op.ReadRoleMail, new { welcome.id });
        // The restart shows that the read letter stays gone and is not sent anew.
        server.Restart();
        visitor = server.Visit();
        Assert.Empty(Letters());
        server.Clock.Move(TimeSpan.FromDays(6));
        Assert.Equal([LetterKind.Gift, LetterKind.ForVideo, LetterKind.Notice], Letters().Select(letter => letter.mailsType));
        // The third letter is a notice, which has nothing to fetch.
        visitor.Refused(Code.ConditionNotMet, Op.ReadRoleMail, new { Letters()[2].id });
        // Letters expire after 30 days, so the welcome letter and the three that followed, ids 1
        // to 4, are gone.
        server.Clock.Move(TimeSpan.FromDays(30));
        // His first week has ended meanwhile, and sent another.
        Assert.DoesNotContain(Letters(), letter => letter.id <= 4);
    }

    [Fact]
    public void The_operators_file_counts_at_once_and_a_broken_one_changes_nothing()
    {
        const string letter = """{"news": {"day": 1, "kind": 2, "items": [], "title": {TEXT}, "content": {TEXT}}}""";
        const string texts = "\"us\": \"Snow\", \"ko\": \"눈\", \"ja\": \"雪\", \"vi\": \"Tuyết\", \"zh-CN\": \"雪\", \"zh-TW\": \"雪\"";
        // The first look comes before the file exists, so the later ones prove that a running
        // server picks it up.
        Letters();

        Publish("Mails.json", letter.Replace("TEXT", texts));
        Assert.Equal("눈", Letters("ko")[0].title);
        // An unknown language falls back to the English text.
        Assert.Equal("Snow", Letters("xx")[0].title);

        Publish("Mails.json", letter.Replace("TEXT", "\n oops"));
        Assert.Equal(2, Letters().Count);
        server.ExpectFailure("line 2");
    }

    [Theory]
    [InlineData("ko", "시즌 보상", "브론즈 리그에서 3위")]
    [InlineData("ja", "シーズン報酬", "ブロンズリーグで3位")]
    public void A_feature_writes_in_the_language_of_the_reader(string language, string title, string words)
    {
        // The letter is sent as text ids with a number and a name, and put into words when it is
        // fetched. That is why one call serves both languages.
        visitor.Edit(turn => turn.Of<Mailbox>().Send(turn, LetterText.Of(9650009), new() { textId = 9650010, numbers = [3], names = [9650001] }, [new Item(2, 5)]));

        var written = Letters(language)[1];

        Assert.Equal((title, LetterKind.Gift), (written.title, written.mailsType));
        Assert.Contains(words, written.content);
    }

    [Fact]
    public void A_code_pays_once()
    {
        var before = visitor.Held(3);

        // Spaces around the code and its case don't matter, so "TOVIK" counts as the same code
        // below. With 33 characters a code is rejected as malformed, not as unknown.
        visitor.Ask(Op.RedeemCode, new { cdkey = " tovik " });

        Assert.Equal(before + 1, visitor.Held(3));
        visitor.Refused(Code.AlreadyTaken, Op.RedeemCode, new { cdkey = "TOVIK" });
        visitor.Refused(Code.UnknownId, Op.RedeemCode, new { cdkey = "nothing" });
        visitor.Refused(Code.NotUnderstood, Op.RedeemCode, new { cdkey = new string('A', 33) });
    }
}
