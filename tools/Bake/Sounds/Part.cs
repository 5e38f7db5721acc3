namespace Tovik.Bake.Sounds;

/// <summary>A stretch of a tune: its chords, one group a bar, and what each voice plays to them.</summary>
public sealed class Part
{
    private readonly Chord[][] _chords;
    private readonly Dictionary<string, Line> _lines = [];

    public string Name { get; }
    public int Bars => _chords.Length;

    public Part(Recipe recipe, Func<string, Part?> find)
    {
        Name = recipe.Need("name");
        var like = recipe.Text("like");
        var other = like.Length == 0 ? null : find(like) ?? throw recipe.Fault($"is like '{like}', which does not stand before it");
        _chords = recipe.Read("chords", ParseChords, other?._chords ?? []);
        var without = recipe.Text("without").Split(' ');
        recipe.Close();
        if (_chords.Length == 0) throw recipe.Fault("has no chords");
        if (other != null)
            foreach (var (voice, line) in other._lines)
                if (!without.Contains(voice)) _lines[voice] = line;
        foreach (var child in recipe.Children())
        {
            if (child.Kind != "Line") throw child.Fault($"no '{child.Kind}' in a part");
            var line = new Line(child);
            _lines[line.Voice] = line;
        }
    }

    public IEnumerable<string> Voices => _lines.Keys;

    public IEnumerable<Beat> Play(string voice) => _lines.TryGetValue(voice, out var line) ? line.Play(_chords) : [];

    private static Chord[][] ParseChords(string text) =>
        Array.ConvertAll(Line.Bars(text), bar => Array.ConvertAll(bar, name => new Chord(name)));
}
