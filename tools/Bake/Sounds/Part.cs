/*
 * Holds the chords and voice lines of one stretch of a tune, and yields a voice's beats by playing
 * its line against those chords. A part may start from another one, taking over its chords and
 * lines and changing only what it states itself.
 */
namespace Tovik.Bake.Sounds;

/// <summary>A stretch of a tune: its chords, one group a bar, and what each voice plays to them.</summary>
public sealed class Part
{
    private readonly Chord[][] chords;
    private readonly Dictionary<string, Line> lines = [];

    public string Name { get; }
    public int Bars => chords.Length;

    public Part(Recipe recipe, Func<string, Part?> find)
    {
        Name = recipe.Need("name");
        var like = recipe.Text("like");
        var other = like.Length == 0 ? null : find(like) ?? throw recipe.Fault($"is like '{like}', which does not stand before it");
        chords = recipe.Read("chords", ParseChords, other?.chords ?? []);
        var without = recipe.Text("without").Split(' ');
        recipe.Close();
        if (chords.Length == 0)
            throw recipe.Fault("has no chords");
        // Inherited lines go in first, so that a line of the part's own replaces the one for the
        // same voice. Leaving a voice out affects only inherited lines.
        if (other != null)
            foreach (var (voice, line) in other.lines)
                if (!without.Contains(voice))
                    lines[voice] = line;
        foreach (var child in recipe.Children())
        {
            if (child.Kind != "Line")
                throw child.Fault($"no '{child.Kind}' in a part");
            var line = new Line(child);
            lines[line.Voice] = line;
        }
    }

    public IEnumerable<string> Voices => lines.Keys;

    /// <summary>
    /// A voice without a line here is silent.
    /// </summary>
    public IEnumerable<Beat> Play(string voice) => lines.TryGetValue(voice, out var line) ? line.Play(chords) : [];

    /// <summary>
    /// "C G | Am" gives two bars, the first with two chords.
    /// </summary>
    private static Chord[][] ParseChords(string text) =>
        Array.ConvertAll(Line.Bars(text), bar => Array.ConvertAll(bar, name => new Chord(name)));
}
