/*
 * Pins down the format between game and server: how Wire reads and writes JSON, how the cipher
 * treats bodies and how the socket's frames are cut. Reading is lenient about the form of a value
 * but strict about its presence, and the fixed texts and bytes show changes that a mere round trip
 * would hide.
 */
namespace Tovik.Tests.Protocol;

public class WireTests
{
    [Theory]
    [InlineData("""{"id":3,"useTime":70,"isPass":true}""", true)]
    [InlineData("""{"id":"3","useTime":"70","isPass":"TRUE","more":[]}""", true)]
    [InlineData("""{"isPass":"true","id":3,"useTime":70}""", true)]
    [InlineData("""{"id":3,"useTime":70,"isPass":"FALSE"}""", false)]
    public void Numbers_and_flags_are_read_in_every_form(string json, bool passed) =>
        Assert.Equal(new DailyStageEntry(3, 70, passed), Wire.Read<DailyStageEntry>(json));

    /// <summary>
    /// Even one incomplete entry spoils the whole reply: a missing number, a word or a fraction
    /// throws rather than becoming 0.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("""{"items":null}""")]
    [InlineData("""{"items":[{"id":1}]}""")]
    [InlineData("""{"items":[{"id":1,"num":"many"}]}""")]
    [InlineData("""{"items":[{"id":1,"num":1.5}]}""")]
    public void A_reply_is_read_whole_or_not_at_all(string json) => Assert.Throws<FormatException>(() => Wire.Read<ItemsReply>(json));

    [Fact]
    public void A_login_needs_each_of_its_52_keys()
    {
        // Writing puts out unset fields too, so a nearly empty reply yields the full set of keys.
        string json = Wire.Write(new LoginReply { id = "7" });
        var keys = System.Text.Json.Nodes.JsonNode.Parse(json)!.AsObject();

        Assert.Equal(52, keys.Count);
        Assert.Equal("7", Wire.Read<LoginReply>(json.Replace("\"id\":\"7\"", "\"id\":7")).id);
        // The error must name the missing key.
        keys.Remove("adLevel");
        Assert.Contains("adLevel", Assert.Throws<FormatException>(() => Wire.Read<LoginReply>(keys.ToJsonString())).Message);
    }

    [Fact]
    public void An_envelope_keeps_its_plus_and_an_answer_its_letters()
    {
        var cipher = new AES_Crypt("0123456789abcdef", "fedcba9876543210");

        Assert.Equal("PEks7dlUzDg/PT7pPnKEhA==", cipher.AesEncrypt(""));
        Assert.Equal("""{"index":3}""", cipher.AesDecrypt("U7CIO/uIjHgXBJcaH5UOSg=="));
        // The default encoder of System.Text.Json would escape the plus, and the Chinese letters
        // below as well.
        Assert.Equal("""{"opCode":1,"session":"S1","body":"a+b="}""", Wire.Write(new Envelope(1, "S1", "a+b=")));
        Assert.Equal("""{"opCode":20014,"body":"","message":"重复"}""", Wire.Write(new Answer(20014, "", Answer.NameTaken)));
        Assert.True(Wire.Read<Answer>("""{"opCode":"20003","body":""}""").IsRefusal);
        Assert.False(Wire.Read<Answer>("""{"opCode":20015,"body":""}""").IsRefusal);
    }

    [Theory]
    [InlineData("AAAA")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA=")]
    public void A_body_that_does_not_decrypt_leaves_no_trace_in_the_cipher(string body)
    {
        var cipher = new AES_Crypt("0123456789abcdef", "fedcba9876543210");
        Assert.Throws<FormatException>(() => cipher.AesDecrypt(body));
        // The same cipher goes on after the failure, now from many threads; state left behind or
        // shared between calls would mix up the numbers.
        Parallel.For(0, 1000, i => Assert.Equal($"{i}", cipher.AesDecrypt(cipher.AesEncrypt($"{i}"))));
    }

    [Fact]
    public async Task Frames_are_cut_by_their_length()
    {
        var beat = new Frame(Frame.Heartbeat, new string('x', 96));
        // The last five bytes announce a length of 3, too short for the four-byte code that each
        // frame starts with.
        var stream = new MemoryStream([.. beat.ToBytes(), .. new Frame(1, "é").ToBytes(), 0, 3, 0, 0, 0]);

        // The length comes first, high byte first, and counts the code too: 96 letters and 4 bytes
        // make 100, or 0x64.
        Assert.Equal([0x00, 0x64, 0x00, 0x00, 0x2E, 0xE2], beat.ToBytes()[..6]);
        Assert.Equal(beat, await Frame.ReadAsync(stream));
        Assert.Equal(new Frame(1, "é"), await Frame.ReadAsync(stream));
        await Assert.ThrowsAsync<IOException>(() => Frame.ReadAsync(stream));
    }
}
