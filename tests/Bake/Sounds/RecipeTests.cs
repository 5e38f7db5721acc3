/*
 * Feeds short recipes as XML to Effect, Tune, Patch and Part, without files or a bake. The first
 * tests check that a mistake is named, the later ones that the notes and their pitch come out
 * right.
 */
using System.Xml.Linq;
using Tovik.Bake.Sounds;

namespace Tovik.Tests.Bake.Sounds;

public class RecipeTests
{
    private const int Rate = 44100;

    /// <summary>
    /// Without SetLineInfo the elements wouldn't know their lines, and the messages couldn't name
    /// them.
    /// </summary>
    private static Recipe Read(string text) => new(XElement.Parse(text, LoadOptions.SetLineInfo), "a.xml");

    [Theory]
    [InlineData("<Sound name='a'>\n<Sinus note='C4'/></Sound>", "a.xml(2): no wave 'Sinus'")]
    [InlineData("<Sound name='a'>\n<Sine nte='C4'/></Sound>", "a.xml(2): Sine has no 'nte'")]
    [InlineData("<Sound name='a'>\n<Sine note='H4'/></Sound>", "a.xml(2): note=\"H4\": no note 'H4'")]
    [InlineData("<Sound name='a' like='b'><Sine/></Sound>", "a.xml(1): a: is like 'b'")]
    [InlineData("<Sound name='a'/>", "a.xml(1): a: has no layer")]
    public void A_mistake_in_a_sound_is_named_with_its_place(string text, string message) =>
        Assert.StartsWith(message, Assert.Throws<ContentError>(() => new Effect(Read(text), 1, _ => null)).Message);

    /// <summary>
    /// The first row is a correct tune. It shows that the others fail by their one change and not
    /// by the frame around it.
    /// </summary>
    [Theory]
    [InlineData("order='A'", "chords='C'", "v", "b", null)]
    [InlineData("order='A B'", "chords='C'", "v", "b", "no part 'B'")]
    [InlineData("order='A'", "chords='Cm13'", "v", "b", "no chord 'Cm13'")]
    [InlineData("order='A'", "chords='C'", "w", "b", "no voice 'w'")]
    [InlineData("order='A'", "chords='C'", "v", "b q", "no step 'q'")]
    public void A_mistake_in_a_tune_is_named(string order, string chords, string voice, string steps, string? message)
    {
        var text = $"<Tune name='t' {order}><Voice name='v'><Sine/></Voice><Part name='A' {chords}><Line voice='{voice}'>{steps}</Line></Part></Tune>";
        var error = Record.Exception(() => new Tune(Read(text), 1));
        if (message == null)
            Assert.Null(error);
        else
            Assert.Contains(message, Assert.IsType<ContentError>(error).Message);
    }

    [Theory]
    [InlineData("Sine", 69, 440)]
    [InlineData("Saw", 57, 220)]
    [InlineData("Pluck", 69, 440)]
    [InlineData("Pluck", 45, 110)]
    public void A_layer_is_in_tune(string wave, float note, float hertz)
    {
        // Leaves out the first 2000 samples, where the sound is still setting in. The fixed seed
        // makes each run the same.
        var samples = new Patch(Read($"<Sound><{wave} sustain='1'/></Sound>")).Play(Rate, note, 1, new Random(1))[2000..];
        // The shift at which the sound is most like itself is its period.
        float Likeness(int shift) => Enumerable.Range(0, 20000).Sum(i => samples[i] * samples[i + shift]);
        // Searches only a tenth to either side of the expected period, since a sound is just as
        // like itself after two periods. For 440 Hz the period is 100.2 samples and the shifts are
        // 90 to 110.
        var (from, to) = ((int)(Rate / hertz * 0.9), (int)(Rate / hertz * 1.1) + 1);
        var best = Enumerable.Range(from, to - from).MaxBy(Likeness);
        // Shifts are whole samples, so even a perfect tone can be half a sample off.
        Assert.InRange(best, Rate / hertz - 0.8, Rate / hertz + 0.8);
    }

    [Fact]
    public void A_line_follows_its_chords_and_holds_its_dashes()
    {
        // A bar lasts 1 and has four steps of 0.25. The dash after the bar line holds C5 from 0.75
        // to 1.25, and the dot is a rest. The second bar is shared by two chords, so from 1.5 on
        // the steps take their notes from G: 50 and 55.
        var part = new Part(Read("<Part name='A' chords='C | F/A G'><Line voice='v' octave='3'>b - . C5! | - f 1 b</Line></Part>"), _ => null);
        Assert.Equal(
            [(0, 0.5, 48), (0.75, 0.5, 72), (1.25, 0.25, 60), (1.5, 0.25, 50), (1.75, 0.25, 55)],
            part.Play("v").Select(beat => (beat.Start, beat.Length, (int)beat.Note)));
    }
}
